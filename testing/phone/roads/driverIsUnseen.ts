import { DRIVER } from '../../../e2e/people';
import { ku } from '../../../src/i18n/dictionaries/ku';
import { device, done } from '../device';
import { speedUp, wait } from '../native/activity';
import { pressInAlert } from '../native/alerts';
import { startApp } from '../phone';
import { hear, press, see } from './steps';

// The driver gives the location only roughly, and the phone has no service that could tell it.
const { delivery: words } = ku;
device.answers.location = 'roughly';
device.location = 'no service';
await startApp({ person: DRIVER, language: 'ku' });
await press(ku.mobileNav.profile);
await press(words.deliveryManagement);

// What has just come under the finger takes no hurried tap.
await wait(1100);
await press(words.offShift);
await pressInAlert(ku.common.cancel);
// The minute that the phone has for finding its place.
speedUp(15);
await pressInAlert(words.continue);
await hear(/^TRACK$/);
const asked = done.filter((each) => each === 'ASK location').length;
if (asked !== 2) throw new Error(`The phone asked ${asked} times for the location.`);
await see(words.seenRoughly);
await see(words.nobodySeesYou);
