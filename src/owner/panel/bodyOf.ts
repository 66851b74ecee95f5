import { BackendError, type BackendResponse } from '@/core/api/http';

/**
 * What an answer tells, which always is a list, or a record that holds another one. A network that
 * wants a log-in answers with a page, and a busy server with a mere message: neither is an account
 * without any sales.
 */
export function bodyOf({ data }: BackendResponse) {
  const parts = typeof data === 'object' && data ? Object.values(data) : [];
  if (Array.isArray(data) || parts.some((part) => typeof part === 'object')) return data as object;
  throw new BackendError('An answer that tells the owner panel nothing');
}
