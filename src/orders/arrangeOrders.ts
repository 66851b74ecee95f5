import { toInstant } from '@/catalogue/fields';
import { asOneOrder, isActiveMenuOrder } from '@/core/chrome/activeOrders';
import type { MenuOrder, OrderGroup } from '@/core/records/order';
import { normalizePositiveId } from '@/core/records/positiveId';

import { getLastUpdate } from './orderTime';
import type { MyOrders } from './useMyOrders';

/** `current` marks what is under way, or was until just now. */
export type OrdersRow = { key: string } & (
  | { kind: 'order'; order: MenuOrder; current: boolean }
  | { kind: 'group'; group: OrderGroup; current: boolean }
  | { kind: 'title'; of: 'groups' | 'earlier' }
);

/** An order that has just ended still counts as one of now: people look for it. */
const AFTERGLOW_MS = 30 * 60000;

/**
 * The rows of the list: orders of now, groups, earlier orders. What ends while somebody looks at it
 * stays where it is, so what counts is when they opened the list.
 */
export function arrangeOrders({ orders, groups }: MyOrders, openedAt: number): OrdersRow[] {
  const endedLately = (order: MenuOrder) =>
    (toInstant(getLastUpdate(order)) ?? 0) > openedAt - AFTERGLOW_MS;

  const singles = withoutParts(orders, groups).map((order) => ({
    kind: 'order' as const,
    key: `order-${order.id ?? order.order_id}`,
    order,
    current: isActiveMenuOrder(order) || endedLately(order),
  }));
  const grouped = groups.map((group) => ({
    kind: 'group' as const,
    key: `group-${group.public_code || group.id}`,
    group,
    current: isActiveMenuOrder(asOneOrder(group)) || !!group.orders?.some(endedLately),
  }));
  const earlier = singles.filter(({ current }) => !current);
  return [
    ...singles.filter(({ current }) => current),
    ...titled('groups', grouped),
    ...titled('earlier', earlier),
  ];
}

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
