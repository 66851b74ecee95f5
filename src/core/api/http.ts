import axios, { AxiosError, type AxiosProgressEvent } from 'axios';

import { readSessionToken } from '@/core/session/sessionToken';

import { baseURL, siteURL } from './addresses';

export interface BackendResponse<T = unknown> {
  status: number;
  headers: Record<string, unknown>;
  data: T;
}

/**
 * A failed request. It carries `response` when the server answered, and nothing of the request:
 * that holds the session's token, and errors end up in logs.
 */
export class BackendError extends Error {
  constructor(
    message: string,
    readonly code?: string,
    readonly response?: BackendResponse,
  ) {
    super(message);
    this.name = 'BackendError';
  }
}

type Params = Record<string, unknown>;

interface Options {
  /** Whether the session's bearer token goes along; it does by default. */
  auth?: boolean;
  /** Goes along instead of the stored token. */
  token?: string;
  headers?: Record<string, string>;
  timeout?: number;
}

interface PostOptions extends Options {
  kind?: 'multipart';
  onProgress?: (event: AxiosProgressEvent) => void;
}

const client = axios.create({
  baseURL,
  timeout: 30000,
  headers: { 'Content-Type': 'application/json' },
});

export const getData = <T = unknown>(path: string, params?: Params, options?: Options) =>
  request<T>('GET', path, { params }, options);

export const postData = <T = unknown>(path: string, body?: unknown, options?: PostOptions) =>
  request<T>('POST', path, { data: body }, options);

export const putData = <T = unknown>(path: string, body?: unknown, options?: Options) =>
  request<T>('PUT', path, { data: body }, options);

export const patchData = <T = unknown>(path: string, body?: unknown, options?: Options) =>
  request<T>('PATCH', path, { data: body }, options);

export const deleteData = <T = unknown>(path: string, body?: unknown, options?: Options) =>
  request<T>('DELETE', path, { data: body }, options);

export const postAuthenticatedJson = <T = unknown>(
  path: string,
  body: unknown,
  headers: Record<string, string> = {},
) => postData<T>(path, body, { headers: { Accept: 'application/json', ...headers } });

/** A path whose inserted values can't leave their segment: apiPath`/menu/${id}/items`. */
export function apiPath(parts: TemplateStringsArray, ...values: (string | number)[]) {
  return parts.reduce((path, part, i) => path + encodeURIComponent(values[i - 1]!) + part);
}

async function request<T>(
  method: string,
  path: string,
  content: { params?: Params; data?: unknown },
  { auth = true, token, headers, timeout, kind, onProgress }: PostOptions = {},
): Promise<BackendResponse<T>> {
  const bearer = auth && isBackend(path) ? (token ?? (await readSessionToken())) : null;
  try {
    const {
      status,
      data,
      headers: received,
    } = await client.request<T>({
      method,
      url: path,
      ...content,
      timeout,
      onUploadProgress: onProgress,
      headers: {
        ...(kind === 'multipart' && { 'Content-Type': 'multipart/form-data' }),
        ...(bearer && { Authorization: `Bearer ${bearer}` }),
        ...headers,
      },
    });
    return { status, data, headers: { ...received } };
  } catch (error) {
    throw toBackendError(error);
  }
}

/** A path can be a whole web address. The token belongs to the backend alone. */
function isBackend(path: string) {
  const relative = !/^([a-z][a-z\d+.-]*:)?\/\//i.test(path);
  return relative || new URL(path, siteURL).origin === new URL(siteURL).origin;
}

function toBackendError(error: unknown) {
  if (!(error instanceof AxiosError)) return new BackendError(String(error));
  const { message, code, response } = error;
  return new BackendError(
    message,
    code,
    response && { status: response.status, data: response.data, headers: { ...response.headers } },
  );
}
