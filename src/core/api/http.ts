import { reportAnswer, reportRefusedToken } from '@/core/session/sessionDoubts';
import { readSessionToken } from '@/core/session/sessionToken';
import { KEEP_NO_ANSWER } from '@/platform/answerCache';

import { baseURL, siteURL } from './backendAddresses';
import { BackendError, type BackendResponse } from './BackendError';
import { isRefused } from './isRefused';
import { isWebPage } from './isWebPage';
import { findLastAnswer, parse, readAnswer } from './lastAnswers';
import { noteServerTime } from './serverClock';
import { send, type SentRequest } from './transport';

export { BackendError, type BackendResponse };

type Params = Record<string, unknown>;

interface Options {
  /** Whether the session's bearer token goes along; it does by default. */
  auth?: boolean;
  /** Goes along instead of the stored token. */
  token?: string;
  headers?: Record<string, string>;
  /** In milliseconds, for the whole exchange. A form has none: it ends when nothing moves. */
  timeout?: number;
  /** Ends the request when nobody waits for its answer any more. */
  signal?: AbortSignal;
  /** The only status that counts as a success; else all from 200 to 299 do. */
  successStatus?: number;
}

export interface SendOptions extends Options, Pick<SentRequest, 'onProgress'> {}

const TIMEOUT_MS = 30000;
const UPLOAD_IDLE_MS = 60000;

export const getData = <T = unknown>(path: string, params?: Params, options?: Options) =>
  request<T>('GET', addParams(path, params), undefined, options);

/** For what is only asked, though the server wants it posted. */
export const postQuestion = <T = unknown>(path: string, body?: unknown, options?: Options) =>
  request<T>('POST', path, body, options);

// Changes go out by `changes.ts`, which looks after those whose answer is lost. It sends them so:

/** A record is sent as JSON, a form as it is. */
export const postData = <T = unknown>(path: string, body?: unknown, options?: SendOptions) =>
  request<T>('POST', path, body, options);

export const putData = <T = unknown>(path: string, body?: unknown, options?: SendOptions) =>
  request<T>('PUT', path, body, options);

export const patchData = <T = unknown>(path: string, body?: unknown, options?: SendOptions) =>
  request<T>('PATCH', path, body, options);

export const deleteData = <T = unknown>(path: string, body?: unknown, options?: SendOptions) =>
  request<T>('DELETE', path, body, options);

/** A path whose inserted values can't leave their segment: apiPath`/menu/${id}/items`. */
export function apiPath(parts: TemplateStringsArray, ...values: (string | number)[]) {
  return parts.reduce((path, part, i) => path + pathSegment(values[i - 1]!) + part);
}

/** Dots alone lead out of a path even when they are encoded. No record is called that. */
const pathSegment = (value: string | number) => encodeURIComponent(value).replace(/^\.+$/, '-');

async function request<T>(
  method: string,
  path: string,
  body: unknown,
  { auth = true, token, headers, timeout, successStatus, ...way }: SendOptions = {},
): Promise<BackendResponse<T>> {
  // A path can be a whole web address. The token belongs to the backend alone.
  const url = /^([a-z][a-z\d+.-]*:)?\/\//i.test(path) ? path : baseURL + path;
  const isBackend = new URL(url, siteURL).origin === new URL(siteURL).origin;
  const bearer = auth && isBackend ? (token ?? (await readSessionToken())) : null;
  const isForm = body instanceof FormData;
  // The time in some addresses only keeps caches on the way from answering.
  const asked = url.replace(/\b_ts=\d+/, '');
  const question = method === 'GET' && isBackend && JSON.stringify([asked, bearer, headers]);
  const last = question ? findLastAnswer(question) : undefined;

  const sentAt = Date.now();
  const reply = await send({
    method,
    url,
    timeout: timeout ?? (isForm ? 0 : TIMEOUT_MS),
    idleTimeout: isForm ? UPLOAD_IDLE_MS : undefined,
    signal: way.signal,
    onProgress: way.onProgress,
    body: isForm ? body : JSON.stringify(body),
    headers: {
      Accept: 'application/json',
      // The device writes a form's type itself, since it contains the boundary between its parts.
      ...(method !== 'GET' && !isForm && { 'Content-Type': 'application/json' }),
      ...(bearer && { Authorization: `Bearer ${bearer}` }),
      // Other servers are asked for addresses, which tell where somebody lives.
      ...((bearer || !isBackend) && KEEP_NO_ANSWER),
      // Unless the answer has changed since, the server sends a few bytes in its place.
      ...(last?.etag && { 'If-None-Match': last.etag }),
      ...headers,
    },
  });
  // What answers in the backend's place has a clock of its own.
  if (isBackend && !isWebPage(reply.text)) noteServerTime(reply.headers.date, sentAt);
  if (isBackend && !token && reply.status < 500) reportAnswer();
  // It has nothing new to say, so its last answer holds.
  const status = last && reply.status === 304 ? 200 : reply.status;
  const data = (question ? readAnswer(question, reply, last) : parse(reply.text)) as T;
  const response = { status, headers: reply.headers, data };
  const isExpected = !successStatus || status === successStatus;
  if (isExpected && !isRefused(status, data)) return response;
  if (status === 401 && bearer && !token) reportRefusedToken(bearer);
  const message = `Request failed with status code ${status}`;
  throw new BackendError(message, undefined, response);
}

function addParams(path: string, params: Params = {}) {
  const query = Object.entries(params)
    .filter(([, value]) => value != null)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`)
    .join('&');
  return query ? `${path}${path.includes('?') ? '&' : '?'}${query}` : path;
}

// No screen calls what follows yet.

export const postAuthenticatedJson = <T = unknown>(
  path: string,
  body: unknown,
  headers: Record<string, string> = {},
) => postData<T>(path, body, { headers });
