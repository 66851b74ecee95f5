import { toInstant } from '@/core/records/instant';
import { isAttentionOrder } from '@/core/records/orderFacts';
import type { Id, ServerRecord } from '@/core/records/serverRecord';

import { readIncomingOrder, type IncomingOrder } from '../../orders/incomingOrder';
import type { OwnBusiness } from '../../ownBusiness';

/** The orders of all of an owner's businesses. */
export interface OwnOrders {
  /** Newest first. */
  orders: IncomingOrder[];
  /** For each business, by its id, how many orders wait for the owner. */
  waiting: ReadonlyMap<string, number>;
}

/** Joins what each business has answered. One without an answer counts as one without orders. */
export function joinOrders(
  businessIds: readonly Id[],
  answers: readonly (ServerRecord[] | undefined)[],
): OwnOrders {
  const lists = businessIds.map((businessId, i) =>
    (answers[i] ?? []).map(readIncomingOrder).map((order) => ({
      ...order,
      business_id: order.business_id ?? businessId,
    })),
  );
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

/** Orders of the same moment stay in the order of their businesses; those without a time go last. */
const newestFirst = (orders: IncomingOrder[]) =>
  orders
    .map((order) => ({ order, time: toInstant(order.created_at) ?? 0 }))
    .sort((one, other) => other.time - one.time)
    .map(({ order }) => order);
