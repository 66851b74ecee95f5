import {
  normalizeMenuComboSelections,
  normalizeMenuOptionSelections,
} from '@/catalogue/options/selections';
import { apiPath, getData, postData } from '@/core/api/http';
import { isRecord, valueAt } from '@/core/api/records';
import type { MenuCartLine } from '@/core/records/cartLine';
import type { Amount, Id, ServerRecord } from '@/core/records/serverRecord';

/** An order as the server tells of it when it was placed. Nothing of it is sure to be there. */
export interface PlacedMenuOrder extends ServerRecord {
  id?: Id;
  status?: string | null;
  subtotal?: Amount;
  delivery_price?: Amount;
  /** In dinars, whatever the currency of the menu. */
  zez_points_discount_iqd?: Amount;
  total?: Amount;
  rejection_reason?: string | null;
}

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
  const order = valueAt(data, 'order');
  return {
    order: (isRecord(order) ? order : {}) as PlacedMenuOrder,
    whatsAppLink: toWhatsAppLink(valueAt(data, 'whatsapp_link')),
  };
}

/** How far an order is, and why it was rejected if it was. */
export type MenuOrderProgress = Pick<PlacedMenuOrder, 'status' | 'rejection_reason'>;

export async function fetchMenuOrderProgress(
  orderId: Id,
  signal?: AbortSignal,
): Promise<MenuOrderProgress> {
  const { data } = await getData(apiPath`/user/menu-orders/${orderId}`, undefined, { signal });
  const textAt = (name: string) => {
    const value = valueAt(data, name);
    return typeof value === 'string' ? value : null;
  };
  return { status: textAt('status'), rejection_reason: textAt('rejection_reason') };
}

const toOrderedItem = (line: MenuCartLine) => ({
  item_id: line.item_id ?? line.itemId,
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
