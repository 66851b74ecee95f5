import type { Sender } from '@/core/api/sender';
import { valueAt } from '@/core/api/values';
import type { BackendResponse } from '@/core/api/http';
import type { SavedAddress } from '@/core/records/savedAddress';
import type { Id, ServerRecord } from '@/core/records/serverRecord';
import type { Currency } from '@/i18n/money';

import { saveLastOrderAddressToStorage } from '../address/lastOrderAddress';
import { isKnownOrderRestrictionCode } from '../checkout/orderRestrictions';
import { codeOf, sendOrder, type SentOrder } from '../checkout/sendOrder';
import { useCartStore } from '../stores/useCartStore';
import { buildMenuOrder, postMenuOrder, readPlaced, type PlacedOrder } from './menuOrderApi';

export type OrderOutcome =
  | { kind: 'placed'; placed: PlacedOrder }
  /** The business takes no order now; the refusal says why. */
  | { kind: 'restricted'; code: string; refusal: unknown }
  | { kind: 'mismatch' }
  | { kind: 'signedOut' }
  | { kind: 'refused'; message: string | null }
  | Exclude<SentOrder, { kind: 'placed' | 'refused' }>;

interface Order {
  businessId: Id;
  address: SavedAddress & { id: Id };
  note: string;
  usePoints: boolean;
  /** The menu's, as the customer has seen it. */
  currency: Currency;
  /** The orders that there were before; see `listOrdersBefore`. */
  before: Promise<ServerRecord[] | null>;
  /** Called before the cart is emptied, so that nobody sees an empty cart in between. */
  onPlaced: (placed: PlacedOrder) => void;
}

/**
 * Sends the cart to its business. It ends as it ends, also when nobody looks at the checkout any
 * more. Never rejects.
 */
export async function placeMenuOrder(by: Sender, order: Order): Promise<OrderOutcome> {
  const { businessId, address, currency, before, onPlaced, ...terms } = order;
  const { items } = useCartStore.getState();
  const request = buildMenuOrder({ ...terms, addressId: address.id, items });
  const sent = await sendOrder(by, {
    kind: 'single',
    name: nameOrder(businessId, request),
    lines: items,
    before,
    post: () => postMenuOrder(by, businessId, request),
    async onPlaced(placed) {
      if (!by.hasLeft()) await saveLastOrderAddressToStorage(address);
      onPlaced(readPlaced(placed, currency));
    },
  });
  if (sent.kind === 'placed') return { kind: 'placed', placed: readPlaced(sent.placed, currency) };
  return sent.kind === 'refused' ? explainRefusal(sent.refusal) : sent;
}

/** It stays the same order when the menu has changed its prices since the last try. */
const nameOrder = (businessId: Id, order: ReturnType<typeof buildMenuOrder>) =>
  JSON.stringify([businessId, order], (field, value) => (field === 'price' ? undefined : value));

function explainRefusal(answer: BackendResponse): OrderOutcome {
  const { status, data: refusal } = answer;
  const code = codeOf(answer);
  if (isKnownOrderRestrictionCode(code)) return { kind: 'restricted', code, refusal };
  if (code === 'cart_business_mismatch') return { kind: 'mismatch' };
  if (status === 401) return { kind: 'signedOut' };
  const message = valueAt(refusal, 'message');
  return { kind: 'refused', message: typeof message === 'string' ? message : null };
}
