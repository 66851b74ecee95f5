import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';

import {
  INCOMING_ORDERS_POLL_MS,
  incomingOrdersKey,
  incomingOrdersQuery,
} from '@/core/api/incomingOrders';
import { valueAt } from '@/core/api/values';
import { usePolledQuery } from '@/core/api/usePolledQuery';
import { needsDecision } from '@/core/records/orderFacts';
import type { ServerRecord } from '@/core/records/serverRecord';
import { useUserKey } from '@/core/session/userKey';

/** How many orders wait for the owner. Unless they can be counted anew, the last number stands. */
export function useWaitingOrders() {
  const client = useQueryClient();
  const userKey = useUserKey();
  const { data: count } = usePolledQuery({
    ...incomingOrdersQuery(userKey),
    select: countWaiting,
    interval: INCOMING_ORDERS_POLL_MS,
    enabled: !!userKey,
  });
  // The dashboard asks only when it comes into view, and would go on saying what was true then.
  const last = useRef(count);
  useEffect(() => {
    if (last.current !== undefined && last.current !== count) {
      void client.invalidateQueries({ queryKey: incomingOrdersKey(userKey) });
    }
    last.current = count;
  }, [client, count, userKey]);
  return count ?? 0;
}

/** Those that Ziruzi has checked, and that the business has to confirm now. */
export const countWaiting = (orders: ServerRecord[]) =>
  orders.filter((order) => needsDecision({ status: String(valueAt(order, 'status')) })).length;
