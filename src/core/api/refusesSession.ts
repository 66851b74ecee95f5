import { BackendError } from './BackendError';
import { isWebPage } from './isWebPage';

/**
 * Whether the backend itself takes a session no more. What stands before it, such as a guard against
 * attacks, says the same by a web page, and to everybody.
 */
export function refusesSession(error: unknown) {
  const { status, data } = (error instanceof BackendError && error.response) || {};
  return (status === 401 || status === 403) && !isWebPage(data);
}
