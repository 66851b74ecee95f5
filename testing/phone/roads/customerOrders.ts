import { SILVER_CUSTOMER } from '../../../e2e/people';
import { multiBusiness as basket } from '../../../src/i18n/dictionaries/ar/multiBusiness';
import { ask } from '../backend';
import { leaveApp, returnToApp, wait } from '../native/activity';
import { pressInAlert } from '../native/alerts';
import { page } from '../page';
import { startApp } from '../phone';
import { hear, press, see } from './steps';

/** Ayran and fish soup, from two businesses. */
const groups = [1010019, 1050004].map((item_id) => {
  const businessId = Math.floor(item_id / 10000);
  return { businessId, items: [{ businessId, item_id, name: 'Soup', price: 3000, qty: 4 }] };
});
const kept = { '@multi_business_cart_v1': { groups } };
await startApp({ person: SILVER_CUSTOMER, language: 'ar', kept });
await press(basket.multiCart);
await press(basket.chooseAddress);
await page.getByRole('radio').first().click();

// She puts the phone away while the order is on its way, and learns later what became of it.
await ask('/control/faults', {
  method: 'POST',
  path: '/menu/order-groups',
  kind: 'slow',
  ms: 1500,
});
await press(basket.placeOrder);
await hear(/^POST .*order-groups$/);
leaveApp();
await wait(3000);
await returnToApp();
await pressInAlert('OK');
await see(basket.oneOrder);
