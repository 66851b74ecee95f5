import type { QueryFunctionContext } from '@tanstack/react-query';

import type { Id, ServerRecord } from '@/core/records/serverRecord';

import { getJson } from './getJson';
import { idPath } from './idPath';
import { idOf, loadOrders } from './orderLists';
import { expectOrders, firstText, isRecord, readRecord } from './values';

/** How often an owner's orders are asked for, by all who show something of them together. */
export const INCOMING_ORDERS_POLL_MS = 5000;

/** The states in which orders arrive. */
const NEW = ['pending', 'admin_confirmed'];

export const incomingOrdersKey = (userKey: string | null) => ['owner', 'orders', userKey];

/**
 * The orders of all businesses of the signed-in owner: one answer for the list, the counts and the
 * badges. Each reads of it what it needs.
 */
export const incomingOrdersQuery = (userKey: string | null) => ({
  queryKey: incomingOrdersKey(userKey),
  queryFn: (context: QueryFunctionContext) =>
    loadOrders(context, {
      loadAll: () => listOrders(context.signal),
      async loadOpen(open) {
        const current = await listOpen(open, context.signal);
        // What is in none of these states any more has ended, or has gone on to another one.
        const found = new Set(current.map(idOf));
        const moved = open.filter((order) => !found.has(idOf(order)));
        const orders = moved.map((order) => fetchIncomingOrderRecord(idOf(order), context.signal));
        return [...current, ...(await Promise.all(orders))];
      },
    }),
});

/** On a bad line, a list that doesn't come leaves its orders as they were. One has to come. */
async function listOpen(open: ServerRecord[], signal: AbortSignal) {
  const states = [...new Set([...NEW, ...open.map(stateOf)])];
  const replies = await Promise.allSettled(states.map((state) => listOrders(signal, state)));
  const failures = replies.filter((reply) => reply.status === 'rejected');
  if (failures.length === states.length) throw failures[0]!.reason;
  return replies.flatMap((reply, i) =>
    reply.status === 'fulfilled'
      ? reply.value
      : open.filter((order) => stateOf(order) === states[i]),
  );
}

const stateOf = ({ status }: ServerRecord) => firstText(status);

export const fetchIncomingOrderRecord = async (id: Id, signal?: AbortSignal) =>
  readRecord(await getJson(idPath`/panel/business/menu/orders/${id}`, undefined, { signal }));

const listOrders = async (signal: AbortSignal, status?: string): Promise<ServerRecord[]> =>
  expectOrders(await getJson('/panel/business/menu/orders', { status }, { signal }))
    .filter(isRecord)
    .filter(idOf);
