import { getJson } from '@/core/api/getJson';
import { expectOrders, valueAt } from '@/core/api/records';
import { usePolledQuery } from '@/core/api/usePolledQuery';
import { needsDecision } from '@/core/records/orderFacts';
import { useUserKey } from '@/core/session/userKey';

const POLL_MS = 5000;

/** How many orders wait for the owner. Unless they can be counted anew, the last number stands. */
export function useWaitingOrders() {
  const userKey = useUserKey();
  const { data = 0 } = usePolledQuery({
    queryKey: ['owner', 'waiting-orders', userKey],
    async queryFn({ signal, client, queryKey }) {
      const count = countWaiting(
        await getJson('/panel/business/menu/orders', undefined, { signal }),
      );
      // The dashboard asks only when it comes into view, and would go on saying what was true then.
      if (count !== (client.getQueryData(queryKey) ?? count)) {
        void client.invalidateQueries({ queryKey: ['owner', 'orders-of-all'] });
      }
      return count;
    },
    interval: POLL_MS,
    enabled: !!userKey,
  });
  return data;
}

/** Those that Ziruzi has checked, and that the business has to confirm now. */
export const countWaiting = (reply: unknown) =>
  expectOrders(reply).filter((order) => needsDecision({ status: String(valueAt(order, 'status')) }))
    .length;
