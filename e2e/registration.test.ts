import type { Locator, Page } from '@playwright/test';

import { expect, test } from './app';
import { openRoute } from './openRoute';

const NEWCOMER = '+9647500000001';
const PHOTO = 'src/assets/brand/icon.png';

test('a new owner registers a bakery over a bad line, is refused, mends it, and is listed', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp({ phone: NEWCOMER });
  backend.faults.add({ path: '/*', kind: 'fail', every: 4 });
  await openWizard(page);

  // Arabic digits, as an Iraqi keyboard types them.
  await fill(page, 'Business name', 'Nan Bakery');
  await fill(page, 'Phone number', '٠٧٥٠٠٠٠٠٠٠١');
  await expect(page.getByLabel(/^Phone number/)).toHaveValue('07500000001');
  await next(page);
  await expect(page.getByText('Description is required')).toBeVisible();
  await fill(page, 'Business description', 'Warm bread from six in the morning.');
  await pickPhoto(page, page.getByRole('button', { name: 'Upload banner' }));
  await insist(page, 'Your services');

  await reveal(page, page.getByRole('checkbox').first());
  await page.getByRole('checkbox').first().click();
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(1);
  await insist(page, 'Business address');

  await choose(page, 'Province', 'Duhok');
  await choose(page, 'City', 'Duhok');
  await fill(page, 'Address', 'Nohadra Street 12');
  await page.locator('iframe').click({ position: { x: 120, y: 90 } });
  await expect(page.getByLabel('Exact map address')).not.toHaveValue('');
  await insist(page, 'Work samples');

  // The app is closed half way, and goes on where it was.
  await page.reload();
  await page.getByRole('tab', { name: 'Profile' }).click();
  await openWizard(page);
  await expect(page.getByRole('heading', { name: 'Work samples', exact: true })).toBeVisible();
  await addPhoto(page, 'Samoon');
  await addPhoto(page, 'Kulera');
  await insist(page, 'Business gallery');
  await addPhoto(page, 'The oven');
  await insist(page, 'Upload documents');
  await addPhoto(page, 'Licence');
  await insist(page, 'All done');
  await expect(page.getByText('Your submission is under review')).toBeVisible();

  await review(backend.url, { status: 'rejected', reason: 'The licence is cut off.' });
  await openRoute('BusinessManagement', { screen: 'Dashboard' })(page);
  await openWizard(page);
  await expect(page.getByText('The licence is cut off.')).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Upload documents', exact: true })).toBeVisible();
  await addPhoto(page, 'The whole licence');
  await insist(page, 'All done');

  await review(backend.url, { status: 'approved' });
  backend.faults.clear();
  const params = { search: 'Nan Bakery' };
  await openRoute('Main', { screen: 'BusinessesTab', params })(page);
  await expect(page.getByRole('button', { name: /Nan Bakery/ }).first()).toBeVisible();
});

const fill = (page: Page, label: string, value: string) =>
  page.getByLabel(new RegExp(`^${label}( [*(]|$)`)).fill(value);

const next = (page: Page) => page.getByRole('button', { name: 'Next step' }).click();

/** Presses the button again as long as the line fails. Nothing is typed again. */
async function insist(page: Page, step: string) {
  const heading = page.getByRole('heading', { name: step, exact: true });
  await expect(async () => {
    if (!(await heading.isVisible())) await next(page);
    await expect(heading).toBeVisible({ timeout: 3000 });
  }).toPass();
}

async function openWizard(page: Page) {
  await openRoute('BusinessManagement', { screen: 'NewBusiness' })(page);
  await reveal(page, page.getByRole('progressbar'));
}

/** Tries again as long as something can't be loaded. */
async function reveal(page: Page, wanted: Locator) {
  const retry = page.getByRole('button', { name: 'Retry' }).filter({ visible: true });
  await expect(async () => {
    if (await retry.count()) await retry.first().click();
    await expect(wanted).toBeVisible({ timeout: 2000 });
  }).toPass();
}

async function choose(page: Page, field: string, choice: string) {
  const option = page.getByRole('radio', { name: choice, exact: true });
  await page.getByRole('button', { name: new RegExp(`^${field}: `) }).click();
  await reveal(page, option);
  await option.click();
}

async function pickPhoto(page: Page, button: Locator) {
  const chooser = page.waitForEvent('filechooser');
  await button.click();
  await (await chooser).setFiles(PHOTO);
}

async function addPhoto(page: Page, title: string) {
  await pickPhoto(page, page.getByRole('button', { name: /Click to upload image$/ }));
  await page.getByLabel(/^(Title|Document title)/).fill(title);
  await page.getByRole('button', { name: 'Add', exact: true }).click();
  await expect(page.getByRole('button', { name: `Edit ${title}` })).toBeVisible();
}

const review = (url: string, word: object) =>
  fetch(`${url}/control/registration`, { method: 'POST', body: JSON.stringify(word) });
