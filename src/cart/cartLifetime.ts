import { cancelAbandonedCartReminder } from './abandonedCartReminder';
import { GlobalMiniCartBar } from './GlobalMiniCartBar';
import { GlobalMultiBusinessCartBar } from './GlobalMultiBusinessCartBar';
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

/** What the bottom bar carries while a cart holds something. */
export const cartBars = {
  MultiBusinessCartBar: GlobalMultiBusinessCartBar,
  MiniCartBar: GlobalMiniCartBar,
};

/** The carts stay at a sign-out; what tells of the user goes. */
export const clearUpAfterUser = () =>
  Promise.all([
    cancelAbandonedCartReminder(),
    forgetLastOrderAddress(),
    endOrderDoubt(),
    forgetAttempt(),
  ]);
