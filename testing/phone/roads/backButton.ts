import assert from 'node:assert';

import { SILVER_CUSTOMER } from '../../../e2e/people';
import { CART } from '../../../e2e/screens/cart';
import { en } from '../../../src/i18n/dictionaries/en';
import { done } from '../device';
import { keyboardHeight } from '../native/keyboard';
import { openWindows, pressBack } from '../native/windows';
import { page } from '../page';
import { startApp } from '../phone';
import { press, see } from './steps';

await startApp({ person: SILVER_CUSTOMER, language: 'en', kept: CART });
await press(en.globalCart.reviewCart);
await press(en.menuPage.change);
await press(en.addresses.addNewAddress);
await page.getByRole('textbox').first().fill('Home');
await see(en.addresses.addNewAddress);
assert.notEqual(keyboardHeight(), 0);

/** What is there after each press: the keyboard, windows, and the screen below them. */
const left = async () => [keyboardHeight() > 0, openWindows().length, done.includes('EXIT')];
for (const expected of [
  [false, 2, false],
  [false, 1, false],
  [false, 0, false],
  [false, 0, false],
  [false, 0, true],
]) {
  await pressBack();
  assert.deepEqual(await left(), expected);
}
