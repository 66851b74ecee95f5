import type { Id, ServerRecord } from '@/core/records/serverRecord';

import type { IfLost } from './changes';
import { getJson } from './getJson';
import { apiPath } from './http';
import type { Sender } from './sender';
import { firstText, isRecord, valueAt } from './values';

/** The user's single menu orders, as the server lists them. */
export const fetchMenuOrders = () =>
  // The changing parameter keeps caches on the way from answering.
  getJson('/user/menu-orders', { _ts: Date.now() });

/** How far one of them is: alone, the server tells no more of an order. */
export async function fetchMenuOrderStatus(id: Id, signal?: AbortSignal) {
  const order = await getJson(apiPath`/user/menu-orders/${id}`, undefined, { signal });
  return firstText(valueAt(order, 'status'));
}

/** The user's orders that span several businesses. */
export async function fetchMultiBusinessOrderGroups(params: ServerRecord) {
  const reply = await getJson('/menu/order-groups', params);
  return isRecord(reply) ? reply : { data: [], meta: {} };
}

/** One of them with all its parts, by the code that customers see. */
export async function fetchMultiBusinessOrderGroup(publicCode: string) {
  return valueAt(await getJson(apiPath`/menu/order-groups/${publicCode}`), 'order_group');
}

/** The orders that wait for the user's rating. */
export async function fetchPendingOrderFeedback({ limit = 1 } = {}) {
  return extractPendingFeedbackOrders(
    await getJson('/user/menu-orders/pending-feedback', { limit }),
  );
}

export interface OrderFeedbackSubmission {
  /** 1 to 5. */
  rating: number;
  reasons: string[];
  comment: string | null;
}

export const submitOrderFeedback = (
  by: Sender,
  orderId: string | number,
  feedback: OrderFeedbackSubmission,
  ifLost: IfLost,
) => by.post(apiPath`/user/menu-orders/${orderId}/feedback`, feedback, { ifLost });

const FEEDBACK_PLACES = [
  '',
  'data',
  'data.data',
  ...['orders', 'pending_feedback', 'pendingFeedback', 'feedback', 'order'].flatMap((name) => [
    name,
    `data.${name}`,
  ]),
  'data.data.order',
];

/** The server has many places for these orders; one that stands in several counts once. */
export function extractPendingFeedbackOrders(reply: unknown) {
  const orders = new Map<string, ServerRecord>();
  function visit(value: unknown) {
    if (Array.isArray(value)) return value.forEach(visit);
    if (!isRecord(value)) return;
    const id = value.id || value.order_id || value.menu_order_id || valueAt(value, 'order.id');
    if (id && !orders.has(String(id))) orders.set(String(id), value);
  }
  for (const place of FEEDBACK_PLACES) visit(valueAt(reply, place));
  return [...orders.values()];
}
