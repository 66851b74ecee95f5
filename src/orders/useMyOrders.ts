import { useIsFocused } from '@react-navigation/native';
import type { QueryFunctionContext } from '@tanstack/react-query';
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

export interface MyOrders {
  /** All of them, also those that belong to a group. */
  orders: MenuOrder[];
  groups: OrderGroup[];
}

/** What the server sent. From poll to poll, an order that is as it was stays the same record. */
type Answer = Record<keyof MyOrders, ServerRecord[]>;

/** So only those that have changed are read anew, and drawn. */
const readAnswer = perRecord(({ orders, groups }: Answer): MyOrders => ({
  orders: orders.map(readOnce),
  groups: groups.map(readGroupOnce),
}));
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

  const { data, isError, refetch } = usePolledQuery({
    queryKey: ['my-orders', userKey],
    async queryFn(context) {
      const answer = await loadOrders(context);
      const orders = answer.orders.map(readOrderStage);
      const groups = answer.groups.map(readOrderStage);
      const count = countActiveOrders(orders, groups.length ? groups : null);
      context.client.setQueryData(activeOrderCountKey(userKey), count);
      if (deliveries.look(orders)) void refreshZezPoints({ silent: true });
      return answer;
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

  return { data: data && readAnswer(data), failed: isError, refreshing, refresh };
}

/** Both lists at once, so that a part of a group never stands beside the group for a moment. */
async function loadOrders({ client, queryKey }: QueryFunctionContext): Promise<Answer> {
  const [orders, groups] = await Promise.all([
    fetchMenuOrders(),
    fetchMultiBusinessOrderGroups({ per_page: 50 }).catch(() => null),
  ]);
  return {
    orders: listRecords(orders) ?? [],
    groups: listRecords(groups?.data) ?? client.getQueryData<Answer>(queryKey)?.groups ?? [],
  };
}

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
