import { BackendError } from './BackendError';

export interface SentRequest {
  method: string;
  url: string;
  headers: Record<string, string>;
  body?: string | FormData;
  /** In milliseconds, for the whole exchange; 0 sets no limit. */
  timeout: number;
  /** Ends the exchange when nothing has moved for so many milliseconds. */
  idleTimeout?: number;
  /** Cancels the request. */
  signal?: AbortSignal;
  /** Hears which share of the body has left the device, from 0 to 1. */
  onProgress?: (share: number) => void;
}

export interface ReceivedReply {
  status: number;
  /** With names in small letters. */
  headers: Record<string, string>;
  text: string;
}

/** Sends a request, whatever the server then says to it. Rejects when no answer comes. */
export function send(sent: SentRequest) {
  const { method, url, headers, body, timeout, idleTimeout, signal, onProgress } = sent;
  return new Promise<ReceivedReply>((resolve, reject) => {
    const fail = (message: string, code: string) => reject(new BackendError(message, code));
    const timeOut = () => fail(`timeout of ${timeout || idleTimeout}ms exceeded`, 'ECONNABORTED');
    const cancelled = () => fail('canceled', 'ERR_CANCELED');
    if (signal?.aborted) return cancelled();

    // Unlike fetch, it has a time limit of its own, tells how an upload goes on, and sends the
    // device's files as they are.
    const request = new XMLHttpRequest();
    const cancel = () => request.abort();
    const begun = Date.now();
    request.open(method, url);
    request.timeout = timeout;
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
    const idleClock = startIdleClock(idleTimeout, () => {
      timeOut();
      cancel();
    });
    // A browser asks another origin for leave before it tells of a request's progress.
    if (idleTimeout || onProgress) {
      request.upload.onprogress = ({ loaded, total }) => {
        idleClock.reset();
        if (total > 0) onProgress?.(Math.min(1, loaded / total));
      };
    }
    request.onload = () =>
      resolve({
        status: request.status,
        headers: readHeaders(request.getAllResponseHeaders()),
        text: request.responseText,
      });
    request.ontimeout = timeOut;
    // Android ends a request in time too, but calls that an error.
    request.onerror = () =>
      !timeout || Date.now() - begun < timeout ? fail('Network Error', 'ERR_NETWORK') : timeOut();
    request.onabort = cancelled;
    request.onloadend = () => {
      idleClock.stop();
      signal?.removeEventListener('abort', cancel);
    };
    signal?.addEventListener('abort', cancel);
    request.send(body);
  });
}

/**
 * Counts seconds in place of looking at the time: a phone that sleeps in the middle of an upload
 * goes on with it when it wakes up.
 */
function startIdleClock(limit: number | undefined, onEnd: () => void) {
  let seconds = 0;
  const tick = () => {
    seconds += 1;
    if (seconds * 1000 === limit) onEnd();
  };
  const timer = limit ? setInterval(tick, 1000) : undefined;
  return { reset: () => void (seconds = 0), stop: () => clearInterval(timer) };
}

function readHeaders(lines: string | null) {
  const headers: Record<string, string> = {};
  for (const line of (lines ?? '').split('\n')) {
    const colon = line.indexOf(':');
    if (colon > 0) headers[line.slice(0, colon).toLowerCase()] = line.slice(colon + 1).trim();
  }
  return headers;
}
