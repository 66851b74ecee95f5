import {
  normalizeMenuComboSelections,
  normalizeMenuOptionSelections,
} from '@/catalogue/options/selections';
import { apiPath } from '@/core/api/http';
import { nameOfOrder } from '@/core/api/myOrders';
import type { Sender } from '@/core/api/sender';
import { readRecord, valueAt } from '@/core/api/values';
import type { MenuCartLine } from '@/core/records/cartLine';
import type { MenuOrder } from '@/core/records/order';
import type { Id } from '@/core/records/serverRecord';
import type { Currency } from '@/i18n/money';
import { readOrder } from '@/orders/readOrder';

import type { Placed } from '../checkout/sendOrder';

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

/** Each request is an order: it goes out once, and is looked for when its answer gets lost. */
export async function postMenuOrder(
  by: Sender,
  businessId: Id,
  order: ReturnType<typeof buildMenuOrder>,
): Promise<Placed> {
  const data = await by.post(apiPath`/menu/${businessId}/orders`, order, {
    ifLost: { because: 'The list of orders tells.' },
    holds: (answer) => !!nameOfOrder(readRecord(valueAt(answer, 'order'))),
  });
  return {
    order: readRecord(valueAt(data, 'order')),
    whatsAppLink: toWhatsAppLink(valueAt(data, 'whatsapp_link')),
  };
}

/** An order that doesn't say so is in the currency that its menu had when it was sent. */
export const readPlaced = (
  { order, whatsAppLink = null }: Placed,
  currency: Currency,
): PlacedOrder => ({
  order: readOrder({ menu_settings: { currency }, ...order }),
  whatsAppLink,
});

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
