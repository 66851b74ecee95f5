import assert from 'node:assert';

import { SILVER_CUSTOMER } from '../../../e2e/people';
import { CART } from '../../../e2e/screens/cart';
import { en } from '../../../src/i18n/dictionaries/en';
import { device, done } from '../device';
import { layAside, returnToApp } from '../native/activity';
import { settle, startApp } from '../phone';
import { press, see } from './steps';

// Whoever leaves the phone's location off is asked about it by the map, and by nobody else.
device.location = 'off';
await startApp({ person: SILVER_CUSTOMER, kept: CART });
await press(en.mobileNav.explore);
await see(en.explore.enableLocation);
await press(en.mobileNav.home);
for (let i = 0; i < 3; i++) {
  layAside();
  await returnToApp();
  await settle();
}
await press(en.globalCart.reviewCart);
await see(en.menuPage.change);
await settle();
assert.equal(done.filter((each) => each === 'ASK to switch location on').length, 1);
