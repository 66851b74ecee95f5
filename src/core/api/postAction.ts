import { BackendError, postData } from './http';

/**
 * Sends something whose answer may be empty. A web page in its place comes from a public network that
 * wants a sign-in first: the backend has heard nothing.
 */
export async function postAction(...request: Parameters<typeof postData>) {
  const { data } = await postData(...request);
  if (typeof data === 'string' && data.trimStart().startsWith('<')) {
    throw new BackendError(`A web page came from ${request[0]}`);
  }
  return data;
}
