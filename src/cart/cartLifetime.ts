import { loadOrdersAnew, searchLoadedOrders } from '@/core/api/myOrders';
import { queryClient } from '@/core/api/queryClient';

import { forgetLastOrderAddress } from './address/lastOrderAddress';
import { GlobalMiniCartBar } from './bars/GlobalMiniCartBar';
import { GlobalMultiBusinessCartBar } from './bars/GlobalMultiBusinessCartBar';
import { readAttempts } from './checkout/orderAttempts';
import { searchList } from './checkout/ordersInDoubt';
import { cancelAbandonedCartReminder } from './reminder/abandonedCartReminder';
import { forgetCarriedNote } from './stores/carriedNote';
import { useCartStore } from './stores/useCartStore';
import { useMultiBusinessCartStore } from './stores/useMultiBusinessCartStore';

// What the shell asks of the carts. It loads them after the start, through this file alone.

// Wherever the orders are loaded, they can tell of one whose answer got lost.
searchLoadedOrders(searchList);

/** Takes up what the last run of the app has left: the carts, and maybe an order without an answer. */
export async function resumeCarts() {
  await restoreCarts();
  // The start has loaded the orders before anybody could look among them.
  if ((await readAttempts()).some(({ open }) => open)) await loadOrdersAnew(queryClient);
}

/** Brings back what both carts held in the last run of the app. */
export const restoreCarts = () =>
  Promise.all([
    useCartStore.getState().loadCart(),
    useMultiBusinessCartStore.getState().loadCart(),
  ]);

/** What the bottom bar carries while a cart holds something. */
export const cartBars = {
  MultiBusinessCartBar: GlobalMultiBusinessCartBar,
  MiniCartBar: GlobalMiniCartBar,
};

/**
 * The carts stay at a sign-out; what tells of the user goes. Only a doubt about their last order
 * waits for their return.
 */
export function clearUpAfterUser() {
  forgetCarriedNote();
  return Promise.all([
    cancelAbandonedCartReminder(),
    forgetLastOrderAddress(),
    restoreCarts().then(useMultiBusinessCartStore.getState().forgetNotes),
  ]);
}
