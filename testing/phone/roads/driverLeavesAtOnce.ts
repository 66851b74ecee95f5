import { DRIVER } from '../../../e2e/people';
import { ku } from '../../../src/i18n/dictionaries/ku';
import { ask } from '../backend';
import { leaveApp } from '../native/activity';
import { pressInAlert } from '../native/alerts';
import { startApp } from '../phone';
import { hear, press } from './steps';

// The driver starts a shift on a slow line, and the phone is in a pocket before the answer.
const { delivery: words } = ku;
await startApp({ person: DRIVER, language: 'ku' });
await press(ku.mobileNav.profile);
await press(words.deliveryManagement);
await ask('/control/faults', { path: '/driver/shift/start', kind: 'slow', ms: 1500 });
await press(words.offShift);
await pressInAlert(words.continue);
await hear(/^POST .*shift.start$/);
leaveApp();
await hear(/^POST .*location.batch$/);
