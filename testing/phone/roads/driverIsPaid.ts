import assert from 'node:assert';

import { DRIVER } from '../../../e2e/people';
import { ar } from '../../../src/i18n/dictionaries/ar';
import { pressInAlert } from '../native/alerts';
import { page } from '../page';
import { wait } from '../native/activity';
import { startApp } from '../phone';
import { hear, press, reach, see, sent } from './steps';

const { delivery: words } = ar;
await startApp({ person: DRIVER, language: 'ar' });
await press(ar.mobileNav.profile);
await press(words.deliveryManagement);

// The phone asks for the location, the app says why it wants it always, and the phone asks again.
// What has just come under the finger takes no hurried tap.
await wait(1100);
await press(words.offShift);
await pressInAlert(words.continue);
await hear(/^POST .*shift.start$/);
await hear(/^TRACK$/);
await see(words.shiftStarted);
await see(words.onShift);

const order = page.getByRole('group', { name: 'ZZ-772' });
await reach(order);
await press(words.acceptDelivery, order);
for (let left = 3; left; left--) await press(words.pickedUp, order);
await order.getByLabel(words.amountCollected).fill('٢١٠٠٠');
await press(words.confirmDeliveredCollected, order);
await order.waitFor({ state: 'hidden' });
const paid = { collection_confirmed: true, amount_collected: 21000 };
assert.deepEqual(await sent('/driver/order-groups/772/delivered'), [paid]);
