import { forgetSelectedAddress } from '@/addresses/selectedAddress';
import { cancelAbandonedCartReminder } from '@/cart/abandonedCartReminder';
import { forgetDevice } from '@/core/notifications/pushRegistration';
import { registerSignOutCleanup } from '@/core/session/signOutCleanup';

// Importing this file is enough.
registerSignOutCleanup(cancelAbandonedCartReminder);
registerSignOutCleanup(forgetDevice);
registerSignOutCleanup(forgetSelectedAddress);
