import { stripEmoji } from '@/catalogue/items/itemNames';
import { nameOfOrder } from '@/core/api/myOrders';
import { readEach } from '@/core/api/values';
import { toInstant } from '@/core/records/instant';
import type { MenuOrder } from '@/core/records/order';
import { normalizePositiveId } from '@/core/records/positiveId';
import type { ServerRecord } from '@/core/records/serverRecord';
import { readOrder } from '@/orders/readOrder';

import { getCartItemBusinessId } from '../lines/cartLine';
import type { OrderAttempt } from './orderAttempts';

/** The server's clock is known to a few seconds, and nobody orders twice within them. */
const CLOCK_MS = 3000;

/** Whether an order can only have come from this try. */
export function isOrderOf(attempt: OrderAttempt, order: ServerRecord) {
  const { kind, at, known, isKnownWhole, lines } = attempt;
  if (known.includes(nameOfOrder(order))) return false;
  const parts = kind === 'group' ? readEach(order.orders, readOrder) : [readOrder(order)];
  if (kind === 'single' && parts[0]!.order_group_id) return false;
  const times = [order.created_at, ...parts.map((part) => part.created_at)].map((time) =>
    toInstant(time),
  );
  const isSince = times.some((time) => time !== null && time >= at - CLOCK_MS);
  return (isKnownWhole || isSince) && !parts.some((part) => isOfAnother(part, lines));
}

/** Whether an order names a business that these lines don't come from. */
function isOfAnother({ business_id, business }: MenuOrder, lines: OrderAttempt['lines']) {
  const id = normalizePositiveId(business_id);
  if (id) return !lines.some((line) => getCartItemBusinessId(line) === id);
  const namesOf = (names: (string | null | undefined)[]) => names.map(stripEmoji).filter(Boolean);
  const names = namesOf(Object.values(business.name));
  const known = lines.flatMap(({ businessName, businessNames = {} }) =>
    namesOf([businessName, ...Object.values(businessNames)]),
  );
  return !!names.length && !!known.length && !names.some((name) => known.includes(name));
}
