import { forgetSelectedAddress } from '@/addresses/selectedAddress';
import { forgetDevice } from '@/core/notifications/pushRegistration';
import { registerSignOutCleanup } from '@/core/session/signOutCleanup';

// Importing this file is enough.
registerSignOutCleanup(async () => {
  const { cancelAbandonedCartReminder } = await import('@/cart/abandonedCartReminder');
  return cancelAbandonedCartReminder();
});
registerSignOutCleanup(forgetDevice);
registerSignOutCleanup(forgetSelectedAddress);
