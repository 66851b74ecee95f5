import { forgetSelectedAddress } from '@/addresses/selectedAddress';
import { forgetDevice } from '@/core/notifications/pushRegistration';
import { registerSignOutCleanup } from '@/core/session/signOutCleanup';
import { forgetDriver } from '@/driver/location/locationUpload';

// Importing this file is enough. Each is loaded only when somebody signs out.
registerSignOutCleanup(async () => (await import('./laterScreens')).clearUpAfterUser());
registerSignOutCleanup(() => forgetSelectedAddress());
registerSignOutCleanup(async (token) => {
  const lastPositions = forgetDriver(token).catch(() => undefined);
  await forgetDevice(token, lastPositions);
});
