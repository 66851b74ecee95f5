import { BackendError } from './BackendError';

/** A gateway that gave up waiting knows as little as one that never answered. */
const GATEWAY_FAILURES = [502, 504];

/** How the server refused to do something; null when nobody knows whether it was done. */
export function answerOf(error: unknown) {
  const response = error instanceof BackendError ? error.response : undefined;
  return response && !GATEWAY_FAILURES.includes(response.status) ? response : null;
}
