import { fetchMenuOrders, fetchMultiBusinessOrderGroups } from '@/core/api/orderApi';
import { queryClient } from '@/core/api/queryClient';
import { extractApiList, readEach } from '@/core/api/records';
import { usePolledQuery } from '@/core/api/usePolledQuery';
import type { OrderStage } from '@/core/records/order';
import { readOrderStage } from '@/core/records/readOrderStage';
import { useUserKey } from '@/core/session/userKey';

const POLL_MS = 45000;

/** Whoever has just loaded the orders can tell the count as well. */
export const activeOrderCountKey = (userKey: string | null) => [COUNT, userKey];
const COUNT = 'active-order-count';

/** The customer has just ordered, and looks for it. */
export const countOrdersAnew = () => void queryClient.invalidateQueries({ queryKey: [COUNT] });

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
    readEach(normalizeOrderList(orders.value), readOrderStage),
    Array.isArray(groupList) ? readEach(groupList, readOrderStage) : null,
  );
}

/**
 * An order that belongs to a group counts through its group. Only when the groups are unknown
 * does it count by itself.
 */
export function countActiveOrders(orders: OrderStage[], groups: OrderStage[] | null) {
  const counted = groups
    ? [...orders.filter(({ order_group_id: group }) => !group), ...groups]
    : orders;
  return counted.filter(isActiveMenuOrder).length;
}

const FINAL_ORDER_STATUSES = [
  'delivered',
  'completed',
  'cancelled',
  'canceled',
  'refunded',
  'rejected',
  'failed',
];

export function isActiveMenuOrder({ id, status, delivery_status }: OrderStage) {
  const statuses = [status, delivery_status].filter(Boolean).map((each) => each.toLowerCase());
  return (
    !!id && statuses.length > 0 && !statuses.some((each) => FINAL_ORDER_STATUSES.includes(each))
  );
}

export const normalizeOrderList = (reply: unknown) => extractApiList(reply, ['orders']);
