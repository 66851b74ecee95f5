import type { Sender } from '@/core/api/sender';
import { getJson } from '@/core/api/getJson';
import { idPath } from '@/core/api/idPath';
import { firstText, readRecord, valueAt } from '@/core/api/values';
import { isAttentionOrder, isOrderCancelled } from '@/core/records/orderFacts';
import type { Id } from '@/core/records/serverRecord';
import type { AppLanguage } from '@/i18n/languages';
import { settings } from '@/platform/settings';

import { readIncomingOrder } from './incomingOrder';

export type OrderDecision =
  { status: 'business_confirmed' } | { status: 'rejected'; rejection_reason: string };

export const fetchIncomingOrder = async (id: Id) =>
  readIncomingOrder(readRecord(await getJson(idPath`/panel/business/menu/orders/${id}`)));

/** The server takes one decision on an order, and refuses the same when it comes again. */
export const decideOnOrder = (by: Sender, id: Id, decision: OrderDecision) =>
  by.put(idPath`/panel/business/menu/orders/${id}`, decision, {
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
