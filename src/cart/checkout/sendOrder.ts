import { answerOf } from '@/core/api/answerOf';
import { BackendError, type BackendResponse } from '@/core/api/http';
import { loadOrdersAnew, nameOfOrder, type OrderKind } from '@/core/api/myOrders';
import { queryClient } from '@/core/api/queryClient';
import type { Sender } from '@/core/api/sender';
import { serverNow } from '@/core/api/serverClock';
import { valueAt } from '@/core/api/values';
import type { MenuCartLine } from '@/core/records/cartLine';
import type { ServerRecord } from '@/core/records/serverRecord';

import { createOrderGroupIdempotencyKey } from '../basket/orderGroupPayload';
import {
  changeAttempts,
  readAttempts,
  readOrderer,
  withoutPlaced,
  type OrderAttempt,
} from './orderAttempts';
import { isKnownOrderRestrictionCode } from './orderRestrictions';
import { lookForOrders, onTheWay, settleDoubts, takeOutOfCarts } from './ordersInDoubt';

/** What the server has of an order. */
export interface Placed {
  order: ServerRecord;
  /** The chat about it. Only the answer to the order itself names it. */
  whatsAppLink?: string | null;
}

interface Order {
  kind: OrderKind;
  /** The same text exactly for the same order. */
  name: string;
  lines: MenuCartLine[];
  /** From `listOrdersBefore`. */
  before: Promise<ServerRecord[] | null>;
  post: (key: string) => Promise<Placed>;
  /** Called before the cart is emptied, so that nobody sees an empty cart in between. */
  onPlaced?: (placed: Placed) => unknown;
}

export type SentOrder =
  | { kind: 'placed'; placed: Placed }
  | { kind: 'refused'; refusal: BackendResponse }
  /** Nobody knows whether there is an order. */
  | { kind: 'unknown' }
  /** Nothing was sent: another order is on its way, */
  | { kind: 'busy' }
  /** or an earlier one has turned out to be placed, which the customer has read. */
  | { kind: 'found' };

/** How long an order waits for its answer, or for its place in the list. */
const ANSWER_MS = 30000;
const LOOK_EVERY_MS = 4000;

/** One for each user. */
const sending = new Map<string, { name: string; outcome: Promise<SentOrder> }>();

/**
 * Sends an order once. Whoever sends the same while it is on its way gets its outcome; any other one
 * isn't sent. Never rejects.
 */
export function sendOrder(by: Sender, order: Order): Promise<SentOrder> {
  const userKey = readOrderer();
  const other = sending.get(userKey);
  if (other) {
    return other.name === order.name ? other.outcome : Promise.resolve({ kind: 'busy' });
  }
  const outcome = send(by, userKey, order).finally(() => sending.delete(userKey));
  sending.set(userKey, { name: order.name, outcome });
  return outcome;
}

async function send(by: Sender, userKey: string, order: Order): Promise<SentOrder> {
  const before = await order.before;
  // The customer may have looked at this one for a while since the last search.
  if ((await settleDoubts()) === 'found') return { kind: 'found' };
  // It got into doubt since the customer was asked.
  const isOpen = ({ open, asked }: OrderAttempt) => open && !asked;
  if ((await readAttempts(userKey)).some(isOpen)) return { kind: 'unknown' };

  const attempt = await remember(userKey, order, before);
  const end = Date.now() + ANSWER_MS;
  onTheWay.set(attempt.key, null);
  try {
    const placed = await order.post(attempt.key);
    await order.onPlaced?.(placed);
    await changeAttempts(userKey, (all) => withoutPlaced(all, attempt, placed.order));
    await takeOutOfCarts(attempt, userKey);
    return { kind: 'placed', placed };
  } catch (error) {
    const refusal = refusalOf(error);
    // The server has an order of this key, and the list tells which.
    const isKeyUsed = codeOf(refusal) === 'idempotency_key_reused';
    if (refusal && !isKeyUsed) {
      await changeAttempts(userKey, (all) =>
        all.map((one) => (one.key === attempt.key ? { ...one, open: false } : one)),
      );
      return { kind: 'refused', refusal };
    }
    const placed = await search(by, order, attempt.key, isKeyUsed ? 0 : end);
    if (placed) return { kind: 'placed', placed };
    return refusal ? { kind: 'refused', refusal } : { kind: 'unknown' };
  } finally {
    onTheWay.delete(attempt.key);
    // Where nobody knows, the customer will look there.
    void loadOrdersAnew(queryClient);
  }
}

/** On the device before the order leaves it: the app can be closed any moment. */
async function remember(
  userKey: string,
  { kind, name, lines }: Order,
  before: ServerRecord[] | null,
) {
  let attempt!: OrderAttempt;
  await changeAttempts(userKey, (all) => {
    // To the server, a basket that is sent again is the same order, by its key.
    const earlier = all.find((one) => kind === 'group' && one.order === name);
    const key = earlier?.key ?? createOrderGroupIdempotencyKey();
    attempt = {
      at: serverNow(),
      known: (before ?? []).map(nameOfOrder),
      isKnownWhole: !!before,
      // It can have arrived at its first try, so it is looked for since then.
      ...(earlier?.open && earlier),
      kind,
      order: name,
      key,
      lines,
      open: true,
      asked: false,
    };
    // What the customer was asked about, and the list still lacks, has never arrived.
    const isOver = (one: OrderAttempt) =>
      one.key === key || (one.kind === kind && (!one.open || !!before));
    return [...all.filter((one) => !isOver(one)), attempt];
  });
  return attempt;
}

/** Looks for an order without an answer until its time is over, and once more at least. */
async function search(by: Sender, { kind, onPlaced }: Order, key: string, end: number) {
  let placed: Placed | undefined;
  onTheWay.set(key, (order) => {
    placed = { order };
    return onPlaced?.(placed);
  });
  while (!by.hasLeft()) {
    const isLast = Date.now() >= end;
    await lookForOrders(kind).catch(() => undefined);
    if (placed || isLast) break;
    await new Promise((resolve) => setTimeout(resolve, LOOK_EVERY_MS));
  }
  return placed;
}

/** With these, a server has taken no order, whatever the status: it isn't broken. */
const REFUSALS = [
  'cart_business_mismatch',
  'idempotency_key_reused',
  'multi_business_checkout_disabled',
  'multi_business_fee_configuration_invalid',
];

function refusalOf(error: unknown) {
  const response = error instanceof BackendError ? error.response : undefined;
  const code = codeOf(response);
  const isKnown = REFUSALS.includes(code) || isKnownOrderRestrictionCode(code);
  return (isKnown && response) || answerOf(error);
}

export const codeOf = (refusal?: BackendResponse | null) =>
  String(valueAt(refusal?.data, 'code') ?? '');
