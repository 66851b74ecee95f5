import { listMyOrders, type OrderKind } from '@/core/api/myOrders';
import { serverNow } from '@/core/api/serverClock';
import { readEach } from '@/core/api/values';
import { showMessage } from '@/core/chrome/showAlert';
import type { ServerRecord } from '@/core/records/serverRecord';
import { getLocale, textIn } from '@/i18n/i18n';
import { normalizeAppLanguage } from '@/i18n/languages';
import { readOrder } from '@/orders/readOrder';
import { within } from '@/platform/within';

import { getCartItemBusinessId, getCartLineKey } from '../lines/cartLine';
import { stepBasketLine, stepCartLine } from '../lines/cartRows';
import { businessOfLine } from '../lines/lineTexts';
import { useCartStore } from '../stores/useCartStore';
import { useMultiBusinessCartStore } from '../stores/useMultiBusinessCartStore';
import { isOrderOf } from './isOrderOf';
import {
  changeAttempts,
  readAttempts,
  readOrderer,
  withoutPlaced,
  type OrderAttempt,
} from './orderAttempts';

// An order whose answer got lost may have been placed all the same. The list of orders tells.

/** Later, an order that isn't in the list has never arrived. */
const DOUBT_MS = 30 * 60000;
const LOOK_MS = 10000;

/**
 * The tries that are on their way, by their keys. While the server's own answer may still come, the
 * list says nothing; then whoever has pressed hears of an order that is found.
 */
export const onTheWay = new Map<string, ((order: ServerRecord) => unknown) | null>();

/**
 * Looks for orders in doubt among those that the server has. What was ordered leaves the cart, and the
 * customer reads that it was placed. Gives how many were found.
 */
export async function findOrders(kind: OrderKind, orders: ServerRecord[], userKey: string) {
  const found: [OrderAttempt, ServerRecord][] = [];
  await changeAttempts(userKey, (attempts) => {
    const isMissed = (one: OrderAttempt) =>
      one.kind === kind && one.open && onTheWay.get(one.key) !== null;
    let left = attempts;
    // The oldest first, as they were tried.
    for (const order of [...orders].reverse()) {
      const attempt = left.find((one) => isMissed(one) && isOrderOf(one, order));
      if (!attempt) continue;
      found.push([attempt, order]);
      left = withoutPlaced(left, attempt, order);
    }
    left = left.filter((one) => !isMissed(one) || serverNow() - one.at < DOUBT_MS);
    return left.length < attempts.length ? left : attempts;
  });
  for (const [attempt, order] of found) {
    const tell = onTheWay.get(attempt.key);
    await tell?.(order);
    await takeOutOfCarts(attempt, userKey);
    if (!tell) sayItIsPlaced(nameBusinesses(order, attempt));
  }
  return found.length;
}

/** For `searchLoadedOrders`: whether an order may still come into the list. */
export async function searchList(kind: OrderKind, orders: ServerRecord[], userKey: string) {
  if (userKey !== readOrderer()) return false;
  await findOrders(kind, orders, userKey);
  return (await readAttempts(userKey)).some((one) => one.kind === kind && one.open);
}

/** Asks the server now. Rejects when nobody answers. */
export async function lookForOrders(kind: OrderKind) {
  const userKey = readOrderer();
  const orders = await within(LOOK_MS, listMyOrders(kind));
  return userKey === readOrderer() ? findOrders(kind, orders ?? [], userKey) : 0;
}

/**
 * Before any next order: looks for those in doubt. "found" when there was one, "open" when nobody
 * knows, and the customer has to say whether they want another.
 */
export async function settleDoubts(): Promise<'none' | 'found' | 'open'> {
  const isInDoubt = ({ key, open }: OrderAttempt) => open && !onTheWay.has(key);
  const kinds = new Set((await readAttempts()).filter(isInDoubt).map(({ kind }) => kind));
  const looks = await Promise.all(
    [...kinds].map((kind) => lookForOrders(kind).catch(() => undefined)),
  );
  if (looks.some(Boolean)) return 'found';
  const left = (await readAttempts()).filter(isInDoubt);
  return looks.includes(undefined) || left.some(({ asked }) => !asked) ? 'open' : 'none';
}

/** The customer was asked about them, and answers for what they order next. */
export const noteQuestion = () =>
  changeAttempts(readOrderer(), (attempts) => attempts.map((one) => ({ ...one, asked: true })));

/** The orders that there are before another one; null when nobody knows. */
export const listOrdersBefore = (kind: OrderKind) =>
  within(LOOK_MS, listMyOrders(kind)).catch(() => null);

/** What came into a cart since it was sent stays there, and so does the next person's. */
export async function takeOutOfCarts({ kind, lines }: OrderAttempt, userKey: string) {
  const now = readOrderer();
  if (userKey && now && now !== userKey) return;
  const [cart, basket] = [useCartStore.getState, useMultiBusinessCartStore.getState];
  await Promise.all([cart().loadCart(), basket().loadCart()]);
  for (const line of lines) {
    const businessId = getCartItemBusinessId(line)!;
    const step = -(line.qty ?? 1);
    // The cart of one business can have gone into the basket since.
    const isInCart = kind === 'single' && cart().businessId === businessId;
    if (isInCart) stepCartLine(getCartLineKey(line), step);
    else stepBasketLine(businessId, getCartLineKey(line), step);
  }
  // On the device at once: the app can be closed any moment.
  if (!cart().items.length) cart().clearCart();
  if (!basket().groups.length) basket().clearCart();
}

/** Tells the customer wherever they are in the app by now. */
export function sayItIsPlaced(business: string) {
  const text = textIn(getLocale());
  const isLeft =
    useCartStore.getState().items.length || useMultiBusinessCartStore.getState().groups.length;
  const words = [
    business && text('menuPage.orderHasArrived', undefined, { business }),
    isLeft && text('menuPage.cartNotSent'),
  ];
  showMessage(text, words.filter(Boolean).join(' '), text('menuPage.orderPlaced'));
}

/** As the order does, or the cart that it came from. */
function nameBusinesses(order: ServerRecord, { lines }: OrderAttempt) {
  const language = normalizeAppLanguage(getLocale());
  const parts = readEach(order.orders ?? [order], readOrder);
  const names = parts.map(({ business }) => business.name[language]).filter(Boolean);
  const known = new Set(lines.map((line) => businessOfLine(line, language)).filter(Boolean));
  return (names.length ? names : [...known]).join(', ');
}
