import { DRIVER } from '../../../e2e/people';
import { ku } from '../../../src/i18n/dictionaries/ku';
import { device } from '../device';
import { leaveApp, wait } from '../native/activity';
import { pressInAlert } from '../native/alerts';
import { tellPosition } from '../native/expo';
import { startApp } from '../phone';
import { hear, press } from './steps';

// The driver starts a shift, and the phone is in a pocket before it has found its place.
const { delivery: words } = ku;
device.location = 'slow';
await startApp({ person: DRIVER, language: 'ku' });
await press(ku.mobileNav.profile);
await press(words.deliveryManagement);
// What has just come under the finger takes no hurried tap.
await wait(1100);
await press(words.offShift);
await pressInAlert(words.continue);
await hear(/^TRACK$/);
leaveApp();
await hear(/^POST .*shift.start$/);
tellPosition('ziruzi-driver-live-location', {
  coords: { latitude: 36.2, longitude: 44, accuracy: 5 },
  timestamp: Date.now(),
});
await hear(/^POST .*location.batch$/);
