import {
  normalizeMenuComboSelections,
  normalizeMenuOptionSelections,
} from '@/catalogue/options/selections';
import type { Sender } from '@/core/api/sender';
import { apiPath, BackendError } from '@/core/api/http';
import { fetchMenuOrder } from '@/core/api/orderApi';
import { readRecord, valueAt } from '@/core/api/values';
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

/** What the server needs to place an order. It claims no total: the server prices the lines itself. */
export const buildMenuOrder = ({ addressId, note, usePoints, items }: MenuOrderRequest) => ({
  address_id: addressId,
  notes: note || undefined,
  use_zez_points: usePoints,
  items: items.map(toOrderedItem),
});

/** An order that was placed, and the chat about it with the business. */
export interface PlacedOrder {
  order: MenuOrder;
  whatsAppLink: string | null;
}

/**
 * With a key that was used before, the server gives that order again. An answer without an order
 * says nothing: a network that wants a log-in answers in the server's place.
 */
export async function postMenuOrder(
  by: Sender,
  businessId: Id,
  order: ReturnType<typeof buildMenuOrder>,
  key: string,
): Promise<PlacedOrder> {
  const data = await by.post(apiPath`/menu/${businessId}/orders`, order, {
    headers: { 'Idempotency-Key': key },
    ifLost: 'sendAgain',
  });
  const placed = readOrder(readRecord(valueAt(data, 'order')));
  if (!placed.id) throw new BackendError('No order in the answer');
  return {
    order: placed,
    whatsAppLink: toWhatsAppLink(valueAt(data, 'whatsapp_link')),
  };
}

/** How far an order is, and why it was rejected if it was. */
export type MenuOrderProgress = Pick<MenuOrder, 'status' | 'rejection_reason'>;

export async function fetchMenuOrderProgress(
  orderId: Id,
  signal?: AbortSignal,
): Promise<MenuOrderProgress> {
  return readOrder(await fetchMenuOrder(orderId, signal));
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
