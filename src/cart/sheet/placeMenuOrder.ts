import { answerOf } from '@/core/api/answerOf';
import { valueAt } from '@/core/api/records';
import type { SavedAddress } from '@/core/records/savedAddress';
import type { Id } from '@/core/records/serverRecord';

import { countSignOuts, saveLastOrderAddressToStorage } from '../address/lastOrderAddress';
import { isKnownOrderRestrictionCode } from '../checkout/orderRestrictions';
import { getCartLineKey } from '../lines/cartLine';
import { stepCartLine } from '../lines/cartRows';
import type { CartSnapshot } from '../stores/cartScope';
import { useCartStore } from '../stores/useCartStore';
import { postMenuOrder, type PlacedMenuOrder } from './menuOrderApi';
import { beginOrderDoubt, endOrderDoubt } from './orderDoubt';

export interface PlacedOrder {
  order: PlacedMenuOrder;
  /** Opens the chat with the business about this order. */
  whatsAppLink: string | null;
}

export type OrderOutcome =
  | { kind: 'placed' }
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

/**
 * Sends the cart to its business. It ends as it ends, also when nobody looks at the checkout any
 * more. Never rejects.
 */
export async function placeMenuOrder(order: Order): Promise<OrderOutcome> {
  const { items, businessId } = useCartStore.getState();
  const { address, onPlaced } = order;
  const signOuts = countSignOuts();
  await beginOrderDoubt();
  let placed: PlacedOrder;
  try {
    placed = await postMenuOrder(order.businessId, { ...order, addressId: address.id, items });
  } catch (error) {
    const outcome = readFailure(error);
    if (outcome.kind !== 'unknown') await endOrderDoubt();
    return outcome;
  }
  if (signOuts === countSignOuts()) await saveLastOrderAddressToStorage(address);
  onPlaced(placed);
  takeOutOfCart({ items, businessId });
  await endOrderDoubt();
  return { kind: 'placed' };
}

/** What came into the cart since it was sent stays there. */
function takeOutOfCart(sent: CartSnapshot) {
  const { items, businessId, clearCart } = useCartStore.getState();
  if (items === sent.items) return clearCart();
  if (businessId !== sent.businessId) return;
  for (const line of sent.items) stepCartLine(getCartLineKey(line), -line.qty!);
}

function readFailure(error: unknown): OrderOutcome {
  const answer = answerOf(error);
  if (!answer) return { kind: 'unknown' };
  const { status, data: refusal } = answer;
  const code = String(valueAt(refusal, 'code') ?? '');
  if (isKnownOrderRestrictionCode(code)) return { kind: 'restricted', code, refusal };
  if (code === 'cart_business_mismatch') return { kind: 'mismatch' };
  if (status === 401) return { kind: 'signedOut' };
  const message = valueAt(refusal, 'message');
  return { kind: 'refused', message: typeof message === 'string' ? message : null };
}
