import assert from 'node:assert';

import { OWNER } from '../../../e2e/people';
import { ku } from '../../../src/i18n/dictionaries/ku';
import { ask } from '../backend';
import { wait } from '../native/activity';
import { pressInAlert, shownAlert } from '../native/alerts';
import { page } from '../page';
import { startApp } from '../phone';
import { press, see } from './steps';

const { menuOrders: words } = ku;
await startApp({ person: OWNER, language: 'ku' });
await press(ku.mobileNav.profile);
await press(ku.navigation.businessManagement);
await press(ku.navigation.sideMenu);
await press(/\d$/);
await see(words.confirmRejectBelow);

// The second order comes while the phone still tells of the first one.
const order = async () => `#${JSON.parse(String(await ask('/control/new-order', {}))).id}`;
const first = page.getByRole('group', { name: await order() });
await first.waitFor();
const second = page.getByRole('group', { name: await order() });
await second.waitFor();
await wait(1000);
await pressInAlert(ku.common.ok);
if (shownAlert()) await pressInAlert(ku.common.ok);
assert.equal(shownAlert(), undefined);

await press(words.confirm, first);
await see(words.orderUpdated);
await press(words.reject, second);
await second.getByRole('textbox').fill('نان نەماوە');
await press(words.reject, second);
await second.getByText(words.rejected).waitFor();
