import { getJson } from '@/core/api/getJson';
import { isRecord, valueAt } from '@/core/api/records';
import { usePolledQuery } from '@/core/api/usePolledQuery';
import { useUserKey } from '@/core/session/userKey';

const POLL_MS = 5000;

/** How many orders wait for the owner. Unless they can be counted anew, the last number stands. */
export function useWaitingOrders() {
  const userKey = useUserKey();
  const { data = 0 } = usePolledQuery({
    queryKey: ['owner', 'waiting-orders', userKey],
    queryFn: async ({ signal }) =>
      countWaiting(await getJson('/panel/business/menu/orders', undefined, { signal })),
    interval: POLL_MS,
    enabled: !!userKey,
  });
  return data;
}

/** Those that Ziruzi has checked, and that the business has to confirm now. */
export function countWaiting(reply: unknown) {
  const orders = Array.isArray(reply) ? reply : (valueAt(reply, 'data') ?? []);
  if (!Array.isArray(orders)) throw new Error('No list of orders');
  return orders.filter((order) => isRecord(order) && order.status === 'admin_confirmed').length;
}
