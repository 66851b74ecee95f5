import { cancelAbandonedCartReminder } from './abandonedCartReminder';
import { forgetLastOrderAddress } from './lastOrderAddress';
import { endOrderDoubt } from './orderDoubt';
import { forgetAttempt } from './orderGroupAttempt';
import { useCartStore } from './useCartStore';
import { useMultiBusinessCartStore } from './useMultiBusinessCartStore';

// What the shell asks of the carts. It loads them after the start, through this file alone.

/** Brings back what both carts held in the last run of the app. */
export const restoreCarts = () =>
  Promise.all([
    useCartStore.getState().loadCart(),
    useMultiBusinessCartStore.getState().loadCart(),
  ]);

/** The carts stay at a sign-out; what tells of the user goes. */
export const clearUpAfterUser = () =>
  Promise.all([
    cancelAbandonedCartReminder(),
    forgetLastOrderAddress(),
    endOrderDoubt(),
    forgetAttempt(),
  ]);
