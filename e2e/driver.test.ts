/*
 * Plays the work of a delivery driver against the local backend, from the start of a shift to the
 * delivery, with an owner and a customer on phones of their own in the first test. The meet
 * functions sign somebody in, install a fake clock and return the actions of hold, which the tests
 * use to press, to see, and to hear news after a jump in time. Some steps bypass the app:
 * createClient sends requests straight to the backend, and faults spoil chosen answers. Tests
 * reset the backend first, then compare the screens with its recorded requests or its state.
 */
import type { Locator, Page } from '@playwright/test';

import type { Backend } from '../local-backend/server';
import { createClient } from '../local-backend/testClient';
import { expect, openApp, test } from './app';
import { openOwnerPanel } from './openOwnerPanel';
import { CART } from './screens/cart';
import { DRIVER, OWNER, SILVER_CUSTOMER } from './people';

// The place from which the driver starts his shift. One test below takes the permission away to
// see the refusal.
test.use({
  geolocation: { latitude: 36.1782, longitude: 44.0301 },
  permissions: ['geolocation'],
});

const NOTE = 'No ice, please';
/** What the customer has in her cart, and says about it, as everybody reads it. */
const ORDER = [NOTE, 'Ayran', '1,000 IQD', 'Zagros Cola', '2,250 IQD', '5,250 IQD'];

test('an order is followed on three phones', async ({ page, context, browser, backend }) => {
  backend.reset();
  // The driver has the test's own page, because context.setGeolocation below must move him. Pages
  // from browser.newPage get a context of their own, so the three sign-ins and carts stay apart.
  const owner = await meetOwner(await browser.newPage(), backend);
  const driver = await meetDriver(page, backend);
  // The button is labelled with the present state: "Off shift" starts a shift, and "On shift"
  // leads to its end.
  await driver.press('Off shift');
  await driver.see('Shift started');
  const customer = await meetCustomer(await browser.newPage(), backend);
  const code = await customer.order();
  // Found anew at each use, so it can be set up before the order reaches the driver, and later
  // finds the same order in the history.
  const card = page.getByRole('group', { name: code });

  // The office looks at each order first.
  backend.moveOrder(Number(code.slice(1)));
  const incoming = owner.card(code);
  await owner.hear('New order received');
  await owner.press('OK');
  await owner.press(code, incoming);
  await incoming.getByRole('button', { name: 'Confirm Order' }).click();
  await customer.hear('Waiting for delivery driver');
  await driver.hear('New delivery order available');
  await allReadTheSame();

  // Pressed within the card, since other orders may offer a button of the same name and press
  // takes the first visible one.
  await driver.press('Accept Delivery', card);
  await expect(card).toContainText('Heading to business');
  await customer.hear('A delivery driver has been assigned');
  await customer.see('Rebwar Salih');
  await owner.hear('Driver accepted and is heading to your business');

  await driver.press('Picked Up Order', card);
  await expect(card).toContainText('Heading to customer');
  await customer.hear('Your order is on the way');
  await owner.hear('Driver picked up the order');
  const place = { latitude: 36.2011, longitude: 44.0022 };
  await context.setGeolocation(place);
  // The phone reports its place in its own time, so the server is asked until the new place is
  // there.
  await expect.poll(() => customer.locate(code)).toEqual(place);
  await expect(customer.map.getByRole('tooltip')).toContainText('Rebwar');

  // Anchored, because a plain "Delivered" would also match "Not delivered".
  await driver.press(/^Delivered$/, card);
  await expect(card).toBeHidden();
  await customer.hear('Your order has been delivered successfully.');
  await owner.hear('Order delivered');
  await page.getByRole('tab', { name: 'Delivery History' }).click();
  await expect(card).toContainText('Delivered');
  await allReadTheSame();
  await customer.rate(code);

  // Called above its declaration, which works because function declarations are hoisted. It needs
  // incoming and card to be set by then.
  async function allReadTheSame() {
    for (const text of ORDER) {
      await customer.see(text);
      await expect(incoming).toContainText(text);
      await expect(card).toContainText(text);
    }
  }
});

test('a driver collects from three businesses, counts the cash, and finds nobody at another door', async ({
  page,
  backend,
}) => {
  // The filter below has to follow the reset, which would bring the orders back, and precede the
  // driver's sign-in, after which the app shows its list. It keeps orders that have a driver or
  // belong to a group, #50222 among them.
  backend.reset();
  // Nothing else is offered: a long list draws only what is near.
  backend.state.orders = backend.state.orders.filter(({ driver, groupId }) => driver || groupId);
  const driver = await meetDriver(page, backend);
  const group = page.getByRole('group', { name: 'ZZ-772' });
  await driver.press('Accept Delivery', group);
  await expect(group.getByText('Not picked up yet')).toHaveCount(3);
  const pickUp = group.getByRole('button', { name: 'Picked up' });
  // Each pick-up takes one button away. Waiting for the new count makes first() the next business
  // on the following round, not the one just pressed.
  for (const left of [2, 1, 0]) {
    await pickUp.first().click();
    await expect(pickUp).toHaveCount(left);
  }

  const amount = group.getByLabel('Amount collected');
  const confirm = group.getByRole('button', { name: 'Confirm delivered & collected' });
  // Already filled with the amount due. A comma makes it unusable and locks the confirmation,
  // while Arabic digits are turned into 21000, more than was due and still accepted.
  await expect(amount).toHaveValue('20500');
  await amount.fill('20,500');
  await expect(confirm).toBeDisabled();
  await amount.fill('٢١٠٠٠');
  await expect(amount).toHaveValue('21000');
  // Two clicks, but the list of requests below may hold one entry.
  await confirm.dblclick();
  await expect(group).toBeHidden();
  expect(sent('/driver/order-groups/772/delivered')).toEqual([
    { collection_confirmed: true, amount_collected: 21000 },
  ]);

  await driver.press('Not delivered', page.getByRole('group', { name: '#50222' }));
  await driver.press('Customer did not answer');
  await driver.see('Recorded as not delivered');
  await driver.see('No delivery orders right now.');
  expect(sent('/driver/orders/50222/not-delivered')).toEqual([{ reason: 'no_answer' }]);
  const history = page.getByRole('tab', { name: 'Delivery History' });
  // Under a window that is just leaving, a tab takes no tap.
  await expect(async () => {
    await history.click();
    // The short limit matters: a tap that went nowhere is noticed after a second, and toPass then
    // taps again.
    await expect(history).toHaveAttribute('aria-selected', 'true', { timeout: 1000 });
  }).toPass();
  await expect(page.getByRole('group', { name: '#50222' })).toContainText('Not delivered');

  // Gives the bodies of all requests to exactly this path, so comparing with a list checks content
  // and number at once. Recorded paths lack the "/api" that requests through createClient carry.
  function sent(path: string) {
    return backend.requests.filter((request) => request.path === path).map(({ body }) => body);
  }
});

test('a shift needs a place, follows dispatch, and says only what is true', async ({
  page,
  context,
  backend,
}) => {
  backend.reset();
  await context.clearPermissions();
  const driver = await meetDriver(page, backend);
  await driver.press('Off shift');
  await driver.see('Location permission is required to start your shift');
  await driver.press('OK');
  // The prefix covers a start of the shift but not "/driver/shift/current", which the app may ask
  // for at any time.
  expect(backend.requests.filter(({ path }) => path.startsWith('/driver/shift/s'))).toEqual([]);

  await context.grantPermissions(['geolocation']);
  await driver.press('Off shift');
  await driver.see('On shift');
  const { send } = createClient(() => backend);
  // Ends the shift from outside the app. The driver leaves the screen and opens it again, and must
  // find "Off shift" there.
  await send('POST', '/control/delivery', { endShift: true });
  await driver.press('Back');
  await driver.press('Delivery Management');
  await driver.press('Off shift');

  // He still has something to bring, and is followed to the door.
  const note = page.getByText('Location sharing stopped.');
  await driver.press('On shift');
  await driver.see('You still have an order to deliver.');
  await driver.press('End', page.getByRole('dialog'));
  await driver.see('Shift ended');
  // The note stays away while an order is still open. It comes after the second shift, which ends
  // with nothing left to deliver.
  await expect(note).toBeHidden();
  await page.getByRole('tab', { name: 'Active Delivery' }).click();
  await driver.press(/^Delivered$/);
  await driver.see('No delivery orders right now.');
  await driver.press('Off shift');
  await driver.press('On shift');
  await expect(note).toBeVisible();
});

test('a driver at work is seen again when the first answer is lost, and ends the shift by leaving', async ({
  page,
  backend,
}) => {
  backend.reset();
  const { send, signIn } = createClient(() => backend);
  // Starts the shift on the server alone, so the app can learn of it by no other way than asking.
  await send('POST', '/api/driver/shift/start', {}, await signIn(DRIVER));
  // Fails one request, the first one the app makes for the shift. The five seconds that hear skips
  // bring the next one, which is answered.
  backend.faults.add({ path: '/driver/shift/current', kind: 'fail', times: 1 });
  const driver = await meetDriver(page, backend);
  await driver.hear('On shift');

  await driver.press('Back');
  await driver.press('Logout');
  await driver.see("You're still on shift. If you log out, your shift ends.");
  // The dialog has a "Logout" of its own, and pressing without it could hit the button behind.
  await driver.press('Logout', page.getByRole('dialog'));
  await driver.see('Login to User Panel');
  // Asks the server, since after leaving, the screen shows nothing of the shift. The app's session
  // is over, so this needs a sign-in of its own.
  const shift = await send('GET', '/api/driver/shift/current', undefined, await signIn(DRIVER));
  expect(shift).toMatchObject({ on_shift: false });
});

test('a driver whose line breaks hears what the server did, and takes no step twice', async ({
  page,
  backend,
}) => {
  backend.reset();
  const driver = await meetDriver(page, backend);
  // The server carries out the request but its answer never arrives. The two times are used up by
  // accepting #50218 and by giving up #50222.
  backend.faults.add({ path: '/driver/orders/*', method: 'POST', kind: 'lost', times: 2 });
  const order = page.getByRole('group', { name: '#50218' });
  await driver.press('Accept Delivery', order);
  await expect(order).toContainText('Heading to business');
  const other = page.getByRole('group', { name: '#50222' });
  await driver.press('Not delivered', other);
  await driver.press('Customer did not answer');
  await driver.see('Recorded as not delivered');
  await expect(other).toBeHidden();
  await expect(page.getByText('Why was it not delivered?')).toBeHidden();
  // Each step may appear once. A repeated request after the lost answer would add a second entry.
  // Posts without "/orders/" in their path are left out.
  const posted = backend.requests.filter(({ method }) => method === 'POST');
  expect(posted.map(({ path }) => path).filter((path) => path.includes('/orders/'))).toEqual([
    '/driver/orders/50218/accept',
    '/driver/orders/50222/not-delivered',
  ]);
});

/** The app on somebody's phone. */
function hold(page: Page) {
  // A text may also stand in a screen that is hidden beneath, so hidden matches are dropped before
  // the first one is taken.
  const see = (text: string | RegExp) =>
    expect(page.getByText(text).filter({ visible: true }).first()).toBeVisible();
  return {
    see,
    /** The app asks for news every few seconds, and nobody waits for that here. */
    async hear(text: string) {
      // Jumps once and then waits in real time for the text. It relies on the clock that the meet
      // functions install.
      await page.clock.fastForward(5000);
      await see(text);
    },
    press: (name: string | RegExp, within: Page | Locator = page) =>
      within.getByRole('button', { name }).filter({ visible: true }).first().click(),
  };
}

async function meetDriver(page: Page, backend: Backend) {
  await openApp(page, backend, { phone: DRIVER });
  await page.clock.install();
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByRole('button', { name: 'Delivery Management' }).click();
  return hold(page);
}

async function meetOwner(page: Page, backend: Backend) {
  await openApp(page, backend, { phone: OWNER });
  await page.clock.install();
  const owner = hold(page);
  await openOwnerPanel(page);
  await owner.press('Side menu');
  // The rest of the name is left open, as the entry may carry more than the word itself.
  await owner.press(/^Orders/, page.getByRole('dialog'));
  await owner.see('can be confirmed or rejected below.');
  return { ...owner, card: (code: string) => page.getByRole('group', { name: code }) };
}

async function meetCustomer(page: Page, backend: Backend) {
  // The cart is handed over as an argument, because the function runs in the page and cannot reach
  // variables of the test. Frames such as the map also run it, and the comparison with top keeps
  // them from writing.
  await page.addInitScript((cart) => {
    if (window === top) localStorage.setItem('@cart_items', JSON.stringify(cart));
  }, CART['@cart_items']);
  await openApp(page, backend, { phone: SILVER_CUSTOMER });
  await page.clock.install();
  const { see, hear, press } = hold(page);
  const { send, signIn } = createClient(() => backend);
  return {
    see,
    hear,
    /** Orders what is in the cart, and opens the order to follow it. */
    async order() {
      await press('Review cart');
      await page.getByPlaceholder('Notes (optional)').fill(NOTE);
      await press('Place Order');
      await press('Send now');
      const placed = page.getByRole('dialog').getByText(/^#\d+$/);
      // Keeps the sign in front, as in "#50218", because cards and buttons are named that way.
      // Callers cut it off with slice(1) where a number is needed.
      const code = (await placed.textContent())!;
      await page.getByRole('dialog').getByText('Close', { exact: true }).click();
      await press('Back');
      await press('My Orders');
      await page.getByRole('button', { name: code }).click();
      return code;
    },
    map: page.frameLocator('iframe[title="Live driver location"]'),
    /** Where her map finds the driver. */
    async locate(code: string) {
      const path = `/api/orders/${code.slice(1)}/driver-location`;
      const { location } = await send('GET', path, undefined, await signIn(SILVER_CUSTOMER));
      // Renamed to the form that setGeolocation takes, so both can be compared directly. Before
      // the driver has sent a place, both values are undefined, which equals no place, and the
      // poll goes on.
      return { latitude: location?.lat, longitude: location?.lng };
    },
    async rate(code: string) {
      // The app looks once a minute whether an order waits to be rated.
      await page.clock.fastForward(60000);
      await expect(page.getByRole('dialog').getByText(code)).toBeVisible();
      await page.getByRole('radio', { name: '5 of 5 stars' }).click();
      await press('Submit feedback');
      // Either sentence will do: the thanks, or the notice that the rating is already there.
      await see(/^(Thank you for your feedback|We have your rating of this order)$/);
    },
  };
}
