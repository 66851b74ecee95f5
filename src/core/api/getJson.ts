import { BackendError, type BackendResponse, getData } from './http';

export const getJson = async (...request: Parameters<typeof getData>) =>
  bodyOf(await getData(...request));

/**
 * What a reply says. It has to be JSON, since a network that wants a sign-in answers with a page; or
 * nothing at all, from a server that has nothing to say.
 */
export function bodyOf({ data }: BackendResponse) {
  if (typeof data === 'string' && data) throw new BackendError('An answer that is no JSON');
  return data;
}
