import { BackendError } from '@/core/api/BackendError';

/** A gateway that gave up waiting knows as little of the order as one that never answered. */
const GATEWAY_FAILURES = [502, 504];

/** How the server refused an order; null when nobody knows whether it has placed it. */
export function answerOf(error: unknown) {
  const response = error instanceof BackendError ? error.response : undefined;
  return response && !GATEWAY_FAILURES.includes(response.status) ? response : null;
}
