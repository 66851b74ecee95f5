import { fetchMenuOrders, fetchMultiBusinessOrderGroups } from '@/core/api/orderApi';
import { extractApiList, isRecord, valueAt } from '@/core/api/records';
import { usePolledQuery } from '@/core/api/usePolledQuery';
import type { MenuOrder, OrderGroup } from '@/core/records/order';
import type { ServerRecord } from '@/core/records/serverRecord';
import { useUserKey } from '@/core/session/userKey';

const POLL_MS = 45000;

/** Whoever has just loaded the orders can tell the count as well. */
export const activeOrderCountKey = (userKey: string | null) => ['active-order-count', userKey];

/** How many of the signed-in user's orders are under way. */
export function useActiveOrderCount() {
  const userKey = useUserKey();
  const { data = 0 } = usePolledQuery({
    queryKey: activeOrderCountKey(userKey),
    queryFn: loadActiveOrderCount,
    interval: POLL_MS,
    enabled: !!userKey,
  });
  return userKey ? data : 0;
}

/** 0 when the orders can't be loaded: an old count would be worse than none. */
async function loadActiveOrderCount() {
  const [orders, groups] = await Promise.allSettled([
    fetchMenuOrders(),
    fetchMultiBusinessOrderGroups({ per_page: 50 }),
  ]);
  if (orders.status === 'rejected') return 0;
  const groupList = groups.status === 'fulfilled' ? groups.value.data : undefined;
  return countActiveOrders(
    normalizeOrderList(orders.value),
    Array.isArray(groupList) ? groupList : null,
  );
}

/**
 * An order that belongs to a group counts through its group. Only when the groups are unknown
 * does it count by itself.
 */
export function countActiveOrders(orders: unknown[], groups: unknown[] | null) {
  const counted = groups
    ? [
        ...orders.filter((order) => !Number(valueAt(order, 'order_group_id'))),
        ...groups.filter(isRecord).map(asOneOrder),
      ]
    : orders;
  return counted.filter(isActiveMenuOrder).length;
}

/** A group as if it were a single order: what says how far that is says it of the whole group. */
export const asOneOrder = (group: OrderGroup): MenuOrder => ({
  ...group,
  status: group.aggregate_status,
});

const FINAL_ORDER_STATUSES = [
  'delivered',
  'completed',
  'cancelled',
  'canceled',
  'refunded',
  'rejected',
  'failed',
];

export function isActiveMenuOrder(order: unknown) {
  if (!isRecord(order) || getOrderId(order) == null) return false;
  const statuses = [getOrderStatus(order), getOrderDeliveryStatus(order)].filter(Boolean);
  return statuses.length > 0 && !statuses.some((status) => FINAL_ORDER_STATUSES.includes(status));
}

export const normalizeOrderList = (reply: unknown) => extractApiList(reply, ['orders']);

const getOrderId = (order: ServerRecord) => order.id ?? order.order_id;

const getOrderStatus = (order: ServerRecord) =>
  readStatus(order.status ?? order.order_status ?? order.state);

const getOrderDeliveryStatus = (order: ServerRecord) =>
  readStatus(valueAt(order, 'delivery.status') ?? order.delivery_status);

const readStatus = (status: unknown) =>
  String(status ?? '')
    .trim()
    .toLowerCase();
