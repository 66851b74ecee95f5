import { nameOfOrder, type OrderKind } from '@/core/api/myOrders';
import { readEach, toList } from '@/core/api/values';
import type { MenuCartLine } from '@/core/records/cartLine';
import type { ServerRecord } from '@/core/records/serverRecord';
import { readUserKey } from '@/core/session/useUserStore';
import { onForget } from '@/platform/forgetting';
import { createTurns } from '@/platform/inTurn';
import { keyValueStore } from '@/platform/keyValueStore';

import { readCartLine } from '../lines/readCartLine';

/** One try to order, for as long as it says something about the next one. */
export interface OrderAttempt {
  kind: OrderKind;
  /** The same text exactly for the same order. */
  order: string;
  /** By this the server knows a repeated order of several businesses, and the app each try. */
  key: string;
  /** When it went out first, by the server's clock. */
  at: number;
  /** Orders that are others for sure, */
  known: string[];
  /** and whether these are all that there were before. */
  isKnownWhole: boolean;
  /** What it takes out of the cart. */
  lines: MenuCartLine[];
  /** Nobody knows whether it has arrived. */
  open: boolean;
  /** The customer was asked about it, so whatever they order next is meant. */
  asked: boolean;
}

const held = new Map<string, OrderAttempt[]>();
onForget((userKey) => held.delete(userKey));

export const readOrderer = () => readUserKey() ?? '';

/** They outlive the app, which may be closed in the middle of an order, and a sign-out. */
export async function readAttempts(userKey = readOrderer()) {
  const attempts = held.get(userKey) ?? (await restore(userKey));
  if (!held.has(userKey)) held.set(userKey, attempts);
  return held.get(userKey)!;
}

const inTurn = createTurns();

export const changeAttempts = (
  userKey: string,
  change: (attempts: OrderAttempt[]) => OrderAttempt[],
) =>
  inTurn(async () => {
    const before = await readAttempts(userKey);
    const attempts = change(before);
    if (attempts === before) return;
    held.set(userKey, attempts);
    const entry = `@menu_order_attempt:${userKey}` as const;
    const keeping = attempts.length
      ? keyValueStore.set(entry, JSON.stringify(attempts))
      : keyValueStore.remove(entry);
    // A device that is full keeps them for this run only.
    await keeping.catch(() => undefined);
  });

/** Whatever else is tried or in doubt is another order than this one. */
export const withoutPlaced = (
  attempts: OrderAttempt[],
  { key }: OrderAttempt,
  order: ServerRecord,
) =>
  attempts
    .filter((one) => one.key !== key)
    .map((one) => ({ ...one, known: [...one.known, nameOfOrder(order)] }));

/** Whether the cart of one business may have been ordered without the customer knowing it. */
export const isCartInDoubt = async () =>
  (await readAttempts()).some(({ kind, open }) => kind === 'single' && open);

async function restore(userKey: string) {
  try {
    const kept = await keyValueStore.get(`@menu_order_attempt:${userKey}`);
    return readEach(JSON.parse(kept ?? '[]'), readAttempt);
  } catch {
    return [];
  }
}

const readAttempt = (kept: ServerRecord): OrderAttempt => ({
  kind: kept.kind === 'group' ? 'group' : 'single',
  order: String(kept.order),
  key: String(kept.key),
  at: Number(kept.at),
  known: toList(kept.known).map(String),
  isKnownWhole: !!kept.isKnownWhole,
  lines: readEach(kept.lines, readCartLine),
  open: kept.open !== false,
  asked: !!kept.asked,
});
