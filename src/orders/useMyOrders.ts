import { useIsFocused } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import { useZezPoints } from '@/account/points/ZezPointsProvider';
import { loadOrdersAnew, myOrderGroupsQuery, myOrdersQuery } from '@/core/api/myOrders';
import { usePolledQuery } from '@/core/api/usePolledQuery';
import type { MenuOrder, OrderGroup, OrderStage } from '@/core/records/order';
import { isOrderDelivered } from '@/core/records/orderFacts';
import { perRecord } from '@/core/records/perRecord';
import { readOrderStage } from '@/core/records/readOrderStage';
import type { ServerRecord } from '@/core/records/serverRecord';
import { useUserKey } from '@/core/session/userKey';

import { requestFeedbackCheck } from './feedbackCheck';
import { readOrder } from './readOrder';
import { readOrderGroup } from './readOrderGroup';

const POLL_MS = 5000;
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
  const client = useQueryClient();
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

  const polled = { interval: POLL_MS, staleTime: 0 };
  const { data: groups = NO_GROUPS } = usePolledQuery({
    ...myOrderGroupsQuery(userKey),
    ...polled,
  });
  const query = myOrdersQuery(userKey);
  const { data: orders, isError } = usePolledQuery({
    ...query,
    async queryFn(context) {
      const loaded = await query.queryFn(context);
      if (deliveries.look(loaded.map(readOrderStage))) void refreshZezPoints({ silent: true });
      return loaded;
    },
    ...polled,
  });

  async function refresh() {
    setRefreshing(true);
    deliveries.expectLoad();
    await loadOrdersAnew(client);
    setRefreshing(false);
  }

  const data: MyOrders | undefined = orders && {
    orders: readOrders(orders),
    groups: readGroups(groups),
  };
  return { data, failed: isError, refreshing, refresh };
}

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
      const before = known.size;
      for (const { id } of delivered) known.add(id);
      const isNews = known.size > before;
      if (delivered.length) {
        const reason = awaited ? 'my-orders-loaded' : 'my-orders-loaded-silent';
        // There may be no further poll that asks again.
        requestFeedbackCheck(reason, awaited || isNews);
      }
      awaited = false;
      return isNews;
    },
  };
}
