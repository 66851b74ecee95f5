import { useIsFocused } from '@react-navigation/native';
import type { QueryFunctionContext } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import { useZezPoints } from '@/account/points/ZezPointsProvider';
import { fetchMenuOrders, fetchMultiBusinessOrderGroups } from '@/core/api/orderApi';
import { readEach } from '@/core/api/records';
import { usePolledQuery } from '@/core/api/usePolledQuery';
import { activeOrderCountKey, countActiveOrders } from '@/core/chrome/activeOrders';
import type { MenuOrder, OrderGroup } from '@/core/records/order';
import { perRecord } from '@/core/records/perRecord';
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
      const loaded = await loadOrders(context);
      const count = countActiveOrders(loaded.orders, loaded.groups.length ? loaded.groups : null);
      context.client.setQueryData(activeOrderCountKey(userKey), count);
      if (deliveries.look(loaded.orders)) void refreshZezPoints({ silent: true });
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

  return { data, failed: isError, refreshing, refresh };
}

/** Both lists at once, so that a part of a group never stands beside the group for a moment. */
async function loadOrders({ client, queryKey }: QueryFunctionContext): Promise<MyOrders> {
  const [orders, groups] = await Promise.all([
    fetchMenuOrders(),
    fetchMultiBusinessOrderGroups({ per_page: 50 }).catch(() => null),
  ]);
  return {
    orders: Array.isArray(orders) ? readOrders(orders) : [],
    groups: Array.isArray(groups?.data)
      ? readGroups(groups.data)
      : (client.getQueryData<MyOrders>(queryKey)?.groups ?? []),
  };
}

// An unchanged answer is the same list, and is read once.
const readOrders = perRecord((list: object) => readEach(list, readOrder));
const readGroups = perRecord((list: object) => readEach(list, readOrderGroup));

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
    look(orders: MenuOrder[]) {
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
