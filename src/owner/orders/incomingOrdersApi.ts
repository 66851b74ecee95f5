import { getJson } from '@/core/api/getJson';
import { BackendError } from '@/core/api/http';
import { idPath } from '@/core/api/idPath';
import { putAction } from '@/core/api/postAction';
import { firstText, readEach, readRecord, valueAt } from '@/core/api/records';
import type { Id } from '@/core/records/serverRecord';
import type { AppLanguage } from '@/i18n/languages';

import { readIncomingOrder } from './incomingOrder';

const PATH = '/panel/business/menu/orders';

export type OrderDecision =
  { status: 'business_confirmed' } | { status: 'rejected'; rejection_reason: string };

/** The orders of one business, all or those in one state. */
export async function fetchIncomingOrders(business_id: Id, status?: string, signal?: AbortSignal) {
  const reply = await getJson(PATH, { business_id, status }, { signal });
  const orders = Array.isArray(reply) ? reply : (valueAt(reply, 'data') ?? []);
  if (!Array.isArray(orders)) throw new BackendError('No list of orders');
  return readEach(orders, readIncomingOrder);
}

export const fetchIncomingOrder = async (id: Id) =>
  readIncomingOrder(readRecord(await getJson(idPath`/panel/business/menu/orders/${id}`)));

export const decideOnOrder = (id: Id, decision: OrderDecision) =>
  putAction(idPath`/panel/business/menu/orders/${id}`, decision);

/** The address of a page to print. */
export async function fetchReceiptLink(id: Id, locale: AppLanguage) {
  const reply = await getJson(idPath`/panel/business/menu/orders/${id}/receipt-link`, { locale });
  return firstText(valueAt(reply, 'url'));
}
