import { hashKey, type QueryFunctionContext } from '@tanstack/react-query';

import { isActiveMenuOrder } from '@/core/records/orderFacts';
import { readOrderStage } from '@/core/records/readOrderStage';
import type { ServerRecord } from '@/core/records/serverRecord';

import { BackendError } from './BackendError';

interface Source {
  loadAll: () => Promise<ServerRecord[]>;
  /**
   * Gives the orders that were under way as they are now, and those that have come since. Nothing
   * when that takes the whole list.
   */
  loadOpen: (open: ServerRecord[], all: ServerRecord[]) => Promise<ServerRecord[] | undefined>;
}

/** So old, a list is loaded whole again: somebody may have changed the past after all. */
const WHOLE_MS = 2 * 60000;

/** When a query's list was last loaded whole. */
const wholeSince = new Map<string, number>();

/** Somebody wants to see everything: the next load of each list is a whole one. */
export const wantWholeLists = () => wholeSince.clear();

/**
 * Loads the orders of a query that is polled. Most are over and stay as they are, so in between only
 * the others are asked for.
 */
export async function loadOrders(
  { client, queryKey }: QueryFunctionContext,
  { loadAll, loadOpen }: Source,
) {
  const name = hashKey(queryKey);
  const known = client.getQueryData<ServerRecord[]>(queryKey);
  const isOld = Date.now() - (wholeSince.get(name) ?? 0) >= WHOLE_MS;
  if (known && !isOld) {
    const open = known.filter(isUnderWay);
    const current = await loadOpen(open, known).catch(unlessRefused);
    const orders = current && bringUpToDate(known, open, current);
    if (orders) return orders;
  }
  const orders = await loadAll();
  wholeSince.set(name, Date.now());
  return orders;
}

export const idOf = (order: ServerRecord) => String(readOrderStage(order).id ?? '');

const isUnderWay = (order: ServerRecord) => isActiveMenuOrder(readOrderStage(order));

/** Whether there is nothing left to follow. */
export const areOver = (orders: ServerRecord[]) => !orders.some(isUnderWay);

/** An order that is gone, or isn't told of alone, takes the whole list. */
function unlessRefused(error: unknown): undefined {
  if (!(error instanceof BackendError) || error.refusal === undefined) throw error;
}

/** Nothing where an order that was under way is missing, or tells less of itself than in the list. */
function bringUpToDate(all: ServerRecord[], open: ServerRecord[], current: ServerRecord[]) {
  const news = new Map(current.map((order) => [idOf(order), order]));
  const isTold = (order: ServerRecord) => {
    const now = news.get(idOf(order));
    return now && Object.keys(order).every((field) => field in now);
  };
  if (!open.every(isTold)) return undefined;
  const updated = all.map((order) => news.get(idOf(order)) ?? order);
  for (const order of all) news.delete(idOf(order));
  return [...news.values(), ...updated];
}
