import type { Page, Request } from '@playwright/test';

import { expect, test } from './app';
import { openRoute } from './openRoute';

const BAKERY = 11;

const openDirectory = openRoute('Main', { screen: 'BusinessesTab' });
const openCategory = (categoryId: number) =>
  openRoute('Main', { screen: 'BusinessesTab', params: { categoryId } });

/** What the requests for the list asked for, since the last call. */
function takeAsked({ requests }: { requests: { path: string; query: object }[] }) {
  const asked = requests.filter(({ path }) => path === '/main/business-list');
  requests.length = 0;
  return asked.map(({ query }) => query);
}

const see = (page: Page, text: string | RegExp) =>
  expect(page.getByText(text).filter({ visible: true }).first()).toBeVisible();

/** Until a request has its answer, or nobody waits for it any more. */
const waitForEnd = (page: Page, part: string) => {
  const isIt = (request: Request) => request.url().includes(part);
  return Promise.race([
    page.waitForEvent('requestfinished', isIt),
    page.waitForEvent('requestfailed', isIt),
  ]);
};

test('a bakery is found in three scripts, and its page is one tap away', async ({
  page,
  openApp,
}) => {
  await openApp();
  await openDirectory(page);
  const search = page.getByRole('textbox', { name: 'Search in centers' });
  const bakery = page.getByRole('button', { name: 'Azadi Bakery', exact: true });
  for (const typed of ['azadi', 'مخبز ازادي', 'نانەواخانەی ئا']) {
    await search.fill(typed);
    await expect(bakery.last()).toBeInViewport();
    await expect(page.getByRole('heading', { name: 'Restaurant' })).toBeHidden();
  }
  await bakery.last().click();
  await expect(search).toBeHidden();
  await page.getByRole('button', { name: 'Back' }).filter({ visible: true }).click();
  await search.fill('no such place');
  await see(page, 'No business found');
  await search.fill('');
  await expect(page.getByRole('heading', { name: 'Restaurant' })).toBeVisible();
});

test('a list is narrowed and turned over with one request each, and no late answer undoes it', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp();
  await openDirectory(page);
  await page.getByRole('button', { name: /^Bakery/ }).click();
  await see(page, 'Azadi Bakery');
  expect(takeAsked(backend)).toEqual([
    { language: 'en', sort: 'popular', page: '1', category: String(BAKERY) },
  ]);

  // Without its category, the list has several pages.
  await page.getByRole('button', { name: 'Bakery', exact: true }).click();
  const third = page.getByRole('button', { name: 'Page 3', exact: true });
  await third.click();
  await expect(third).toHaveAttribute('aria-current', 'page');
  backend.faults.add({ path: '/main/business-list', kind: 'slow', ms: 1500, times: 1 });
  const late = waitForEnd(page, 'page=4');
  await page.getByRole('button', { name: 'Page 4', exact: true }).click();
  await page.getByRole('button', { name: 'Filters' }).click();
  takeAsked(backend);
  await page.getByRole('switch', { name: 'Discounted Businesses' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Apply' }).click();
  const discounts = page.getByRole('button', { name: 'Discounted Businesses' });
  await expect(discounts).toBeVisible();
  await late;
  await expect(page.getByRole('button', { name: 'Page 4', exact: true })).toBeHidden();
  expect(takeAsked(backend)).toEqual([
    { language: 'en', sort: 'popular', page: '1', discount: 'true' },
  ]);

  await page.getByRole('button', { name: 'Back' }).filter({ visible: true }).click();
  await see(page, 'Browse by category');
});

test('the panel asks once the customer pauses, and never loses what is typed', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp();
  await openCategory(BAKERY)(page);
  await page.getByRole('button', { name: 'Filters' }).click();
  const field = page.getByRole('textbox', { name: 'Search in products...' });
  await field.click();
  takeAsked(backend);
  await page.keyboard.type('samoon', { delay: 30 });
  await expect.poll(() => takeAsked(backend)).toMatchObject([{ q: 'samoon', page: '1' }]);
  await expect(field).toBeFocused();
  await expect(field).toHaveValue('samoon');
  await page.getByRole('button', { name: 'Clear Filters' }).click();
  await expect(field).toHaveValue('');
});

test('the map names a business without an id by its place in the list, and leads to its contacts', async ({
  page,
  openApp,
  backend,
}) => {
  const data = [
    { name: 'No place' },
    { id: 5, name: 'Sara', lat: '33.3', lon: 44.4 },
    { name: 'Ali Baba Cafe', lat: 33.4, lon: 44.5, phone: '*21*0750#', whatsapp: '0770 123 4567' },
  ];
  backend.faults.add({ path: '/main/business-list', kind: 'reply', body: { data } });
  await openApp();
  await openCategory(BAKERY)(page);
  await page.getByRole('button', { name: 'Map view' }).click();
  const map = page.frameLocator('iframe');
  await expect(map.locator('.leaflet-marker-icon')).toHaveText(['S', 'AB']);
  await map.getByRole('button', { name: 'Ali Baba Cafe' }).click();
  await expect(page.getByRole('heading', { name: 'Ali Baba Cafe' })).toBeVisible();
  await expect(page.getByRole('button', { name: /0750/ })).toBeHidden();
  await page.evaluate(() => {
    window.open = (address) => void (document.title = String(address)) as never;
  });
  await page.getByRole('button', { name: '0770 123 4567' }).click();
  await expect(page).toHaveTitle(/\/9647701234567\?text=Hello/);
  await map.getByRole('button', { name: 'Sara' }).click();
  await page.getByRole('button', { name: 'View Details' }).click();
  await expect(map.locator('.leaflet-marker-icon')).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Map view' })).toBeHidden();
});
