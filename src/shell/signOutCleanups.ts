import { forgetSelectedAddress } from '@/addresses/selectedAddress';
import { forgetDevice } from '@/core/notifications/pushRegistration';
import { registerSignOutCleanup } from '@/core/session/signOutCleanup';
import { forgetDriver } from '@/driver/location/locationUpload';

// Importing this file is enough. What it needs is loaded only when somebody signs out.
registerSignOutCleanup(async (sessionToken, deletedUser) => {
  const later = import('./laterScreens');
  const features = Promise.allSettled([
    later.then(({ clearUpAfterUser }) => clearUpAfterUser()),
    forgetSelectedAddress(),
    forgetDriver(sessionToken),
  ]);
  const telling = forgetDevice(sessionToken, features);
  // They look up in the entries what they have to end.
  await features;
  const { forgetPerson, forgetSession } = await later;
  await (deletedUser ? forgetPerson(deletedUser) : forgetSession());
  await telling;
});
