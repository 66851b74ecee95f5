import type { QueryClient, QueryFunctionContext } from '@tanstack/react-query';

import { readOrderStage } from '@/core/records/readOrderStage';
import type { ServerRecord } from '@/core/records/serverRecord';

import { fetchMenuOrders, fetchMultiBusinessOrderGroups } from './orderApi';
import { expectList, isRecord, listPlaces, readId } from './records';

// One answer each for all who show something of the signed-in user's orders. Each reads of it what it
// needs.

const ORDERS = 'my-orders';
const GROUPS = 'my-order-groups';

/** For so long, the orders wait for groups that are on their way as well. */
const PATIENCE_MS = 1000;

/** All of them, also those that belong to a group. */
export const myOrdersQuery = (userKey: string | null) => ({
  queryKey: [ORDERS, userKey],
  async queryFn({ client }: QueryFunctionContext) {
    const orders = listRecords(await fetchMenuOrders(), ['orders']);
    // So that parts of a group don't stand beside it for a moment, but not at any price.
    await Promise.race([groupsOnTheirWay(client, userKey), wait(PATIENCE_MS)]);
    return orders;
  },
});

/** The user's orders that span several businesses. */
export const myOrderGroupsQuery = (userKey: string | null) => ({
  queryKey: [GROUPS, userKey],
  queryFn: async () => listRecords(await fetchMultiBusinessOrderGroups({ per_page: 50 })),
});

/** The user has just ordered, and looks for it. */
export function loadOrdersAnew(client: QueryClient) {
  for (const name of [ORDERS, GROUPS]) void client.invalidateQueries({ queryKey: [name] });
}

const listRecords = (reply: unknown, names?: string[]) =>
  expectList(reply, listPlaces(names)).filter(isRecord).filter(isNamed);

/** Without a number or a code, nobody could tell an order from others. */
const isNamed = (order: ServerRecord) => !!readId(readOrderStage(order).id, order.public_code);

async function groupsOnTheirWay(client: QueryClient, userKey: string | null) {
  const query = myOrderGroupsQuery(userKey);
  if (client.isFetching(query)) await client.fetchQuery(query).catch(() => undefined);
}

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
