/*
 * Changes prices in the local backend between the moment a customer sees a total and the moment
 * the order is sent. The app must then ask again, and the order that is finally stored must cost
 * what was shown last. Carts are planted in `localStorage` before the app opens, and the changes
 * go straight into the backend's state, without passing through the app. Totals are read from the
 * screen as plain numbers, so they can be compared with the stored orders.
 */
import type { Locator, Page } from '@playwright/test';

import { awardPoints } from '../local-backend/account/points';
import { changeBusiness } from '../local-backend/directory/businesses';
import { findMenu } from '../local-backend/menus/catalogue';
import type { MenuItem } from '../local-backend/menus/menu';
import { totalOf } from '../local-backend/orders/describeOrder';
import { grandTotalOf } from '../local-backend/orders/orderGroups';
import { keepItem } from '../local-backend/owner/menu/ownMenu';
import type { Backend } from '../local-backend/server';
import { expect, test } from './app';
import { deviceNotifications, remindOfCart } from './deviceNotifications';
import { SILVER_CUSTOMER } from './people';

const [GRILL, CAFE] = [101, 106];
const OKRA = { item_id: 1010010, name: 'Okra with rice', price: 7000, qty: 1, businessId: GRILL };
const COFFEE = { item_id: 1060001, name: 'Turkish coffee', price: 2000, qty: 3, businessId: CAFE };

// The chat about an order opens in front of the app, and would take the taps.
test.beforeEach(({ page }) => page.addInitScript(() => void (window.open = () => null)));

test('an order costs what was shown, whatever changes on the way to it', async ({
  page,
  openApp,
  backend,
}) => {
  await keep(page, '@cart_items', { items: [OKRA], businessId: GRILL });
  const device = await deviceNotifications(page);
  // The planted cart remembers 7000 while the backend already says 7500 when the app starts, which
  // is what brings up the notice about changed prices.
  changeItem(backend, OKRA.item_id, { price: 7500 });
  await openApp({ phone: SILVER_CUSTOMER });
  await device.tap(remindOfCart(GRILL));
  await expect(page.getByText('Some prices have changed')).toBeVisible();
  await page.getByRole('checkbox', { name: 'Use Zez Points' }).click();

  // Opens the confirmation and reads its total, but leaves the sending to the caller, so that a
  // change can be slipped in between the two.
  const order = async () => {
    await button(page, 'Place Order').click();
    const total = await readTotal(page, 'Total');
    return { total, send: () => button(page, 'Send now').click() };
  };
  // These are functions because each must run only after its total has been read. They build on
  // one another: 10 percent is taken off the 9000 set before it. Taking away 300 points matters
  // only because the points were switched on above.
  const changes = [
    () => changeItem(backend, OKRA.item_id, { price: 9000 }),
    () => changeItem(backend, OKRA.item_id, { discount: { type: 'percent', value: 10 } }),
    () => raiseDelivery(backend, GRILL, 3500),
    () =>
      awardPoints(
        backend.state.people.find(({ id }) => id === 2)!,
        -300,
        'Spent elsewhere',
      ),
  ];
  for (const change of changes) {
    const { total, send } = await order();
    change();
    await send();
    const question = page.getByRole('dialog').filter({ hasText: 'The price has changed' });
    await expect(question).toBeVisible();
    await question.getByRole('button', { name: 'OK' }).click();
    // The total may go up or down, since the discount lowers it, so only a difference is asked
    // for. It is polled because the new amount arrives some time after the dialog closes.
    await expect.poll(() => readTotal(page, 'Total')).not.toBe(total);
  }

  const before = backend.state.orders.length;
  const { total, send } = await order();
  await send();
  await expect(page.getByText('Order Placed!')).toBeVisible();
  // Comparing whole lists also proves that exactly one order was stored: the questions answered
  // before it left none behind.
  expect(backend.state.orders.slice(before).map(totalOf)).toEqual([total]);
});

test('so does an order from several businesses', async ({ page, openApp, backend }) => {
  // Each line becomes a group of its own and passes its `businessId` on to the group through the
  // spread.
  const groups = [OKRA, COFFEE].map((line) => ({ ...line, items: [line] }));
  await keep(page, '@multi_business_cart_v1', { groups });
  await openApp({ phone: SILVER_CUSTOMER });
  await button(page, 'Multi-business cart').click();
  await button(page, 'Choose an address').click();
  await page.getByRole('dialog').getByRole('radio').first().click();

  for (const change of [
    () => changeItem(backend, COFFEE.item_id, { price: 2500 }),
    () => raiseDelivery(backend, CAFE, 3500),
  ]) {
    const total = await readTotal(page, 'Estimated total');
    change();
    await button(page, 'Place grouped order').click();
    const question = page.getByRole('dialog').filter({ hasText: 'The price has changed' });
    await question.getByRole('button', { name: 'OK' }).click();
    // Both changes make the basket dearer. Three coffees at 2500 instead of 2000, for example, add
    // 1500.
    await expect.poll(() => readTotal(page, 'Estimated total')).toBeGreaterThan(total);
  }

  const before = backend.state.orders.length;
  const total = await readTotal(page, 'Estimated total');
  await button(page, 'Place grouped order').click();
  await expect(page.getByText('Grouped order created')).toBeVisible();
  // The basket is stored as one order for each business, so the new orders are added up before
  // they are compared with the single total on the screen.
  expect(grandTotalOf(backend.state.orders.slice(before))).toBe(total);
});

const button = (page: Page, name: string): Locator => page.getByRole('button', { name }).last();

async function readTotal(page: Page, label: string) {
  // The parent of the label holds the amount too. Everything but digits is dropped, so "3,000 IQD"
  // becomes 3000; a label with a digit in it would spoil the number.
  const amount = page.getByText(label, { exact: true }).last().locator('..');
  return Number((await amount.innerText()).replace(/\D/g, ''));
}

/** As its owner would. */
function changeItem({ state }: Backend, itemId: number, change: Partial<MenuItem>) {
  // An item's id starts with its business: 1010010 / 10000, rounded down, is 101. Ids that break
  // this pattern would find the wrong menu or none.
  const menu = findMenu(state, Math.floor(itemId / 10000))!;
  keepItem(state, menu, { ...menu.find(itemId)!, ...change });
}

/**
 * Replaces the delivery rules with a single one that starts at 0 and has no maximum, so the price
 * holds whatever the cart is worth.
 */
const raiseDelivery = ({ state }: Backend, businessId: number, price: number) =>
  changeBusiness(state, businessId, { deliveryRules: [{ minimum: 0, maximum: null, price }] });

/** The device remembers it from an earlier run. */
const keep = (page: Page, entry: string, content: object) =>
  page.addInitScript(([name, text]) => localStorage.setItem(name, text), [
    entry,
    JSON.stringify(content),
  ] as const);
