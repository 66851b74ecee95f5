import { putChange } from '@/core/api/changes';
import { getJson } from '@/core/api/getJson';
import { idPath } from '@/core/api/idPath';
import { expectOrders, firstText, readEach, readRecord, valueAt } from '@/core/api/records';
import { isAttentionOrder, isOrderCancelled } from '@/core/records/orderFacts';
import { readOrderStage } from '@/core/records/readOrderStage';
import type { Id } from '@/core/records/serverRecord';
import type { AppLanguage } from '@/i18n/languages';
import { settings } from '@/platform/settings';

import { readIncomingOrder } from './incomingOrder';

const PATH = '/panel/business/menu/orders';

export type OrderDecision =
  { status: 'business_confirmed' } | { status: 'rejected'; rejection_reason: string };

/** The orders of one business, all or those in one state. One without an id is none. */
export const fetchIncomingOrders = async (business_id: Id, status?: string, signal?: AbortSignal) =>
  readEach(await listOrders(business_id, status, signal), readIncomingOrder).filter(({ id }) => id);

/** How many orders wait for a business, or will soon. */
export const countWaitingOrders = async (business_id: Id, signal?: AbortSignal) =>
  readEach(await listOrders(business_id, undefined, signal), readOrderStage).filter(
    isAttentionOrder,
  ).length;

const listOrders = async (business_id: Id, status?: string, signal?: AbortSignal) =>
  expectOrders(await getJson(PATH, { business_id, status }, { signal }));

export const fetchIncomingOrder = async (id: Id) =>
  readIncomingOrder(readRecord(await getJson(idPath`/panel/business/menu/orders/${id}`)));

/** The server takes one decision on an order, and refuses the same when it comes again. */
export const decideOnOrder = (id: Id, decision: OrderDecision) =>
  putChange(idPath`/panel/business/menu/orders/${id}`, decision, {
    ifLost: async () => {
      const order = await fetchIncomingOrder(id);
      const stands = isOrderCancelled(order) === (decision.status === 'rejected');
      return stands && order.status && !isAttentionOrder(order) ? order : undefined;
    },
  });

/** The address of a page to print. */
export async function fetchReceiptLink(id: Id, locale: AppLanguage) {
  const reply = await getJson(idPath`/panel/business/menu/orders/${id}/receipt-link`, { locale });
  const url = firstText(valueAt(reply, 'url'));
  if (!isSafePage(url)) throw new Error('No address of a receipt');
  return url;
}

/** Only the backend under development answers in the open. */
const isSafePage = (url: string) =>
  url.startsWith('https://') || url.startsWith(`${settings.apiHost}/`);
