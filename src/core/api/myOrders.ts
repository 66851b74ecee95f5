import type { QueryClient, QueryFunctionContext } from '@tanstack/react-query';

import { isActiveMenuOrder } from '@/core/records/orderFacts';
import { readOrderStage } from '@/core/records/readOrderStage';
import type { ServerRecord } from '@/core/records/serverRecord';

import { fetchMenuOrders, fetchMultiBusinessOrderGroups } from './orderApi';
import { extractApiList, isRecord, readId, valueAt } from './values';

// One answer each for all who show something of the signed-in user's orders. Each reads of it what it
// needs. Once all are over, they stay as they are until somebody looks.

/** An order from one business, or from several at once. */
export type OrderKind = 'single' | 'group';

const LISTS = {
  single: { name: 'my-orders', fetchAll: fetchMenuOrders },
  group: {
    name: 'my-order-groups',
    fetchAll: () => fetchMultiBusinessOrderGroups({ per_page: 50 }),
  },
};

/** For so long, the orders wait for groups that are on their way as well. */
const PATIENCE_MS = 1000;

/** All of them, also those that belong to a group. */
export const myOrdersQuery = (userKey: string | null) => ({
  queryKey: [LISTS.single.name, userKey],
  async queryFn({ client }: QueryFunctionContext) {
    const orders = await load('single', userKey);
    // So that parts of a group don't stand beside it for a moment, but not at any price.
    await Promise.race([groupsOnTheirWay(client, userKey), wait(PATIENCE_MS)]);
    return orders;
  },
  restsAfter: (orders: ServerRecord[]) => areOver(orders) && !missing.has('single'),
});

/** The user's orders that span several businesses. */
export const myOrderGroupsQuery = (userKey: string | null) => ({
  queryKey: [LISTS.group.name, userKey],
  queryFn: () => load('group', userKey),
  restsAfter: (groups: ServerRecord[]) => areOver(groups) && !missing.has('group'),
});

/** For whoever has just ordered, or wants to see everything. */
export const loadOrdersAnew = (client: QueryClient) =>
  Promise.all(
    Object.values(LISTS).map(({ name }) => client.invalidateQueries({ queryKey: [name] })),
  );

/** The orders as the server has them now; null when its answer has no list. */
export async function listMyOrders(kind: OrderKind) {
  const reply = await LISTS[kind].fetchAll();
  const list = extractApiList(reply, ['orders']);
  if (!list.length && ![reply, valueAt(reply, 'data')].some(Array.isArray)) return null;
  return list.filter(isRecord).filter((order) => !!nameOfOrder(order));
}

/** What tells an order from others: its number or its code. */
export const nameOfOrder = (order: ServerRecord) =>
  String(readId(order.public_code, readOrderStage(order).id) ?? '');

type Search = (kind: OrderKind, orders: ServerRecord[], userKey: string) => Promise<boolean>;

let search: Search = async () => false;
const missing = new Set<OrderKind>();

/**
 * The cart looks here for an order whose answer got lost, whenever a list has come, and tells whether
 * one is still missing: as long as it may come, nobody rests.
 */
export const searchLoadedOrders = (by: Search) => void (search = by);

async function load(kind: OrderKind, userKey: string | null) {
  const orders = (await listMyOrders(kind)) ?? [];
  if (await search(kind, orders, userKey ?? '')) missing.add(kind);
  else missing.delete(kind);
  return orders;
}

const areOver = (orders: ServerRecord[]) => !orders.map(readOrderStage).some(isActiveMenuOrder);

async function groupsOnTheirWay(client: QueryClient, userKey: string | null) {
  const query = myOrderGroupsQuery(userKey);
  if (client.isFetching(query)) await client.fetchQuery(query).catch(() => undefined);
}

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));
