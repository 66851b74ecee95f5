import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

import {
  INCOMING_ORDERS_POLL_MS,
  incomingOrdersKey,
  incomingOrdersQuery,
} from '@/core/api/incomingOrders';
import { wantWholeLists } from '@/core/api/orderLists';
import { usePolledQuery } from '@/core/api/usePolledQuery';
import { isAttentionOrder } from '@/core/records/orderFacts';
import type { Id, ServerRecord } from '@/core/records/serverRecord';
import { useUserKey } from '@/core/session/userKey';
import { useText } from '@/i18n/LocaleProvider';
import { showToast } from '@/platform/toast';
import { vibrate } from '@/platform/vibration';

import { readIncomingOrder, type IncomingOrder } from './incomingOrder';
import { createOrderAlarm } from './orderAlarm';
import { createOrderWatch, type OrderNews } from './orderWatch';
import { tellOfNewOrders } from './tellOfNewOrders';

/** What else is asked for about orders, here and on the dashboard. */
const ABOUT_ORDERS = ['order', 'orders-of-all'];

interface Watched {
  businessId?: Id;
  /** Nothing for orders in any state. */
  status?: string;
  /** Rings, and tells how deliveries get on. */
  aloud?: boolean;
}

/** A business's orders, newest first. Those that arrive meanwhile are announced. */
export function useIncomingOrders({ businessId, status, aloud = false }: Watched) {
  const { data, dataUpdatedAt, isError, isFetching, refetch } = useOrdersOfAll((records) =>
    ordersOf(businessId, records)
      .filter((order) => !status || order.status === status)
      .sort((one, other) => other.created_at.localeCompare(one.created_at)),
  );
  useOrderNews(`${businessId} ${status}`, data, dataUpdatedAt, aloud);
  // A poll that brings nothing new shall change nothing here, or the list is drawn each time.
  const loading = isFetching && !data;
  function reload() {
    wantWholeLists();
    void refetch();
  }
  return { orders: data, failed: isError, loading, reload };
}

/** How many orders wait at each business. A count that fails keeps the last number. */
export function useWaitingCounts(businessIds: readonly Id[]): ReadonlyMap<string, number> {
  const { data = {} } = useOrdersOfAll((records) =>
    Object.fromEntries(
      businessIds.map((id) => [id, ordersOf(id, records).filter(isAttentionOrder).length]),
    ),
  );
  return new Map(Object.entries(data));
}

/** Orders are asked for also while another screen is in front, or they would be missed. */
const useOrdersOfAll = <Shown>(select: (records: ServerRecord[]) => Shown) =>
  usePolledQuery({
    ...incomingOrdersQuery(useUserKey()),
    select,
    interval: INCOMING_ORDERS_POLL_MS,
    staleTime: 0,
    behindScreens: true,
  });

/** One that names no business belongs to the only one there is. */
const ordersOf = (businessId: Id | undefined, records: ServerRecord[]) =>
  records
    .map(readIncomingOrder)
    .filter(({ business_id = businessId }) => Number(business_id) === Number(businessId));

/** Shows at once what the business has decided, if that is known here, and asks for the rest. */
export function useDecidedOrder() {
  const client = useQueryClient();
  const queryKey = incomingOrdersKey(useUserKey());
  return (id: Id, status?: string) => {
    if (status)
      client.setQueryData<ServerRecord[]>(queryKey, (orders) =>
        orders?.map((order) => (order.id === id ? { ...order, status } : order)),
      );
    void client.invalidateQueries({
      predicate: ({ queryKey: [area, name] }) =>
        area === 'owner' && ABOUT_ORDERS.includes(String(name)),
    });
    return client.refetchQueries({ queryKey });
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
