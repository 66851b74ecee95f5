import type { Sender } from '@/core/api/sender';
import { answerOf } from '@/core/api/answerOf';
import {
  fetchPendingOrderFeedback,
  submitOrderFeedback,
  type OrderFeedbackSubmission,
} from '@/core/api/orderApi';
import { firstText, readEach, valueAt } from '@/core/api/values';
import type { Id } from '@/core/records/serverRecord';
import { keyValueStore } from '@/platform/keyValueStore';

import { readOrder } from './readOrder';

/** How many unrated orders are looked at. */
export const PENDING_LIMIT = 3;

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
  /** It has one, and it may be this one. */
  | { kind: 'received' }
  /** Nobody knows whether it has one by now. */
  | { kind: 'unknown' }
  | { kind: 'failed'; message: string };

/** Never rejects. */
export async function rateOrder(
  by: Sender,
  id: Id,
  feedback: OrderFeedbackSubmission,
): Promise<Outcome> {
  try {
    const answer = await submitOrderFeedback(by, id, feedback, () => findRating(id));
    if (answer === RATED) return { kind: 'received' };
    if (valueAt(answer, 'already_submitted') === true) return { kind: 'known' };
    await keyValueStore.remove(postponementKey(id)).catch(() => undefined);
    return { kind: 'thanks' };
  } catch (error) {
    const answer = answerOf(error);
    if (!answer) return { kind: 'unknown' };
    const message = firstText(valueAt(answer.data, 'message'));
    const known =
      answer.status === 409 ||
      valueAt(answer.data, 'already_submitted') === true ||
      /already submitted/i.test(message);
    return known ? { kind: 'known' } : { kind: 'failed', message };
  }
}

const RATED = {};

/** Once it has a rating, from whatever phone, an order no longer waits for one. */
async function findRating(id: Id) {
  const waiting = readEach(await fetchPendingOrderFeedback({ limit: PENDING_LIMIT }), readOrder);
  return waiting.some((order) => String(order.id) === String(id)) ? undefined : RATED;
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
