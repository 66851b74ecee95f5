import { BackendError } from '@/core/api/BackendError';
import type { ReceivedReply, SentRequest } from '@/core/api/transport';

interface Request {
  method: string;
  /** The whole address, with its query. */
  url: string;
  authorization?: string;
  /** By which the server knows a repeated order. */
  key?: string;
  /** The mark of the answer that the app has already. */
  etag?: string;
  /** The kind of its body. */
  type?: string;
  /** What the device may do with the answer. */
  caching?: string;
  body?: unknown;
}

interface Answer {
  status?: number;
  data?: unknown;
  type?: string;
  etag?: string;
  /** When the server says it is, in milliseconds. */
  time?: number;
}

type Answerer = (request: Request) => Answer | Promise<Answer>;

let answer: Answerer;

/** A unit test's server. Gives the list that all requests are added to. */
export function answerRequests(answerer: Answerer) {
  const requests: Request[] = [];
  answer = (request) => {
    requests.push(request);
    return answerer(request);
  };
  return requests;
}

/** What the device reports when nothing answers at the address. */
export const refuseConnection = () =>
  Promise.reject(new BackendError('Network Error', 'ERR_NETWORK'));

export const neverAnswer = () => new Promise<never>(() => undefined);

/** Stands in for the app's transport; see jest.setup.ts. */
export async function send(request: SentRequest): Promise<ReceivedReply> {
  const { method, url, headers, body, timeout, idleTimeout = 0, signal } = request;
  const {
    status = 200,
    data,
    // An unchanged answer names none.
    type = status === 304 ? undefined : 'application/json',
    etag,
    time,
  } = await Promise.race([
    answer({
      method,
      url,
      authorization: headers.Authorization,
      key: headers['Idempotency-Key'],
      etag: headers['If-None-Match'],
      type: headers['Content-Type'],
      caching: headers['Cache-Control'],
      body: typeof body === 'string' ? JSON.parse(body) : body,
    }),
    timeOut(timeout || idleTimeout),
    cancelled(signal),
  ]);
  const text = typeof data === 'string' ? data : (JSON.stringify(data) ?? '');
  const date = time === undefined ? undefined : { date: new Date(time).toUTCString() };
  const told = { ...(type && { 'content-type': type }), ...(etag && { etag }), ...date };
  return { status, headers: told, text };
}

function cancelled(signal?: AbortSignal) {
  return new Promise<never>((_, reject) => {
    const fail = () => reject(new BackendError('canceled', 'ERR_CANCELED'));
    if (signal?.aborted) fail();
    signal?.addEventListener('abort', fail);
  });
}

function timeOut(ms: number) {
  if (!ms) return neverAnswer();
  return new Promise<never>((_, reject) => {
    const fail = () => reject(new BackendError('timeout exceeded', 'ECONNABORTED'));
    setTimeout(fail, ms).unref?.();
  });
}
