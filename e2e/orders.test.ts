/*
 * Follows orders from their placing to their rating, once for a single business and once for three
 * in one group. signInTo places them straight through the backend; then the app opens for the same
 * customer, and openOrders hands the test two tools: move, which advances the order on the server
 * and the browser's clock, and see, which looks for the outcome. followOnMap and rate need the
 * clock that openOrders installs, so they come after it.
 */
import type { Page } from '@playwright/test';

import type { Stage } from '../local-backend/orders/stages';
import type { Backend } from '../local-backend/server';
import { createClient } from '../local-backend/testClient';
import { expect, test } from './app';
import { GOLD_CUSTOMER } from './people';

const HOME = 303;
const GRILL = 105;
const MARKET = 109;
const PHARMACY = 116;

test('an order is followed to the door, and rated', async ({ page, openApp, backend }) => {
  const customer = await signInTo(backend);
  const item = await customer.pickItem(GRILL);
  const { order } = await customer.post(`menu/${GRILL}/orders`, {
    address_id: HOME,
    items: [{ item_id: item, qty: 9 }],
  });
  await openApp({ phone: GOLD_CUSTOMER });
  const { see, move } = await openOrders(page, backend, order.id);
  await see('Pending');

  await move('checked');
  await see('Confirmed');
  await move('taken');
  await see('A delivery driver has been assigned');
  await see(/^About \d minutes$/);
  await expect(page.getByRole('button', { name: 'Call driver' })).toBeVisible();

  await move('collected');
  await see('Your order is on the way');
  await followOnMap(page, backend, order.id);

  // A poll that fails takes nothing away.
  backend.faults.add({ path: '/user/menu-orders*', kind: 'fail' });
  await page.clock.fastForward(5000);
  await see('Could not load your orders');
  await see('Your order is on the way');
  // Cleared before the next stage, because the page learns of that stage by asking the server
  // again.
  backend.faults.clear();

  await move('delivered');
  await see('Your order has been delivered successfully.');
  await expect(page.getByRole('button', { name: 'Call driver' })).toBeHidden();
  await rate(page, order.id);
  // The thanks on the screen could appear without anything being stored, so the backend's own
  // record is checked as well.
  expect(backend.state.orders.find(({ id }) => id === order.id)!.rated).toBe(true);
});

test('an order from three businesses is brought by one driver', async ({
  page,
  openApp,
  backend,
}) => {
  const customer = await signInTo(backend);
  const businesses = await Promise.all(
    [GRILL, MARKET, PHARMACY].map(async (business_id) => ({
      business_id,
      items: [{ item_id: await customer.pickItem(business_id), quantity: 9 }],
    })),
  );
  const key = 'three-businesses';
  // The same key goes into the body and into the Idempotency-Key header.
  const body = {
    idempotency_key: key,
    address_id: HOME,
    payment_method: 'cash_on_delivery',
    businesses,
  };
  const { order_group: group } = await customer.post('menu/order-groups', body, {
    'Idempotency-Key': key,
  });
  await openApp({ phone: GOLD_CUSTOMER });
  const { see, move } = await openOrders(page, backend, group.id);
  await see('One order · 3 restaurants');
  // The parts stand in their group only.
  await expect(page.getByText(`#${group.orders[0].id}`)).toBeHidden();

  await page.getByRole('button', { name: group.public_code }).click();
  await see('0/3 pickups');
  // The group's id moves its three parts together, which takes the count from 0/3 to 3/3.
  await move('collected');
  await see('3/3 pickups');
  // The group's own stage, and what is said of each part.
  await expect(page.getByText('Your order is on the way').filter({ visible: true })).toHaveCount(4);
  await followOnMap(page, backend, group.id);

  await move('delivered');
  await see('Your order has been delivered successfully.');
  // What gets rated is a part of the group, so the prompt is looked for under that part's number
  // and not the group's.
  await rate(page, group.orders[2].id);
});

/** Orders without the app: here it's about what follows. */
async function signInTo(backend: Backend) {
  const { send, signIn } = createClient(() => backend);
  const token = await signIn(GOLD_CUSTOMER);
  return {
    post: (path: string, body: object, headers?: Record<string, string>) =>
      send('POST', `/api/${path}`, body, token, headers),
    /** Something that can be ordered without a choice. */
    async pickItem(businessId: number) {
      const { data } = await send('GET', `/api/menu/${businessId}/items?per_page=80`);
      // The first item that needs no choice and is available now. If none of the 80 fits, find
      // gives undefined and reading its id throws.
      return data.find(
        (item: Record<string, unknown>) =>
          !item.has_variants && !item.has_option_groups && !item.is_combo && item.is_available_now,
      ).id;
    },
  };
}

/** Opens the list of orders, where one of them can be moved on. */
async function openOrders(page: Page, backend: Backend, id: number) {
  // Installed before the list opens, so that the timers the list starts run on the clock that move
  // pushes forward.
  await page.clock.install();
  await page.getByRole('button', { name: 'My Orders' }).click();
  return {
    see: (text: string | RegExp) => expect(page.getByText(text).first()).toBeVisible(),
    async move(stage: Stage) {
      backend.moveOrder(id, stage);
      // The page isn't told of the move; five seconds are skipped so that its next poll falls due.
      await page.clock.fastForward(5000);
    },
  };
}

/** The map moves with the driver, and isn't loaded anew for it. */
async function followOnMap(page: Page, backend: Backend, id: number) {
  const map = page.frameLocator('iframe[title="Live driver location"]');
  const pin = map.locator('.leaflet-marker-icon img');
  // naturalWidth stays 0 until a picture has loaded, so this waits for the pin's image itself and
  // not just for its element.
  await expect
    .poll(() => pin.evaluate((img: HTMLImageElement) => img.naturalWidth))
    .toBeGreaterThan(0);
  const tile = map.locator('.leaflet-tile').first();
  await expect(map.getByRole('tooltip')).toHaveText(/\w/);
  const before = await tile.getAttribute('src');
  // A mark on the frame's document. If the frame were loaded anew, its body would be a fresh one
  // without the mark, and the last check here would fail.
  await map.locator('body').evaluate((body) => (body.dataset.seen = 'yes'));
  backend.moveDriver(id, { lat: 33.4, lon: 44.3 });
  await page.clock.fastForward(5000);
  await expect(tile).not.toHaveAttribute('src', before!);
  await expect(map.locator('body')).toHaveAttribute('data-seen', 'yes');
}

async function rate(page: Page, id: number) {
  // The prompt looks at each return to the app, but only once a minute.
  await page.clock.fastForward(60000);
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  // Matched exactly, since #12 would otherwise also be found in #123.
  await expect(page.getByText(`#${id}`, { exact: true })).toBeVisible();
  await page.getByRole('radio', { name: '5 of 5 stars' }).click();
  await page.getByRole('button', { name: 'Submit feedback' }).click();
  await expect(
    page.getByText(/^(Thank you for your feedback|We have your rating of this order)$/),
  ).toBeVisible();
}
