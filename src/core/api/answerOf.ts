import { BackendError } from './BackendError';
import { isWebPage } from './isWebPage';

/**
 * The answer that settles a request; null when nobody knows what became of it. A server can break
 * after it has done what was asked, and a web page comes from something on the way to it, which knows
 * only one thing: that a file is too large to pass.
 */
export function answerOf(error: unknown) {
  const response = error instanceof BackendError ? error.response : undefined;
  if (!response || response.status >= 500) return null;
  return isWebPage(response.data) && response.status !== 413 ? null : response;
}
