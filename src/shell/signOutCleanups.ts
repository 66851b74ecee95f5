import { forgetSelectedAddress } from '@/addresses/selectedAddress';
import { forgetDevice } from '@/core/notifications/pushRegistration';
import { registerSignOutCleanup } from '@/core/session/signOutCleanup';
import { forgetDriver } from '@/driver/location/locationUpload';

// Importing this file is enough.
registerSignOutCleanup(async () => (await import('./laterScreens')).clearUpAfterUser());
registerSignOutCleanup(forgetDevice);
registerSignOutCleanup(forgetSelectedAddress);
registerSignOutCleanup(forgetDriver);
