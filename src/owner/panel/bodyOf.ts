import { BackendError, type BackendResponse } from '@/core/api/http';

/** A network that wants a log-in answers with a page, which is no account without any sales. */
export function bodyOf({ data }: BackendResponse) {
  if (typeof data !== 'object' || !data) throw new BackendError('No JSON for the owner panel');
  return data;
}
