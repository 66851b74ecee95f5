import { useQueries, useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import {
  INCOMING_ORDERS_POLL_MS,
  incomingOrdersKey,
  incomingOrdersQuery,
} from '@/core/api/incomingOrders';
import { polled, usePolledQuery } from '@/core/api/usePolledQuery';
import { isAttentionOrder } from '@/core/records/orderFacts';
import { readOrderStage } from '@/core/records/readOrderStage';
import type { Id, ServerRecord } from '@/core/records/serverRecord';
import { useUserKey } from '@/core/session/userKey';
import { useText } from '@/i18n/LocaleProvider';
import { showToast } from '@/platform/toast';
import { vibrate } from '@/platform/vibration';

import { useMenuCurrency } from '../useMenuCurrency';
import { inMenuCurrency, readIncomingOrder, type IncomingOrder } from './incomingOrder';
import { createOrderAlarm } from './orderAlarm';
import { createOrderWatch, type OrderNews } from './orderWatch';
import { tellOfNewOrders } from './tellOfNewOrders';

interface Watched {
  businessId?: Id;
  /** Nothing for orders in any state. */
  status?: string;
  /** Rings, and tells how deliveries get on. */
  aloud?: boolean;
}

/** Orders are asked for also while another screen is in front, or they would be missed. */
const LISTENING = {
  interval: INCOMING_ORDERS_POLL_MS,
  staleTime: 0,
  overdueAfter: 2 * INCOMING_ORDERS_POLL_MS,
  behindScreens: true,
};

/** A business's orders, newest first. Those that arrive meanwhile are announced. */
export function useIncomingOrders({ businessId, status, aloud = false }: Watched) {
  const client = useQueryClient();
  const userKey = useUserKey();
  const currency = useMenuCurrency(businessId);
  const { data, dataUpdatedAt, errorUpdatedAt, isError, isFetching, refetch } = usePolledQuery({
    ...incomingOrdersQuery(userKey, { businessId, status }),
    ...LISTENING,
    // What is known of those in one state shows until the server has answered.
    initialData() {
      const { queryKey } = incomingOrdersQuery(userKey, { businessId });
      const all = client.getQueryData<ServerRecord[]>(queryKey);
      return all?.filter((order) => readOrderStage(order).status === status);
    },
    initialDataUpdatedAt: 0,
    select: (records) =>
      records
        .map((record) => inMenuCurrency(readIncomingOrder(record), currency))
        .sort((one, other) => other.created_at.localeCompare(one.created_at)),
  });
  const answeredAt = Math.max(dataUpdatedAt, errorUpdatedAt);
  useOrderNews(`${businessId} ${status}`, data, answeredAt, aloud);
  // A poll that brings nothing new shall change nothing here, or the list is drawn each time.
  const loading = isFetching && !data;
  return { orders: data, failed: isError, loading, reload: () => void refetch() };
}

/** How many orders wait at each business. A count that fails keeps the last number. */
export function useWaitingCounts(businessIds: readonly Id[]): ReadonlyMap<string, number> {
  const userKey = useUserKey();
  const counts = useQueries({
    queries: businessIds.map((businessId) =>
      polled({
        ...incomingOrdersQuery(userKey, { businessId }),
        ...LISTENING,
        select: countWaiting,
      }),
    ),
    combine: getCounts,
  });
  return new Map(businessIds.map((id, i) => [String(id), counts[i] ?? 0]));
}

const countWaiting = (records: ServerRecord[]) =>
  records.map(readOrderStage).filter(isAttentionOrder).length;

const getCounts = (results: { data?: number }[]) => results.map(({ data }) => data);

/** Shows at once what the business has decided, if that is known here, and asks for the rest. */
export function useDecidedOrder() {
  const client = useQueryClient();
  const userKey = useUserKey();
  const queryKey = incomingOrdersKey(userKey);
  return (id: Id, status?: string) => {
    if (status)
      client.setQueriesData<ServerRecord[]>({ queryKey }, (orders) =>
        orders?.map((order) => (order.id === id ? { ...order, status } : order)),
      );
    void client.invalidateQueries({ queryKey: ['owner', 'order', userKey] });
    return client.invalidateQueries({ queryKey });
  };
}

function useOrderNews(
  /** Whose orders, and which. Another list begins with no news. */
  list: string,
  orders: IncomingOrder[] | undefined,
  /** When the last question for them ended, in one way or another. */
  answeredAt: number,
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
    // What is still held from an earlier look would make news of all that came since. Only when the
    // first answer gets lost, it has to do: better one ring too many than an order that nobody hears.
    if (orders && answeredAt >= watch.current.since) announce(watch.current.look(orders));
  });
  useEffect(() => look(), [list, answeredAt]);
  useEffect(() => () => alarm.end(), [alarm]);
}
