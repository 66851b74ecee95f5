import assert from 'node:assert';

import { DRIVER } from '../../../e2e/people';
import { ku } from '../../../src/i18n/dictionaries/ku';
import { device } from '../device';
import { leaveApp, returnToApp, wait } from '../native/activity';
import { pressInAlert, shownAlert } from '../native/alerts';
import { page } from '../page';
import { startApp } from '../phone';
import { press, reach, see, sent } from './steps';

const { delivery: words } = ku;
await startApp({ person: DRIVER, language: 'ku' });
await press(ku.mobileNav.profile);
await press(words.deliveryManagement);
const order = page.getByRole('group', { name: '#50217' });
await reach(order);

// Between two houses there is no network, and the driver reads in his language that nobody knows.
device.isOnline = false;
await press(words.acceptDelivery, order);
await hearAlert(ku.common.mayHaveArrived);

// The order waits while the phone is in a pocket.
leaveApp();
await wait(2000);
await returnToApp();
device.isOnline = true;
await press(words.acceptDelivery, order);
await press(words.activeDelivery);
await reach(order);
await see(words.driver_heading_to_business);
assert.equal((await sent('/driver/orders/50217/accept')).length, 1);

async function hearAlert(text: string) {
  for (const end = Date.now() + 8000; !shownAlert() && Date.now() < end; await wait(40));
  assert.ok(shownAlert()?.includes(text), shownAlert());
  await pressInAlert();
}
