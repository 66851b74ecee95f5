import { getJson } from '@/core/api/getJson';
import { expectList, listPlaces, readEach } from '@/core/api/values';
import { toInstant } from '@/core/records/instant';
import type { MenuOrder } from '@/core/records/order';
import { isAttentionOrder } from '@/core/records/orderFacts';
import type { Id } from '@/core/records/serverRecord';
import { readOrder } from '@/orders/readOrder';

import type { OwnBusiness } from '../../ownBusiness';

/** The orders of all of an owner's businesses. */
export interface OwnOrders {
  /** Newest first. */
  orders: MenuOrder[];
  /** For each business, by its id, how many orders wait for the owner. */
  waiting: ReadonlyMap<string, number>;
}

/**
 * Asks for the orders of each business at the same time. One that doesn't answer counts as one
 * without orders; it is a failure only when none answers.
 */
export async function fetchMenuOrdersForBusinesses(
  businessIds: readonly Id[],
  signal?: AbortSignal,
): Promise<OwnOrders> {
  const replies = await Promise.allSettled(businessIds.map((id) => fetchOrders(id, signal)));
  const [first] = replies;
  if (first?.status === 'rejected' && replies.every(({ status }) => status === 'rejected')) {
    throw first.reason;
  }
  const lists = replies.map((reply) => (reply.status === 'fulfilled' ? reply.value : []));
  return {
    orders: newestFirst(lists.flat()),
    waiting: new Map(
      lists.map((orders, i) => [String(businessIds[i]), orders.filter(isAttentionOrder).length]),
    ),
  };
}

/** A business with orders that wait for its owner. */
export interface PendingOrderEntry {
  business: OwnBusiness;
  count: number;
}

export const getPendingOrderBusinesses = (
  businesses: readonly OwnBusiness[],
  waiting: OwnOrders['waiting'],
): PendingOrderEntry[] =>
  businesses
    .map((business) => ({ business, count: waiting.get(String(business.id)) ?? 0 }))
    .filter(({ count }) => count > 0);

async function fetchOrders(businessId: Id, signal?: AbortSignal): Promise<MenuOrder[]> {
  const reply = await getJson(
    '/panel/business/menu/orders',
    { business_id: businessId },
    { signal },
  );
  return readEach(expectList(reply, listPlaces(['items'])), readOrder).map((order) => ({
    ...order,
    business_id: order.business_id ?? businessId,
  }));
}

/** Orders of the same moment stay in the order of their businesses; those without a time go last. */
const newestFirst = (orders: MenuOrder[]) =>
  orders
    .map((order) => ({ order, time: toInstant(order.created_at) ?? 0 }))
    .sort((one, other) => other.time - one.time)
    .map(({ order }) => order);
