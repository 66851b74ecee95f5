import { valueAt } from '@/core/api/values';
import type { Id, ServerRecord } from '@/core/records/serverRecord';

/** What a message carries for the app. Its fields go by several names. */
export type PushPayload = ServerRecord;

/** Ids from messages go into addresses, so only whole numbers above 0 count, as number or text. */
const isId = (value: unknown): value is Id =>
  (typeof value === 'number' || typeof value === 'string') && /^[1-9]\d*$/.test(String(value));

export const findId = (payload: PushPayload, names: string[]) =>
  names.map((name) => valueAt(payload, name)).find(isId);

export const getOrderId = (payload: PushPayload) =>
  findId(payload, ['order_id', 'orderId', 'order.id', 'menu_order_id', 'menuOrderId']);

export const getOrderGroupId = (payload: PushPayload) =>
  findId(payload, ['order_group_id', 'orderGroupId', 'order_group.id']);

export const getBusinessId = (payload: PushPayload) =>
  findId(payload, ['businessId', 'business_id', 'business.id', 'id']);

export const getCategoryId = (payload: PushPayload) =>
  findId(payload, ['categoryId', 'category_id']);

export const getCampaignId = (payload: PushPayload) => findId(payload, ['campaign_id']);
