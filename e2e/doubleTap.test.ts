/*
 * Drives the app through double taps in which the first tap puts something new under the finger,
 * and checks what the second one does there. A test seeds the cart where it needs one, opens the
 * app, and measures a point with middleOf before anything changes. tapTwice then clicks that
 * point, waits for the change the test names, and presses again through secondTap. Points are
 * plain page coordinates, so the second tap hits whatever lies there by then. The outcome is read
 * from the screen, or from the number of orders in the backend.
 */
import type { Locator, Page } from '@playwright/test';

import { expect, test } from './app';
import { deviceNotifications, remindOfCart } from './deviceNotifications';
import { openMenu } from './openOwnerPanel';
import { OWNER, SILVER_CUSTOMER } from './people';
import { standStill } from './standStill';

const CUSTOMER = { phone: SILVER_CUSTOMER };
const OKRA = { item_id: 1010010, name: 'Okra with rice', price: 7000, qty: 1, businessId: 101 };
/**
 * Differs from OKRA in id, name and price but shares its business 101, so both fit into one cart
 * as two separate lines.
 */
const KUBBA = { ...OKRA, item_id: 1010012, name: 'Kubba', price: 6000 };
const COFFEE = { item_id: 1060001, name: 'Turkish coffee', price: 2000, qty: 3, businessId: 106 };

interface Point {
  x: number;
  y: number;
}

/**
 * Taps twice at one place. The second tap comes when the first has brought something else there, as
 * it does on a quick phone.
 */
async function tapTwice(page: Page, { x, y }: Point, change: () => Promise<unknown>) {
  // A raw click at coordinates, not a locator's click, which would look up its target again and
  // wait until it could be clicked.
  await page.mouse.click(x, y);
  await change();
  await secondTap(page, { x, y });
}

/**
 * A click count of 2 makes the browser report this press as the second of a double click. Without
 * it the press would look like a fresh single click, and the app could not tell the two apart. It
 * can also stand alone, as the tail of a tap made elsewhere.
 */
async function secondTap(page: Page, { x, y }: Point) {
  await page.mouse.move(x, y);
  await page.mouse.down({ clickCount: 2 });
  await page.mouse.up({ clickCount: 2 });
}

/** Its taps are felt a fifth of a second apart, however long the machine takes between them. */
async function quickFinger(page: Page) {
  // Touches with a chosen time need the DevTools protocol, which ties this helper to Chromium.
  const device = await page.context().newCDPSession(page);
  // In seconds, as the protocol expects. Each tap adds 0.2 before it sends, so start and end of a
  // touch bear the same time, and the next tap is 0.2 later even if the test waited two seconds in
  // between. Both taps must therefore come from one quickFinger call.
  let timestamp = Date.now() / 1000;
  return async (point: Point) => {
    timestamp += 0.2;
    for (const type of ['touchStart', 'touchEnd'] as const) {
      // The protocol wants no points left at the end of a touch.
      const touchPoints = type === 'touchStart' ? [point] : [];
      await device.send('Input.dispatchTouchEvent', { type, touchPoints, timestamp });
    }
  };
}

/** The middle of something that stands still, or another point between its left and right. */
async function middleOf(target: Locator, share = 0.5): Promise<Point> {
  // A trial click goes through all of Playwright's waiting (visible, still, enabled, not covered)
  // without pressing. Measuring earlier could give a place the target is just leaving.
  await target.click({ trial: true });
  const { x, y, width, height } = (await target.boundingBox())!;
  // A button at x 20 with width 200 gives x 120 for the default share, and x 170 for 0.75. The
  // height is always halved.
  return { x: x + width * share, y: y + height / 2 };
}

/**
 * A name given as a string matches any part of the label, so several buttons may fit. The last one
 * in the document is taken.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();

test('twice on "Place Order" brings the review, and sends nothing yet', async ({
  page,
  openApp,
  backend,
}) => {
  await openCart(page, openApp);
  // Compared with the count at the end, since the backend may hold orders from the start.
  const before = backend.state.orders.length;
  const placeOrder = button(page, 'Place Order');
  await expect(placeOrder).toBeEnabled();
  // Right of the middle, because the middle falls between the two buttons of the review, which the
  // touch test below covers.
  const place = await middleOf(placeOrder, 0.75);
  await tapTwice(page, place, () => button(page, 'Send now').waitFor());
  await button(page, 'Back to edit').click();
  await expect(placeOrder).toBeVisible();
  expect(backend.state.orders).toHaveLength(before);
});

test.describe('with a finger', () => {
  test.use({ hasTouch: true, isMobile: true });

  test('in the middle of "Place Order", between the two buttons that come there', async ({
    page,
    openApp,
    backend,
  }) => {
    await openCart(page, openApp);
    const before = backend.state.orders.length;
    await expect(button(page, 'Place Order')).toBeEnabled();
    const place = await middleOf(button(page, 'Place Order'));
    const tap = await quickFinger(page);
    await tap(place);
    await button(page, 'Send now').waitFor();
    // The browser looks for the button that is nearest to a finger.
    await tap(place);
    await button(page, 'Back to edit').click();
    await expect(button(page, 'Place Order')).toBeVisible();
    expect(backend.state.orders).toHaveLength(before);
  });
});

test('twice on the bin of a line takes out that line alone', async ({ page, openApp }) => {
  await openCart(page, openApp);
  const bins = page.getByRole('dialog').getByRole('button', { name: 'Delete' });
  await expect(bins).toHaveCount(2);
  // Once the first line is gone, the other may move up under the same point. Waiting for one bin
  // makes sure that the second tap comes after that.
  await tapTwice(page, await middleOf(bins.first()), () => expect(bins).toHaveCount(1));
  // Works only while a line is left, so it fails if the second tap emptied the cart.
  await button(page, 'Increase quantity').click();
  await expect(page.getByRole('dialog').getByText('Kubba')).toBeVisible();
});

test('twice on an address chooses it, and orders nothing beneath', async ({
  page,
  openApp,
  backend,
}) => {
  // Each group takes over the fields of its line, among them businessId, and holds that line as
  // its one item. This gives two groups, for 101 and 106.
  const groups = [OKRA, COFFEE].map((line) => ({ ...line, items: [line] }));
  await keep(page, '@multi_business_cart_v1', { groups });
  await openApp(CUSTOMER);
  // Set before an order could go out. An order without an answer keeps the button locked until the
  // check at the end, where a quick answer might have unlocked it again.
  backend.faults.add({ path: '/menu/order-groups', kind: 'silent' });
  await button(page, 'Multi-business').click();
  const placeOrder = button(page, 'Place grouped order');
  // Measured before the addresses open above it. The taps go 8 pixels below the button's upper
  // edge, to a point that an address covers first and the button afterwards.
  const { x, y, width } = (await placeOrder.boundingBox())!;
  await button(page, 'Choose').click();
  const addresses = page.getByRole('dialog').getByRole('radio');
  // Called for its waiting alone: the addresses have to stand still before the taps.
  await middleOf(addresses.last());
  await tapTwice(page, { x: x + width / 2, y: y + 8 }, () => expect(addresses).toHaveCount(0));
  // An order on its way would lock it.
  await expect(placeOrder).toBeEnabled();
});

test('twice on a category opens its businesses, not the first of them', async ({
  page,
  openApp,
}) => {
  await openApp();
  const restaurants = page.getByRole('button', { name: /^Restaurant/ });
  await tapTwice(page, await middleOf(restaurants), () =>
    page.getByText('Dukan Kebab House').last().waitFor(),
  );
  // One step back must lead to the categories. Had the second tap opened a business, it would lead
  // to the list instead.
  await button(page, 'Back').click();
  await expect(restaurants).toBeVisible();
});

test('twice on "Hide" hides a dish, and doesn’t show it again', async ({ page, openApp }) => {
  await openApp({ phone: OWNER });
  await openMenu(page, 101, 'Items');
  await page.getByRole('button', { name: /From the pot \d/ }).click();
  const show = button(page, 'Show: Dolma');
  await tapTwice(page, await middleOf(button(page, 'Hide: Dolma')), () =>
    expect(show).toBeEnabled(),
  );
  // The button could still be right for a moment after the second tap. Checking again once the
  // page is quiet catches a change that comes late.
  await standStill(page);
  await expect(show).toBeEnabled();
});

test('twice on the plus of a card adds two', async ({ page, openApp }) => {
  const device = await deviceNotifications(page);
  await openApp(CUSTOMER);
  await device.tap(remindOfCart(108));
  const plus = page.getByRole('button', { name: /^Add to Cart: / }).first();
  const less = button(page, 'Decrease quantity');
  // What was bought before comes later, and moves the cards down.
  await plus.waitFor();
  await standStill(page);
  // Here the second tap has to count, unlike in the tests above: waiting for the minus button
  // shows that the first was taken, and the number beside it must then be 2, not 1.
  await tapTwice(page, await middleOf(plus), () => less.waitFor());
  await expect(less.locator('..')).toHaveText('2');
});

test('twice on "Add to Cart" adds a combo, and asks for nothing more', async ({
  page,
  openApp,
}) => {
  const device = await deviceNotifications(page);
  await openApp(CUSTOMER);
  await device.tap(remindOfCart(101));
  await button(page, /Choose your combo/).click();
  const sheet = page.getByRole('dialog');
  for (const choice of ['Lamb tikka', 'Hummus']) {
    await sheet.getByRole('radio', { name: choice }).click();
  }
  await sheet.getByText('Step 3 of 3').waitFor();
  const add = await middleOf(button(page, /^Add to Cart — /));
  // After adding, the sheet begins a new combo at step 1, so the second tap meets the button of a
  // combo with nothing chosen, which would answer "Please complete".
  await tapTwice(page, add, () => sheet.getByText('Step 1 of 3').waitFor());
  await expect(sheet.getByRole('button', { name: /^Open cart/ })).toHaveText('1');
  await expect(sheet.getByText('Please complete')).toBeHidden();
});

test('a question is answered by a tap that was meant for it, and nothing behind it', async ({
  page,
  openApp,
}) => {
  // The cart belongs to business 101, so adding from another one raises the question.
  await keep(page, '@cart_items', { items: [OKRA], businessId: 101 });
  await openApp(CUSTOMER);
  await page.getByText('Baraka Market').last().click();
  const question = page.getByRole('dialog');
  await button(page, /^Add to Cart: /).click();

  // No first tap at this place: the press counts as the end of a double tap on "Add to Cart", and
  // the question must not take it for an answer.
  await secondTap(page, await middleOf(question.getByRole('button', { name: 'Start a new cart' })));
  await expect(question).toBeVisible();

  const keepCart = await middleOf(question.getByRole('button', { name: 'Keep current cart' }));
  // The first tap answers and closes the question, the second falls on what was behind it. The
  // okra must still be in the cart afterwards.
  await tapTwice(page, keepCart, () => expect(question).toBeHidden());
  await button(page, 'View cart').click();
  await expect(page.getByRole('dialog').getByText('Okra with rice')).toBeVisible();
});

/** With two lines of one piece each. */
async function openCart(page: Page, openApp: (start: typeof CUSTOMER) => Promise<void>) {
  // Has to come before openApp, because the entry is written by a script that runs as a page
  // loads. It runs again at each later load and would overwrite what the app had stored.
  await keep(page, '@cart_items', { items: [OKRA, KUBBA], businessId: 101 });
  const device = await deviceNotifications(page);
  await openApp(CUSTOMER);
  await device.tap(remindOfCart(101));
}

/** The device remembers it from an earlier run. */
const keep = (page: Page, entry: string, content: object) =>
  page.addInitScript(([name, text]) => localStorage.setItem(name, text), [
    entry,
    JSON.stringify(content),
  ] as const);
