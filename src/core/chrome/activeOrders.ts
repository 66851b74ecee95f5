import { myOrderGroupsQuery, myOrdersQuery } from '@/core/api/myOrders';
import { extractApiList, readEach } from '@/core/api/values';
import { usePolledQuery } from '@/core/api/usePolledQuery';
import type { OrderStage } from '@/core/records/order';
import { isActiveMenuOrder } from '@/core/records/orderFacts';
import { readOrderStage } from '@/core/records/readOrderStage';
import type { ServerRecord } from '@/core/records/serverRecord';
import { useUserKey } from '@/core/session/userKey';

const POLL_MS = 45000;

/** How many of the signed-in user's orders are under way. */
export function useActiveOrderCount() {
  const userKey = useUserKey();
  const polled = { interval: POLL_MS, enabled: !!userKey, select: readActive };
  const orders = usePolledQuery({ ...myOrdersQuery(userKey), ...polled });
  const groups = usePolledQuery({ ...myOrderGroupsQuery(userKey), ...polled });
  // When the orders can't be loaded, an old count would be worse than none.
  const isKnown = userKey && orders.data && !orders.isError;
  return isKnown ? countActiveOrders(orders.data!, groups.data ?? null) : 0;
}

const readActive = (orders: ServerRecord[]) =>
  readEach(orders, readOrderStage).filter(isActiveMenuOrder);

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

// No screen calls what follows yet.

export const normalizeOrderList = (reply: unknown) => extractApiList(reply, ['orders']);
