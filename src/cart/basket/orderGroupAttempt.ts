import { isRecord } from '@/core/api/records';
import { keyValueStore } from '@/platform/keyValueStore';

import { createOrderGroupIdempotencyKey } from './orderGroupPayload';

/** The last try to order from several businesses. It outlives the app, which may be closed in it. */
interface Attempt {
  fingerprint: string;
  key: string;
  at: number;
  /** Without an answer, there may be an order. */
  answered: boolean;
}

const ENTRY = '@multi_business_order_attempt';
/** Later, the same basket is meant as another order. */
const REPEAT_MS = 30 * 60000;

let last: Attempt | null | undefined;

/**
 * The key to send this order with: that of the last try when it is the same order, so that the
 * server knows it again. Nothing when the last try was another order that may have arrived; then
 * the customer has to be `sure`.
 */
export async function beginAttempt(fingerprint: string, sure: boolean) {
  const before = await readLast();
  const repeated = before?.fingerprint === fingerprint && Date.now() - before.at < REPEAT_MS;
  if (before && !before.answered && !repeated && !sure) return null;
  const key = repeated ? before.key : createOrderGroupIdempotencyKey();
  await remember({ fingerprint, key, at: Date.now(), answered: false });
  return key;
}

export async function markAttemptAnswered() {
  if (last) await remember({ ...last, answered: true });
}

export const forgetAttempt = () => remember(null);

async function remember(attempt: Attempt | null) {
  last = attempt;
  const kept = attempt
    ? keyValueStore.set(ENTRY, JSON.stringify(attempt))
    : keyValueStore.remove(ENTRY);
  await kept.catch(() => undefined);
}

async function readLast() {
  if (last !== undefined) return last;
  try {
    const kept: unknown = JSON.parse((await keyValueStore.get(ENTRY)) ?? 'null');
    last = isRecord(kept) ? (kept as unknown as Attempt) : null;
  } catch {
    last = null;
  }
  return last;
}
