import { forgetLastOrderAddress } from './address/lastOrderAddress';
import { GlobalMiniCartBar } from './bars/GlobalMiniCartBar';
import { GlobalMultiBusinessCartBar } from './bars/GlobalMultiBusinessCartBar';
import { forgetAttempt } from './basket/orderGroupAttempt';
import { cancelAbandonedCartReminder } from './reminder/abandonedCartReminder';
import { endOrderDoubt } from './sheet/orderDoubt';
import { useCartStore } from './stores/useCartStore';
import { useMultiBusinessCartStore } from './stores/useMultiBusinessCartStore';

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
