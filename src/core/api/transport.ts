import { BackendError } from './BackendError';

export interface SentRequest {
  method: string;
  url: string;
  headers: Record<string, string>;
  body?: string | FormData;
  /** In milliseconds, for the whole exchange. */
  timeout: number;
  onProgress?: (event: ProgressEvent) => void;
}

export interface ReceivedReply {
  status: number;
  /** With names in small letters. */
  headers: Record<string, string>;
  text: string;
}

/** Sends a request, whatever the server then says to it. Rejects when no answer comes. */
export function send({ method, url, headers, body, timeout, onProgress }: SentRequest) {
  return new Promise<ReceivedReply>((resolve, reject) => {
    // Unlike fetch, it has a time limit of its own and tells how an upload goes on.
    const request = new XMLHttpRequest();
    request.open(method, url);
    request.timeout = timeout;
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
    if (onProgress) request.upload.onprogress = onProgress;
    request.onload = () =>
      resolve({
        status: request.status,
        headers: readHeaders(request.getAllResponseHeaders()),
        text: request.responseText,
      });
    request.onerror = () => reject(new BackendError('Network Error', 'ERR_NETWORK'));
    request.ontimeout = () =>
      reject(new BackendError(`timeout of ${timeout}ms exceeded`, 'ECONNABORTED'));
    request.send(body);
  });
}

function readHeaders(lines: string | null) {
  const headers: Record<string, string> = {};
  for (const line of (lines ?? '').split('\n')) {
    const colon = line.indexOf(':');
    if (colon > 0) headers[line.slice(0, colon).toLowerCase()] = line.slice(colon + 1).trim();
  }
  return headers;
}
