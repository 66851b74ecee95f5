import { getJson } from '@/core/api/getJson';
import { expectOrders, valueAt } from '@/core/api/records';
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
export const countWaiting = (reply: unknown) =>
  expectOrders(reply).filter((order) => valueAt(order, 'status') === 'admin_confirmed').length;
