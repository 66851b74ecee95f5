/*
 * Drives the order screen of the owner panel in a browser, and checks both what the page says and
 * what reaches the local backend. Each test signs in as the owner, goes to the orders and waits
 * until a first order stands there, so that a later change can be told from the first load. New
 * orders are posted by the test process and not by the page, which has to find out by itself.
 * Faults and held answers are set just before the step they are meant for.
 */
import type { Page } from '@playwright/test';

import { createClient } from '../local-backend/testClient';
import { expect, holdAnswers, test } from './app';
import { openOwnerPanel } from './openOwnerPanel';
import { OWNER } from './people';

async function openOrders(page: Page) {
  await openOwnerPanel(page);
  await openFromDrawer(page, /^Orders/);
  // What the first list holds is no news, and the count above it can come earlier.
  await expect(page.getByRole('button', { name: 'Confirm Order' }).first()).toBeVisible();
}

/**
 * Screens left behind can keep a menu button of their own in the page, and a click on several
 * matches fails, so the visible one is taken.
 */
async function openFromDrawer(page: Page, name: RegExp) {
  await page.getByRole('button', { name: 'Side menu' }).filter({ visible: true }).click();
  await page.getByRole('dialog').getByRole('button', { name }).click();
}

test('an owner hears of a new order, confirms one and refuses another, each once', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp({ phone: OWNER });
  await openOrders(page);
  const decisions = () => backend.requests.filter(({ method }) => method === 'PUT');

  // One of three answers is lost.
  backend.faults.add({ path: '/panel/*', kind: 'fail', every: 3 });
  await fetch(`${backend.url}/control/new-order`, { method: 'POST', body: '{}' });
  const news = page.getByText('New order received');
  await expect(news).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  backend.faults.clear();

  // Two quick clicks must lead to a single PUT, which the list of one body below proves.
  await page.getByRole('button', { name: 'Confirm Order' }).first().dblclick();
  await expect(page.getByText('Order updated')).toBeVisible();
  expect(decisions().map(({ body }) => body)).toEqual([{ status: 'business_confirmed' }]);

  await page.getByRole('button', { name: 'Reject', exact: true }).first().click();
  // The first press opened the form, whose own button stays disabled while no reason is given.
  await expect(page.getByRole('button', { name: 'Reject', exact: true }).first()).toBeDisabled();
  await page.getByPlaceholder('Enter rejection reason...').fill('No bread left');
  await page.getByRole('button', { name: 'Reject', exact: true }).first().click();
  // Until the refusal arrives the last PUT is still the confirmation, so the check is repeated.
  await expect
    .poll(() => decisions().at(-1)?.body)
    .toEqual({
      status: 'rejected',
      rejection_reason: 'No bread left',
    });
});

test('an order is heard behind other screens, however long they are in front', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp({ phone: OWNER });
  await page.clock.install();
  await openOrders(page);
  await openFromDrawer(page, /^Accounting/);
  await page.clock.runFor(1000);
  // Minutes and seconds: six minutes pass in one jump, in which a due timer fires at most once.
  // With runFor it fires each time it is due.
  await page.clock.fastForward('06:00');
  await openFromDrawer(page, /^Change Language/);
  await page.clock.runFor(1000);
  await page.getByRole('radio', { name: 'Kurdish' }).click();
  await page.clock.runFor(6000);

  await fetch(`${backend.url}/control/new-order`, { method: 'POST', body: '{}' });
  await page.clock.runFor(6000);
  await expect(page.getByText('داواکارییەکی نوێ گەیشت')).toBeVisible();
});

test('an owner who looks elsewhere meanwhile hears that an order was not confirmed', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp({ phone: OWNER });
  await openOrders(page);
  backend.faults.add({ method: 'PUT', path: '/panel/*', kind: 'fail', status: 422 });
  // The failed answer is held back until another state is chosen in the list, so the message can't
  // depend on the order still being in view.
  const release = await holdAnswers(page, '/panel/business/menu/orders/*');
  await page.getByRole('button', { name: 'Confirm Order' }).first().click();
  await page.getByText('All Orders').click();
  await page.getByRole('radio', { name: 'Delivered', exact: true }).click();
  release();
  await expect(page.getByText('Error updating order')).toBeVisible();
});

test('an order keeps its currency when that of the menu changes', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp({ phone: OWNER });
  const { send, signIn } = createClient(() => backend);
  const dollars = { business_id: 101, currency: 'USD' };
  await send('PUT', '/api/panel/business/menu/settings', dollars, await signIn(OWNER));
  await openOrders(page);
  // A price in dinars is awaited first, because a list that is still empty would have no dollars
  // in it either.
  const expectDinars = async () => {
    await expect(
      page
        .getByText(/^[\d,]+ IQD$/)
        .filter({ visible: true })
        .first(),
    ).toBeVisible();
    await expect(page.getByText(/^\$[\d,.]+$/).filter({ visible: true })).toHaveCount(0);
  };
  await expectDinars();
  await openFromDrawer(page, /Manage your business menu/);
  await page.getByRole('button', { name: '#101' }).click();
  await page.getByRole('radio', { name: 'Orders' }).click();
  await expectDinars();
});
