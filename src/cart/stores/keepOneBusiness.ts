import { findGroup } from './basketGroups';
import { useCartStore } from './useCartStore';
import { useMultiBusinessCartStore } from './useMultiBusinessCartStore';

/**
 * While no order can go to several businesses: what the basket holds of one becomes the cart, and
 * the rest goes.
 */
export function keepOneBusiness(businessId: string) {
  const { groups, clearCart } = useMultiBusinessCartStore.getState();
  findGroup(groups, businessId)?.items.forEach((line) => useCartStore.getState().addItem(line));
  clearCart();
}
