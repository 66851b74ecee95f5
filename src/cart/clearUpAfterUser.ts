import { cancelAbandonedCartReminder } from './abandonedCartReminder';
import { endOrderDoubt } from './orderDoubt';
import { forgetAttempt } from './orderGroupAttempt';
import { forgetLastOrderAddress } from './lastOrderAddress';

/** The carts stay at a sign-out; what tells of the user goes. */
export const clearUpAfterUser = () =>
  Promise.all([
    cancelAbandonedCartReminder(),
    forgetLastOrderAddress(),
    endOrderDoubt(),
    forgetAttempt(),
  ]);
