import {
  normalizeMenuComboSelections,
  normalizeMenuOptionSelections,
} from '@/catalogue/options/selections';
import { getJson } from '@/core/api/getJson';
import { apiPath, postData } from '@/core/api/http';
import { readRecord, valueAt } from '@/core/api/records';
import type { MenuCartLine } from '@/core/records/cartLine';
import type { MenuOrder } from '@/core/records/order';
import type { Id } from '@/core/records/serverRecord';
import { readOrder } from '@/orders/readOrder';

interface MenuOrderRequest {
  addressId: Id;
  note: string;
  usePoints: boolean;
  items: MenuCartLine[];
}

/** Gives what the answer says of the order, and the chat about it with the business. */
export async function postMenuOrder(businessId: Id, request: MenuOrderRequest) {
  const { data } = await postData(apiPath`/menu/${businessId}/orders`, {
    address_id: request.addressId,
    notes: request.note || undefined,
    use_zez_points: request.usePoints,
    items: request.items.map(toOrderedItem),
  });
  return {
    order: readOrder(readRecord(valueAt(data, 'order'))),
    whatsAppLink: toWhatsAppLink(valueAt(data, 'whatsapp_link')),
  };
}

/** How far an order is, and why it was rejected if it was. */
export type MenuOrderProgress = Pick<MenuOrder, 'status' | 'rejection_reason'>;

export async function fetchMenuOrderProgress(
  orderId: Id,
  signal?: AbortSignal,
): Promise<MenuOrderProgress> {
  const order = await getJson(apiPath`/user/menu-orders/${orderId}`, undefined, { signal });
  return readOrder(readRecord(order));
}

const toOrderedItem = (line: MenuCartLine) => ({
  item_id: line.item_id,
  qty: line.qty,
  price: line.price,
  variant_id: line.variant_id ?? null,
  color: line.color ?? null,
  size: line.size ?? null,
  option_selections: normalizeMenuOptionSelections(line.option_selections),
  combo_selections: normalizeMenuComboSelections(line.combo_selections),
});

/** The app opens this address by itself, so it must lead to WhatsApp and nowhere else. */
export const toWhatsAppLink = (link: unknown) =>
  typeof link === 'string' &&
  /^(https:\/\/(wa\.me|api\.whatsapp\.com)([/?#]|$)|whatsapp:\/\/)/i.test(link)
    ? link
    : null;
