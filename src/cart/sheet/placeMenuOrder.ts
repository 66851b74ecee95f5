import { answerOf } from '@/core/api/answerOf';
import type { Sender } from '@/core/api/sender';
import { valueAt } from '@/core/api/values';
import type { SavedAddress } from '@/core/records/savedAddress';
import type { Id } from '@/core/records/serverRecord';
import { watchUser } from '@/core/session/watchHolder';

import { saveLastOrderAddressToStorage } from '../address/lastOrderAddress';
import { isKeyUsed, rememberAttempts } from '../checkout/orderAttempts';
import { createOrderKey } from '../checkout/orderKey';
import { isKnownOrderRestrictionCode } from '../checkout/orderRestrictions';
import { getCartLineKey } from '../lines/cartLine';
import { stepCartLine } from '../lines/cartRows';
import type { CartSnapshot } from '../stores/cartScope';
import { useCartStore } from '../stores/useCartStore';
import { buildMenuOrder, postMenuOrder, type PlacedOrder } from './menuOrderApi';

export type OrderOutcome =
  | { kind: 'placed'; placed: PlacedOrder }
  /** The business takes no order now; the refusal says why. */
  | { kind: 'restricted'; code: string; refusal: unknown }
  | { kind: 'mismatch' }
  | { kind: 'signedOut' }
  /** No answer came, so nobody knows whether there is an order. */
  | { kind: 'unknown' }
  | { kind: 'refused'; message: string | null };

interface Order {
  businessId: Id;
  address: SavedAddress & { id: Id };
  note: string;
  usePoints: boolean;
  /** Called before the cart is emptied, so that nobody sees an empty cart in between. */
  onPlaced: (placed: PlacedOrder) => void;
}

type Placed = Extract<OrderOutcome, { kind: 'placed' }>;

export const menuOrderAttempts = rememberAttempts<Placed>('@menu_order_attempt', () =>
  createOrderKey('mobile-order'),
);

/**
 * Sends the cart to its business. It ends as it ends, also when nobody looks at the checkout any
 * more. Never rejects.
 */
export async function placeMenuOrder(by: Sender, order: Order): Promise<OrderOutcome> {
  const { businessId, address, onPlaced, ...terms } = order;
  const cart = useCartStore.getState();
  const isNextUser = watchUser();
  const request = buildMenuOrder({ ...terms, addressId: address.id, items: cart.items });
  try {
    return await menuOrderAttempts.send(nameOrder(businessId, request), async (key) => {
      const placed = await postMenuOrder(by, businessId, request, key);
      if (!by.hasLeft()) await saveLastOrderAddressToStorage(address);
      onPlaced(placed);
      if (!isNextUser()) takeOutOfCart(cart);
      return { kind: 'placed', placed };
    });
  } catch (error) {
    return readFailure(error);
  }
}

/** It stays the same order when the menu has changed its prices since the last try. */
const nameOrder = (businessId: Id, order: ReturnType<typeof buildMenuOrder>) =>
  JSON.stringify([businessId, order], (field, value) => (field === 'price' ? undefined : value));

/** What came into the cart since it was sent stays there. */
function takeOutOfCart(sent: CartSnapshot) {
  const { items, businessId, clearCart } = useCartStore.getState();
  if (items === sent.items) return clearCart();
  if (businessId !== sent.businessId) return;
  for (const line of sent.items) stepCartLine(getCartLineKey(line), -line.qty!);
}

function readFailure(error: unknown): OrderOutcome {
  const answer = answerOf(error);
  if (!answer || isKeyUsed(error)) return { kind: 'unknown' };
  const { status, data: refusal } = answer;
  const code = String(valueAt(refusal, 'code') ?? '');
  if (isKnownOrderRestrictionCode(code)) return { kind: 'restricted', code, refusal };
  if (code === 'cart_business_mismatch') return { kind: 'mismatch' };
  if (status === 401) return { kind: 'signedOut' };
  const message = valueAt(refusal, 'message');
  return { kind: 'refused', message: typeof message === 'string' ? message : null };
}
