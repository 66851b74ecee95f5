import { findGroup } from './basketGroups';
import { carryNote } from './carriedNote';
import { useCartStore } from './useCartStore';
import { useMultiBusinessCartStore } from './useMultiBusinessCartStore';

/**
 * While no order can go to several businesses: what the basket holds of one becomes the cart,
 * with its note, and the rest goes.
 */
export function keepOneBusiness(businessId: string) {
  const { groups, clearCart } = useMultiBusinessCartStore.getState();
  const kept = findGroup(groups, businessId);
  kept?.items.forEach((line) => useCartStore.getState().addItem(line));
  if (kept) carryNote(businessId, kept.note);
  clearCart();
}
