import type { Page } from '@playwright/test';

import { expect, test } from './app';

const OWNER = '+9647500000004';

async function openOrders(page: Page) {
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByText('Business Management').click();
  await page.getByRole('button', { name: 'Side menu' }).click();
  await page
    .getByRole('dialog')
    .getByRole('button', { name: /^Orders/ })
    .click();
  await expect(page.getByText('Please confirm or reject them below.')).toBeVisible();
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
  await expect(news).toBeVisible({ timeout: 20_000 });
  await page.getByRole('button', { name: 'OK' }).click();
  backend.faults.clear();

  await page.getByRole('button', { name: 'Confirm', exact: true }).first().dblclick();
  await expect(page.getByText('Order updated')).toBeVisible();
  expect(decisions().map(({ body }) => body)).toEqual([{ status: 'business_confirmed' }]);

  await page.getByRole('button', { name: 'Reject', exact: true }).first().click();
  await expect(page.getByRole('button', { name: 'Reject', exact: true }).first()).toBeDisabled();
  await page.getByPlaceholder('Enter rejection reason...').fill('No bread left');
  await page.getByRole('button', { name: 'Reject', exact: true }).first().click();
  await expect
    .poll(() => decisions().at(-1)?.body)
    .toEqual({
      status: 'rejected',
      rejection_reason: 'No bread left',
    });
});
