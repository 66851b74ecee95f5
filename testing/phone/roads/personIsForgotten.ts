import assert from 'node:assert';

import type { Page } from '@playwright/test';

import { openRoute } from '../../../e2e/openRoute';
import { NEWCOMER } from '../../../e2e/people';
import { CART } from '../../../e2e/screens/cart';
import { en } from '../../../src/i18n/dictionaries/en';
import { ask } from '../backend';
import { device } from '../device';
import { pressInAlert } from '../native/alerts';
import { files } from '../native/files';
import { page } from '../page';
import { startApp } from '../phone';
import { addPhoto, describeShop, saveStep } from '../registration';
import { hear, press, reach, see, soon } from './steps';

const { auth, menuPage, mobileNav, navigation, reviews } = en;

await startApp({ person: NEWCOMER, language: 'en', kept: CART });
const browser = page as unknown as Page;
const session = { authorization: `Bearer ${device.secureStorage.get('token')}` };

// The papers that she picks for her shop aren't sent yet.
await describeShop();
for (const step of ['workSamples', 'gallery'] as const) {
  await addPhoto(step, 'Bread');
  await saveStep();
}
await addPhoto('docs', 'Passport of Sara');
await openRoute('Main')(browser);

// Nobody hears what becomes of her order.
const place = { province_id: 1, city_id: 11, lat: 36.19, lon: 44.01 };
const address = { label: 'Home', address: 'Beside the blue gate', mobile: NEWCOMER, ...place };
await ask('/api/user/addresses', address, session);
await ask('/control/faults', { path: '/menu/101/orders', kind: 'silent' });
await press(mobileNav.home);
await press(en.globalCart.reviewCart);
await press(menuPage.placeOrder);
await press(menuPage.sendNow);
await hear(/^POST .*101\/orders$/);

await openRoute('BusinessDetail', { id: 119 })(browser);
await press(reviews.writeReview);
await page.getByRole('textbox').first().fill('Sara was here');
await press(reviews.submit);
await see(reviews.sent);
await openRoute('Main')(browser);
device.messages.push('Sara, your order is on its way');

/** The names of all that is kept on the phone, and says something of her. */
const findHer = () =>
  [...device.storage, ...device.secureStorage, ...files, ...device.messages.entries()]
    .filter((kept) => /Sara|0000001|blue gate|Nan Bakery|address_id|photo/.test(String(kept)))
    .map(([name]) => name);

// Whoever closes the app now is signed out as well, however slow the server is.
await ask('/control/faults', { path: '/user/logout', kind: 'slow', ms: 3000, times: 1 });
await pressInProfile(navigation.logout, navigation.logout);
assert.equal(device.secureStorage.size, 0);
const HERS = [
  'drafts',
  '@menu_order_attempt:1',
  'file:///cache/ImageManipulator/photo-4.jpg',
  'file:///doc/unsent/photo-4.jpg',
];
await soon(() => assert.deepEqual(findHer(), HERS));
await soon(() => assert.rejects(ask('/api/user/userinfo', undefined, session), /401/));

const answers = { [auth.phoneNumber]: NEWCOMER, [auth.password]: 'ziruzi123' };
for (const [name, answer] of Object.entries(answers)) {
  await page.getByRole('textbox', { name }).fill(answer);
  await page.keyboard.press();
}
await pressInProfile(auth.deleteAccount, auth.deleteAccount);
await see(auth.deleteAccountSuccess);
const KEPT = ['locale', 'ZIRUZI_MENUS_CITY_MANUAL', 'kept_answers'];
await soon(() =>
  assert.deepEqual(
    [...device.storage.keys(), ...device.secureStorage.keys(), ...files.keys()],
    KEPT,
  ),
);
assert.deepEqual(findHer(), []);

async function pressInProfile(name: string, answer: string) {
  await press(mobileNav.profile);
  const button = page.getByRole('button', { name });
  await reach(button);
  await button.click();
  await pressInAlert(answer);
  await see(auth.phoneNumber);
}
