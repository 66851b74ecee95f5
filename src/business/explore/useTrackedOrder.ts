/*
 * Polls the customer's orders, keeps the active ones and settles which of them the map follows.
 * The choice is kept as an id and checked again when the route's params change or a load succeeds.
 * The order found by it then decides whether the driver's location is fetched.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import { loadOrdersAnew, myOrdersQuery } from '@/core/api/myOrders';
import { usePolledQuery } from '@/core/api/usePolledQuery';
import type { TabParams } from '@/core/navigation/routes';
import { toInstant } from '@/core/records/instant';
import type { MenuOrder } from '@/core/records/order';
import { isActiveMenuOrder } from '@/core/records/orderFacts';
import { perRecord } from '@/core/records/perRecord';
import type { ServerRecord } from '@/core/records/serverRecord';
import { useUserKey } from '@/core/session/userKey';
import { useOneAtATime } from '@/kit/useOneAtATime';
import { driverPath, useDriverLocation } from '@/orders/driverLocation';
import { readOrder } from '@/orders/readOrder';

import { shouldFetchDriverLocation } from './orderStages';

const POLL_MS = 5000;
/**
 * One shared array, so that "no orders" keeps its identity from render to render.
 */
const NO_ORDERS: MenuOrder[] = [];

/**
 * The customer's orders that are under way, and the one of them that the map follows: the one that
 * the route names or the customer has chosen, else the newest.
 */
export function useTrackedOrder(params: TabParams['ExploreTab']) {
  const userKey = useUserKey();
  const { data, dataUpdatedAt, isError, refetch } = usePolledQuery({
    ...myOrdersQuery(userKey),
    select: listActiveOrders,
    interval: POLL_MS,
    staleTime: 0,
    enabled: !!userKey,
  });
  const orders = (userKey && data) || NO_ORDERS;

  const named = params?.selectedOrderId ?? params?.orderId ?? params?.order_id;
  // A message can know of an order before the list does.
  const client = useQueryClient();
  // Loads the list again when the route names an order, without waiting for the next poll.
  useEffect(() => {
    if (named !== undefined) void loadOrdersAnew(client);
  }, [client, named]);

  const [followed, follow] = useState<string>();
  // The params and the load for which the choice was last checked. A failed poll leaves
  // dataUpdatedAt as it was, and so the choice too.
  const [seen, setSeen] = useState<{ params?: typeof params; loadedAt: number }>({ loadedAt: 0 });
  // State is set while rendering, so the old choice is never drawn with the new list. Storing both
  // values first makes the condition false on the next pass, which ends the loop.
  if (seen.params !== params || seen.loadedAt !== dataUpdatedAt) {
    setSeen({ params, loadedAt: dataUpdatedAt });
    // New params win even if the list lacks their order. A later load drops an id it doesn't hold:
    // with 57 followed, [59, 58] leads to 59. A newer order alone doesn't displace the followed
    // one.
    if (seen.params !== params && named !== undefined) {
      follow(String(named));
    } else if (!orders.some((order) => isCalled(order, followed))) {
      follow(orders[0] && String(orders[0].id));
    }
  }
  // Shows the newest while the chosen one isn't in the list yet.
  const order = orders.find((one) => isCalled(one, followed)) ?? orders[0];

  const isOnTheWay = !!order && shouldFetchDriverLocation(order);
  const { location: driver } = useDriverLocation(driverPath(order?.id), isOnTheWay);
  // Without cancelRefetch: false, a refresh would abort a poll under way and start over.
  const refreshing = useOneAtATime(() => refetch({ cancelRefetch: false }));
  return {
    orders,
    order,
    driver,
    failed: isError,
    /** The customer wants to know now; the steady looks show nothing. */
    loading: refreshing.busy,
    follow: (chosen: MenuOrder) => follow(String(chosen.id)),
    refresh: () => void refreshing.run(),
  };
}

const isCalled = ({ id }: MenuOrder, name?: string) => String(id) === name;

/** Those under way, the newest first. */
export const listActiveOrders = perRecord((orders: ServerRecord[]) =>
  orders
    .map(readOrder)
    .filter(isActiveMenuOrder)
    .map((order) => ({ order, placedAt: placedAt(order) }))
    .sort((one, other) => other.placedAt - one.placedAt)
    .map(({ order }) => order),
);

/**
 * Without a usable date the id decides, so 58 comes before 57; an id that is no number counts as
 * 0.
 */
const placedAt = ({ id, created_at, updated_at }: MenuOrder) =>
  toInstant(created_at || updated_at) ?? (Number(id) || 0);
