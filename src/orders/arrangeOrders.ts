import { toInstant } from '@/core/records/instant';
import type { MenuOrder, OrderGroup, OrderProgress } from '@/core/records/order';
import { isActiveMenuOrder } from '@/core/records/orderFacts';
import { normalizePositiveId } from '@/core/records/positiveId';

import { getLastUpdate } from './orderTime';
import type { MyOrders } from './useMyOrders';

type Age = 'under way' | 'just ended' | 'earlier';

export type OrdersRow = { key: string } & (
  | { kind: 'order'; order: MenuOrder; age: Age }
  | { kind: 'group'; group: OrderGroup; age: Age }
  | { kind: 'title'; of: 'groups' | 'earlier' }
);

/** For so long, people still look for an order that has ended. */
const AFTERGLOW_MS = 30 * 60000;

/**
 * The rows of the list: orders under way, those that have just ended, both with the newest on top and
 * whatever their kind, and then the past. What ends while somebody looks at it stays near, so what
 * counts is when they opened the list.
 */
export function arrangeOrders({ orders, groups }: MyOrders, openedAt: number): OrdersRow[] {
  const endedLately = (order: OrderProgress) =>
    (toInstant(getLastUpdate(order)) ?? 0) > openedAt - AFTERGLOW_MS;
  const ageOf = (order: OrderProgress, parts = [order]): Age =>
    isActiveMenuOrder(order) ? 'under way' : parts.some(endedLately) ? 'just ended' : 'earlier';

  const singles = withoutParts(orders, groups).map((order) => ({
    kind: 'order' as const,
    key: `order-${order.id}`,
    order,
    age: ageOf(order),
    placedAt: placedAt(order),
  }));
  const partOf = new Map(orders.map((order) => [normalizePositiveId(order.order_group_id), order]));
  const grouped = groups.map((group) => ({
    kind: 'group' as const,
    key: `group-${group.public_code || group.id}`,
    group,
    age: ageOf(group, group.orders),
    placedAt: placedAt(partOf.get(normalizePositiveId(group.id))),
  }));
  const ofAge = <Row extends { age: Age }>(rows: Row[], age: Age) =>
    rows.filter((row) => row.age === age);
  const newest = [...singles, ...grouped].sort((one, other) => other.placedAt - one.placedAt);
  return [
    ...ofAge(newest, 'under way'),
    ...ofAge(newest, 'just ended'),
    ...titled('groups', ofAge(grouped, 'earlier')),
    ...titled('earlier', ofAge(singles, 'earlier')),
  ];
}

/** A group that is so new that its parts aren't in the list yet goes on top. */
const placedAt = (order?: MenuOrder) => toInstant(order?.created_at) ?? Number.MAX_SAFE_INTEGER;

const titled = (of: 'groups' | 'earlier', rows: OrdersRow[]): OrdersRow[] =>
  rows.length ? [{ kind: 'title', key: of, of }, ...rows] : [];

/** A part of a group shows inside of it, and by itself only while the group isn't known. */
function withoutParts(orders: MenuOrder[], groups: OrderGroup[]) {
  const known = new Set(groups.map(({ id }) => normalizePositiveId(id)));
  return orders.filter(({ order_group_id: group }) => {
    const id = normalizePositiveId(group);
    return !id || !known.has(id);
  });
}
