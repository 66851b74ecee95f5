import type { QueryClient, QueryFunctionContext } from '@tanstack/react-query';

import { readOrderStage } from '@/core/records/readOrderStage';
import type { ServerRecord } from '@/core/records/serverRecord';

import { fetchMenuOrder, fetchMenuOrders, fetchMultiBusinessOrderGroups } from './orderApi';
import { areOver, idOf, loadOrders, wantWholeLists } from './orderLists';
import { extractApiList, isRecord, readId } from './values';

// One answer each for all who show something of the signed-in user's orders. Each reads of it what it
// needs. Once all are over, they stay as they are until somebody looks.

const ORDERS = 'my-orders';
const GROUPS = 'my-order-groups';

/** For so long, the orders wait for groups that are on their way as well. */
const PATIENCE_MS = 1000;

/** All of them, also those that belong to a group. */
export const myOrdersQuery = (userKey: string | null) => ({
  queryKey: [ORDERS, userKey],
  queryFn: (context: QueryFunctionContext) =>
    loadOrders(context, {
      async loadAll() {
        const orders = listRecords(await fetchMenuOrders(), ['orders']);
        // So that parts of a group don't stand beside it for a moment, but not at any price.
        await Promise.race([groupsOnTheirWay(context.client, userKey), wait(PATIENCE_MS)]);
        return orders;
      },
      async loadOpen(open, all) {
        // Without any, somebody has come to see whether there is a new one. Many are had more cheaply
        // with the rest.
        if (!open.length || open.length > all.length / 2) return undefined;
        return Promise.all(open.map((order) => fetchMenuOrder(idOf(order))));
      },
    }),
  restsAfter: areOver,
});

/** The user's orders that span several businesses. */
export const myOrderGroupsQuery = (userKey: string | null) => ({
  queryKey: [GROUPS, userKey],
  queryFn: async () => listRecords(await fetchMultiBusinessOrderGroups({ per_page: 50 })),
  restsAfter: areOver,
});

/** For whoever has just ordered, or wants to see everything. */
export function loadOrdersAnew(client: QueryClient) {
  wantWholeLists();
  return Promise.all(
    [ORDERS, GROUPS].map((name) => client.invalidateQueries({ queryKey: [name] })),
  );
}

const listRecords = (reply: unknown, names?: string[]) =>
  extractApiList(reply, names).filter(isRecord).filter(isNamed);

/** Without a number or a code, nobody could tell an order from others. */
const isNamed = (order: ServerRecord) => !!readId(readOrderStage(order).id, order.public_code);

async function groupsOnTheirWay(client: QueryClient, userKey: string | null) {
  const query = myOrderGroupsQuery(userKey);
  if (client.isFetching(query)) await client.fetchQuery(query).catch(() => undefined);
}

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
