import { BackendError, getData } from './http';

/** The body of a reply that has to be JSON: a network that wants a sign-in answers with a page. */
export async function getJson(...request: Parameters<typeof getData>) {
  const { data } = await getData(...request);
  if (typeof data === 'string') throw new BackendError(`No JSON from ${request[0]}`);
  return data;
}
