import { cancelAbandonedCartReminder } from './abandonedCartReminder';
import { forgetLastOrderAddress } from './lastOrderAddress';

/** The carts stay at a sign-out; what tells of the user goes. */
export const clearUpAfterUser = () =>
  Promise.all([cancelAbandonedCartReminder(), forgetLastOrderAddress()]);
