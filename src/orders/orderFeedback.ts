import { BackendError } from '@/core/api/http';
import { submitOrderFeedback, type OrderFeedbackSubmission } from '@/core/api/orderApi';
import { firstText, valueAt } from '@/core/api/records';
import type { Id } from '@/core/records/serverRecord';
import { keyValueStore } from '@/platform/keyValueStore';

/** What can have gone wrong, in the order in which it is offered. */
export const FEEDBACK_REASONS = [
  'lateDelivery',
  'wrongMissingItem',
  'productQuality',
  'driverBehavior',
  'paymentIssue',
  'other',
] as const;

export type FeedbackReason = (typeof FEEDBACK_REASONS)[number];

/** A rating with which something must have gone wrong. */
export const isLowRating = (rating: number) => rating <= 3;

type Outcome =
  | { kind: 'thanks' }
  /** The server had a rating of this order before. */
  | { kind: 'known' }
  | { kind: 'failed'; message: string };

/** Never rejects. */
export async function rateOrder(id: Id, feedback: OrderFeedbackSubmission): Promise<Outcome> {
  try {
    const answer = await submitOrderFeedback(id, feedback);
    if (valueAt(answer, 'already_submitted') === true) return { kind: 'known' };
    await keyValueStore.remove(postponementKey(id)).catch(() => undefined);
    return { kind: 'thanks' };
  } catch (error) {
    const response = error instanceof BackendError ? error.response : undefined;
    const message = firstText(valueAt(response?.data, 'message'));
    const known =
      response?.status === 409 ||
      valueAt(response?.data, 'already_submitted') === true ||
      /already submitted/i.test(message);
    return known ? { kind: 'known' } : { kind: 'failed', message };
  }
}

const POSTPONEMENT_MS = 4 * 3600000;
const postponementKey = (id: Id) => `ziruzi-order-feedback-later-${id}` as const;

/** The user is asked about this order again after some hours. */
export const postponeRating = (id: Id) =>
  keyValueStore
    .set(postponementKey(id), String(Date.now() + POSTPONEMENT_MS))
    .catch(() => undefined);

export async function isPostponed(id: Id) {
  const until = await keyValueStore.get(postponementKey(id)).catch(() => null);
  return Number(until) > Date.now();
}
