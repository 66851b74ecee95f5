import { useIsFocused } from '@react-navigation/native';
import { queryOptions, useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import { useZezPoints } from '@/account/points/ZezPointsProvider';
import { fetchMenuOrders, fetchMultiBusinessOrderGroups } from '@/core/api/orderApi';
import { isRecord } from '@/core/api/records';
import { usePolledQuery } from '@/core/api/usePolledQuery';
import { activeOrderCountKey, countActiveOrders } from '@/core/chrome/activeOrders';
import type { MenuOrder, OrderGroup, OrderStage } from '@/core/records/order';
import { perRecord } from '@/core/records/perRecord';
import { readOrderStage } from '@/core/records/readOrderStage';
import type { ServerRecord } from '@/core/records/serverRecord';
import { useUserKey } from '@/core/session/userKey';

import { requestFeedbackCheck } from './feedbackCheck';
import { isOrderDelivered } from './orderStatus';
import { readOrder } from './readOrder';
import { readOrderGroup } from './readOrderGroup';

const POLL_MS = 5000;
/** For so long, the orders wait for the groups that some of them belong to. */
const PATIENCE_MS = 1000;
const NO_GROUPS: ServerRecord[] = [];

export interface MyOrders {
  /** All of them, also those that belong to a group. */
  orders: MenuOrder[];
  groups: OrderGroup[];
}

/** From poll to poll, an order that is as it was stays the same record: only others are drawn. */
const readOrders = perRecord((orders: ServerRecord[]) => orders.map(readOnce));
const readGroups = perRecord((groups: ServerRecord[]) => groups.map(readGroupOnce));
const readOnce = perRecord(readOrder);
const readGroupOnce = perRecord(readOrderGroup);

/** The signed-in user's orders, as the last answer told them: a failure changes nothing. */
export function useMyOrders() {
  const userKey = useUserKey();
  const focused = useIsFocused();
  const { refreshZezPoints } = useZezPoints();
  const [deliveries] = useState(watchDeliveries);
  const [refreshing, setRefreshing] = useState(false);

  useEffect(() => {
    if (!focused) return;
    requestFeedbackCheck('my-orders-focus', true);
    deliveries.expectLoad();
  }, [focused, deliveries]);

  const groupsQuery = orderGroupsQuery(userKey);
  const { data: groups = NO_GROUPS } = useQuery({ ...groupsQuery, enabled: false });
  const {
    data: orders,
    isError,
    refetch,
  } = usePolledQuery({
    queryKey: ['my-orders', userKey],
    async queryFn({ client }) {
      const loadedGroups = client.fetchQuery(groupsQuery).catch(() => undefined);
      const loaded = listRecords(await fetchMenuOrders());
      if (!loaded) throw new Error('No list of orders');
      // So that parts of a group don't stand beside it for a moment, but not at any price.
      await Promise.race([loadedGroups, wait(PATIENCE_MS)]);

      const stages = loaded.map(readOrderStage);
      const known = client.getQueryData(groupsQuery.queryKey)?.map(readOrderStage);
      const count = countActiveOrders(stages, known?.length ? known : null);
      client.setQueryData(activeOrderCountKey(userKey), count);
      if (deliveries.look(stages)) void refreshZezPoints({ silent: true });
      return loaded;
    },
    interval: POLL_MS,
    staleTime: 0,
  });

  async function refresh() {
    setRefreshing(true);
    deliveries.expectLoad();
    await refetch({ cancelRefetch: false });
    setRefreshing(false);
  }

  const data: MyOrders | undefined = orders && {
    orders: readOrders(orders),
    groups: readGroups(groups),
  };
  return { data, failed: isError, refreshing, refresh };
}

/** One question at a time, however long the answer takes. */
const orderGroupsQuery = (userKey: string | null) =>
  queryOptions({
    queryKey: ['my-order-groups', userKey],
    async queryFn() {
      const groups = listRecords((await fetchMultiBusinessOrderGroups({ per_page: 50 })).data);
      if (!groups) throw new Error('No list of order groups');
      return groups;
    },
    staleTime: 0,
  });

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

const listRecords = (list: unknown) => (Array.isArray(list) ? list.filter(isRecord) : null);

/** Follows which orders are delivered, for as long as the screen is there. */
function watchDeliveries() {
  const known = new Set<unknown>();
  let awaited = true;
  return {
    /** The next load is no poll: the user waits for it. */
    expectLoad() {
      awaited = true;
    },
    /** Has delivered orders rated, and gives whether there are new ones, which earn points. */
    look(orders: OrderStage[]) {
      const delivered = orders.filter(isOrderDelivered);
      if (delivered.length) {
        requestFeedbackCheck(awaited ? 'my-orders-loaded' : 'my-orders-loaded-silent', awaited);
      }
      awaited = false;
      const before = known.size;
      for (const { id } of delivered) known.add(id);
      return known.size > before;
    },
  };
}
