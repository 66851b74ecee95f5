import { toInstant } from '@/core/records/instant';
import type { MenuOrder, OrderGroup, OrderProgress } from '@/core/records/order';
import { isActiveMenuOrder } from '@/core/records/orderFacts';
import { normalizePositiveId } from '@/core/records/positiveId';

import { getLastUpdate } from './orderTime';
import type { MyOrders } from './useMyOrders';

const AGES = ['under way', 'just ended', 'earlier'] as const;
type Age = (typeof AGES)[number];

export type OrdersRow = { key: string } & (
  | { kind: 'order'; order: MenuOrder; age: Age }
  | { kind: 'group'; group: OrderGroup; age: Age }
  | { kind: 'title'; of: 'groups' | 'earlier' }
);

/** For so long, people still look for an order that has ended. */
const AFTERGLOW_MS = 30 * 60000;

/**
 * The rows of the list, with the orders under way first. What ends while somebody looks at it stays
 * near, so what counts is when they opened the list.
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
  }));
  const grouped = groups.map((group) => ({
    kind: 'group' as const,
    key: `group-${group.public_code || group.id}`,
    group,
    age: ageOf(group, group.orders),
  }));
  return [
    ...byAge(singles.filter(({ age }) => age !== 'earlier')),
    ...titled('groups', byAge(grouped)),
    ...titled(
      'earlier',
      singles.filter(({ age }) => age === 'earlier'),
    ),
  ];
}

const byAge = <Row extends { age: Age }>(rows: Row[]) =>
  AGES.flatMap((age) => rows.filter((row) => row.age === age));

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
