import assert from 'node:assert';

import { OWNER } from '../../../e2e/people';
import { ku } from '../../../src/i18n/dictionaries/ku';
import { ask } from '../backend';
import { HEIGHT, INSETS } from '../device';
import { wait } from '../native/activity';
import { pressInAlert, shownAlert } from '../native/alerts';
import { keyboardHeight } from '../native/keyboard';
import { page } from '../page';
import { settle, startApp } from '../phone';
import { placeInWindow } from '../tree';
import { press, see } from './steps';

const { menuOrders: words } = ku;
await startApp({ person: OWNER, language: 'ku' });
await press(ku.mobileNav.profile);
await press(ku.navigation.businessManagement);
await press(ku.navigation.sideMenu);
await press(/\d$/);
await see(words.confirmOrder);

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

await press(words.reject, first);
await first.getByRole('textbox').fill('نان نەماوە');
await settle();
// Nobody has to scroll for the button below the field.
const reject = await first.getByRole('button', { name: words.reject, exact: true }).waitFor();
const keyboardTop = HEIGHT - INSETS.bottom - keyboardHeight();
assert.ok(placeInWindow(reject).y + reject.s.height < keyboardTop);
await press(words.reject, first);
await first.getByText(words.rejected).waitFor();
await press(words.confirmOrder, second);
await second.getByText(words.business_confirmed).waitFor();
