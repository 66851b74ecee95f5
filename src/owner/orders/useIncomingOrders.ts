import { useQueries, useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { Id } from '@/core/records/serverRecord';
import { useUserKey } from '@/core/session/userKey';
import { useText } from '@/i18n/LocaleProvider';
import { showToast } from '@/platform/toast';
import { vibrate } from '@/platform/vibration';

import type { IncomingOrder } from './incomingOrder';
import { countWaitingOrders, fetchIncomingOrders } from './incomingOrdersApi';
import { createOrderAlarm } from './orderAlarm';
import { createOrderWatch, type OrderNews } from './orderWatch';
import { tellOfNewOrders } from './tellOfNewOrders';

const POLL_MS = 5000;

/** Orders are asked for also while another screen is in front, or they would be missed. */
const polling = {
  refetchInterval: POLL_MS,
  refetchIntervalInBackground: true,
  staleTime: 0,
} as const;

const ORDERS = ['owner', 'orders'];

/** All that is asked for about orders, here and on the dashboard. */
const ABOUT_ORDERS = ['order', 'orders', 'orders-waiting', 'orders-of-all', 'waiting-orders'];

interface Watched {
  businessId?: Id;
  /** Nothing for orders in any state. */
  status?: string;
  /** Rings, and tells how deliveries get on. */
  aloud?: boolean;
}

/** A business's orders, newest first. Those that arrive meanwhile are announced. */
export function useIncomingOrders({ businessId, status, aloud = false }: Watched) {
  const userKey = useUserKey();
  const { data, dataUpdatedAt, isError, isFetching, refetch } = useQuery({
    queryKey: [...ORDERS, userKey, String(businessId), status ?? 'all'],
    queryFn: async ({ signal }) =>
      sortNewestFirst(await fetchIncomingOrders(businessId!, status, signal)),
    enabled: !!businessId,
    ...polling,
  });
  useOrderNews(`${businessId} ${status}`, data, dataUpdatedAt, aloud);
  // A poll that brings nothing new shall change nothing here, or the list is drawn each time.
  const loading = isFetching && !data;
  return { orders: data, failed: isError, loading, reload: () => void refetch() };
}

/** How many orders wait at each business. A count that fails keeps the last number. */
export function useWaitingCounts(businessIds: readonly Id[]) {
  const userKey = useUserKey();
  return useQueries({
    queries: businessIds.map((id) => ({
      queryKey: ['owner', 'orders-waiting', userKey, String(id)],
      queryFn: ({ signal }: { signal: AbortSignal }) => countWaitingOrders(id, signal),
      ...polling,
    })),
    combine: (counts) =>
      new Map(businessIds.map((id, i) => [String(id), counts[i]?.data ?? 0] as const)),
  });
}

/** Shows at once what the business has decided, if that is known here, and asks for the rest. */
export function useDecidedOrder() {
  const client = useQueryClient();
  return (id: Id, status?: string) => {
    if (status)
      client.setQueriesData<IncomingOrder[]>({ queryKey: ORDERS }, (orders) =>
        orders?.map((order) => (order.id === id ? { ...order, status } : order)),
      );
    return client.invalidateQueries({
      predicate: ({ queryKey: [area, name] }) =>
        area === 'owner' && ABOUT_ORDERS.includes(String(name)),
    });
  };
}

function useOrderNews(
  /** Whose orders, and which. Another list begins with no news. */
  list: string,
  orders: IncomingOrder[] | undefined,
  loadedAt: number,
  aloud: boolean,
) {
  const text = useText();
  const [alarm] = useState(createOrderAlarm);
  const watch = useRef<{ list: string; since: number; look: ReturnType<typeof createOrderWatch> }>(
    null,
  );

  function announce({ arrived, deliveries, someWait }: OrderNews) {
    if (arrived.length) {
      vibrate(500);
      if (aloud) alarm.ring();
      tellOfNewOrders(text, arrived);
    } else if (!someWait) alarm.quieten();
    if (aloud) for (const title of deliveries) showToast({ kind: 'info', title: text(title) });
  }

  const look = useEffectEvent(() => {
    if (watch.current?.list !== list) {
      watch.current = { list, since: Date.now(), look: createOrderWatch() };
      alarm.quieten();
    }
    // What is still held from an earlier look would make news of all that came since.
    if (orders && loadedAt >= watch.current.since) announce(watch.current.look(orders));
  });
  useEffect(() => look(), [list, loadedAt]);
  useEffect(() => () => alarm.end(), [alarm]);
}

const sortNewestFirst = (orders: IncomingOrder[]) =>
  orders.sort((one, other) => other.created_at.localeCompare(one.created_at));
