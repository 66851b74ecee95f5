/*
 * Searches, filters and browses the directory of businesses, and checks both the screen and the
 * requests behind it. Many tests provoke a race or a failure through `backend.faults` and then
 * make sure that an outdated answer changes nothing. `takeAsked` hands over the queries received
 * for an address since it was last called, so a call whose result is ignored clears the record
 * before the step that counts. `openRoute` returns functions that take the page, which is why the
 * helpers below are called with it afterwards.
 */
import type { Page, Request } from '@playwright/test';

import { expect, takeAsked, test } from './app';
import { openRoute } from './openRoute';
import { standStill } from './standStill';

const BAKERY = 11;
/**
 * A string, unlike the category, because it is compared with a value from a query, where
 * everything is text.
 */
const BAGHDAD = '41';
const LIST = '/main/business-list';

const openHome = openRoute('Main', { screen: 'HomeTab' });
const openDirectory = openRoute('Main', { screen: 'BusinessesTab' });
const openCategory = (categoryId: number) =>
  openRoute('Main', { screen: 'BusinessesTab', params: { categoryId } });

/**
 * Takes the first visible match, so a text that occurs several times, or also on a hidden screen,
 * is no error.
 */
const see = (page: Page, text: string | RegExp) =>
  expect(page.getByText(text).filter({ visible: true }).first()).toBeVisible();

/** Until a request has its answer, or nobody waits for it any more. */
const waitForEnd = (page: Page, part: string) => {
  // Call it before the request can end, since it notices only later events. A request that the app
  // abandons counts as ended, so the tests hold whether an outdated request is cancelled or its
  // answer ignored.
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
  // The label stays English whatever is typed, so the same button must be found for the Latin, the
  // Arabic and the Kurdish spelling.
  const bakery = page.getByRole('button', { name: /Azadi Bakery.*Erbil/ });
  for (const typed of ['azadi', 'مخبز ازادي', 'نانەواخانەی ئا']) {
    await search.fill(typed);
    await expect(bakery.last()).toBeInViewport();
    // The headings of the categories give way to results while something is being searched for,
    // and return once the field is empty.
    await expect(page.getByRole('heading', { name: 'Restaurant' })).toBeHidden();
  }
  await bakery.last().click();
  await expect(page.getByRole('heading', { name: 'Azadi Bakery' })).toBeVisible();
  await page.getByRole('button', { name: 'Back' }).filter({ visible: true }).click();
  await search.fill('no such place');
  await see(page, 'No business found');
  await search.fill('');
  await expect(page.getByRole('heading', { name: 'Restaurant' })).toBeVisible();
});

test('the home screen shows what stands in its search bar, whichever answer comes last', async ({
  page,
  openApp,
  backend,
}) => {
  const search = page.getByRole('textbox', { name: 'Search in centers' });
  const heading = (name: string) => page.getByRole('heading', { name, exact: true });
  const askedFor = () =>
    backend.requests
      .filter(({ path }) => path === '/main/categories-with-businesses')
      .map(({ query }) => (query as Record<string, string>).q);
  await openApp();
  await openHome(page);
  await expect(heading('Cafe')).toBeVisible();
  // Emptied in place, so that the backend goes on writing to the same list and the requests made
  // on opening do not count.
  backend.requests.length = 0;
  await search.click();
  await page.keyboard.type('pizza', { delay: 20 });
  await expect(heading('Cafe')).toBeHidden();
  await expect(heading('Restaurant')).toBeVisible();
  // Five keys, 20 ms apart, lead to one request with the whole word. A request for each key would
  // give "p", "pi" and so on.
  expect(askedFor()).toEqual(['pizza']);

  backend.faults.add({ path: '/main/categories-with-businesses', kind: 'slow', ms: 1000 });
  const late = waitForEnd(page, 'q=coffee');
  await search.fill('coffee');
  // The request for coffee must be on its way before the field is emptied. Otherwise the app might
  // never send it, and there would be no late answer to test.
  await page.waitForRequest(/q=coffee/);
  await search.fill('');
  await late;
  await expect(heading('Cafe')).toBeVisible();
  await expect(heading('Market')).toBeVisible();

  // Faults remain until they are cleared or used up, so the slow one has to go before the failing
  // one is added.
  backend.faults.clear();
  backend.faults.add({ path: '/main/categories-with-businesses', kind: 'fail' });
  await search.fill('bakery');
  await see(page, 'Network Error');
  backend.faults.clear();
  await page.getByRole('button', { name: 'Retry' }).filter({ visible: true }).click();
  await expect(heading('Bakery')).toBeVisible();
});

test('after a lost connection, one press brings back the businesses and the categories', async ({
  page,
  openApp,
  backend,
}) => {
  // Added before the app opens, so that its very first requests for the directory fail.
  backend.faults.add({ path: '/main/*', kind: 'fail' });
  await openApp();
  await openDirectory(page);
  const gym = page.getByRole('button', { name: /^Gym/ });
  // Pet Shop appears although everything under `/main/` fails, so the app has it without the
  // backend. Gym is missing until the retry, which makes it the sign that the real categories have
  // arrived.
  await see(page, 'Pet Shop');
  await expect(gym).toBeHidden();
  backend.faults.clear();
  await page.getByRole('button', { name: 'Retry' }).filter({ visible: true }).last().click();
  await expect(page.getByRole('heading', { name: 'Cafe' })).toBeVisible();
  await expect(gym).toBeVisible();
});

test('a row begins with what a search finds best, however far it was moved', async ({
  page,
  openApp,
}) => {
  await openApp();
  await openDirectory(page);
  // How far the row that contains this business has been moved sideways; 0 means that it shows its
  // beginning.
  const place = (business: string) =>
    page
      .locator('[style*="scroll-snap-type"]')
      .filter({ visible: true, hasText: business })
      .filter({ has: page.getByRole('button', { name: 'View' }) })
      .evaluate(({ scrollLeft }) => scrollLeft);
  await see(page, 'Duhok Dam Burger');
  const next = page.getByRole('button', { name: 'Next', exact: true }).filter({ visible: true });
  // Behind the markets.
  await next.nth(1).press('Enter');
  // At rest, the second stands where the first one stood.
  const second = page.getByRole('button', { name: /Tigris Masgouf/ }).filter({ visible: true });
  // Waits until the movement is over. Searching earlier could find the row still near its start,
  // and the test would prove nothing.
  await expect.poll(async () => (await second.boundingBox())!.x).toBeLessThan(18);
  await page.getByRole('textbox', { name: 'Search in centers' }).fill('house');
  await expect.poll(() => place('Dukan Kebab House')).toBe(0);
});

test('cities count once they are applied, and go one by one or together', async ({
  page,
  openApp,
}) => {
  // Matches a text that is the city alone or ends in a comma and the city, but not a business with
  // the city in its name.
  const place = (city: string) => page.getByText(new RegExp(`(^|, )${city}$`)).first();
  const apply = page.getByRole('button', { name: 'Apply' });
  await openApp();
  await openDirectory(page);
  await page.getByRole('button', { name: 'Select City' }).filter({ visible: true }).click();
  for (const [province, city] of [
    ['Baghdad', 'Baghdad'],
    ['Basra', 'Basra'],
  ] as const) {
    await page.getByRole('dialog').getByRole('button', { name: province, exact: true }).click();
    await page.getByRole('checkbox', { name: city, exact: true }).click();
    // Returns from the cities of one province to the list of provinces, where the next round
    // begins. Nothing is applied until both are ticked.
    await page.getByRole('button', { name: 'All Cities' }).click();
  }
  await apply.click();
  await expect(place('Baghdad')).toBeVisible();
  await expect(place('Erbil')).toBeHidden();

  // With two cities the button shows their number; with one left it shows that city's name, so the
  // test then looks for Basra.
  await page.getByRole('button', { name: '2 cities' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Baghdad' }).first().click();
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).first().click();
  await expect(place('Basra')).toBeVisible();
  await expect(place('Baghdad')).toBeHidden();
  await page.getByRole('button', { name: 'Basra', exact: true }).first().click();
  // Drops the remaining city as well, and businesses from Erbil show up again.
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(place('Erbil')).toBeVisible();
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
  expect(takeAsked(backend, LIST)).toEqual([
    { language: 'en', sort: 'popular', page: '1', category: String(BAKERY) },
  ]);

  // Without its category, the list has several pages.
  await page.getByRole('button', { name: 'Bakery', exact: true }).click();
  const third = page.getByRole('button', { name: 'Page 3', exact: true });
  // A second tap at the same place would pass for the second of a double tap.
  await third.press('Enter');
  await expect(third).toHaveAttribute('aria-current', 'page');
  // Only the request for page 4 is held back, for 1500 ms, so that the filter chosen meanwhile is
  // answered first.
  backend.faults.add({ path: '/main/business-list', kind: 'slow', ms: 1500, times: 1 });
  const late = waitForEnd(page, 'page=4');
  await page.getByRole('button', { name: 'Page 4', exact: true }).press('Enter');
  await page.getByRole('button', { name: 'Filters' }).click();
  takeAsked(backend, LIST);
  await page.getByRole('switch', { name: 'Discounted Businesses' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Apply' }).click();
  const discounts = page.getByRole('button', { name: 'Discounted Businesses' });
  await expect(discounts).toBeVisible();
  await late;
  // Checked after the late answer has ended; if it were let in, it would bring back the longer
  // list and its fourth page.
  await expect(page.getByRole('button', { name: 'Page 4', exact: true })).toBeHidden();
  // A single request carries the new filter, and it starts at page 1 again, although page 4 had
  // just been asked for.
  expect(takeAsked(backend, LIST)).toEqual([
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
  // Clears away the request made when the category opened, so that only those caused by typing
  // remain.
  takeAsked(backend, LIST);
  await page.keyboard.type('samoon', { delay: 30 });
  await expect.poll(() => takeAsked(backend, LIST)).toMatchObject([{ q: 'samoon', page: '1' }]);
  // The arriving results redraw the list behind the panel; the field must keep both its focus and
  // its text.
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
  // The first has no position and gets no marker. The second has its latitude as text, which must
  // still count. The third has no id, so it can be shown but has no page of its own.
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
  // Two markers with the initials of their names. The invisible character between A and B is a
  // zero-width non-joiner, which the comparison needs as well.
  await expect(map.locator('.leaflet-marker-icon')).toHaveText(['S', 'A\u200cB']);
  // A click could miss it while the map slides in.
  await map.getByRole('button', { name: 'Ali Baba Cafe' }).press('Enter');
  await expect(page.getByRole('heading', { name: 'Ali Baba Cafe' })).toBeVisible();
  // A phone entry with stars and a hash is not offered as a button, whereas the ordinary number
  // next to it is.
  await expect(page.getByRole('button', { name: /0750/ })).toBeHidden();
  // Writes the address into the title instead of opening a window, so that the test can read it
  // and stays on the page.
  await page.evaluate(() => {
    window.open = (address) => void (document.title = String(address)) as never;
  });
  await page.getByRole('button', { name: '0770 123 4567' }).click();
  // The local number becomes an international one: the spaces go and 964 replaces the leading 0,
  // so 0770 123 4567 turns into 9647701234567.
  await expect(page).toHaveTitle(/\/9647701234567\?text=Hello/);
  await map.getByRole('button', { name: 'Sara' }).click();
  await page.getByRole('button', { name: 'View Details' }).click();
  await expect(map.locator('.leaflet-marker-icon')).toHaveCount(0);
  await expect(page.getByRole('button', { name: 'Map view' })).toBeHidden();
});

test('a category is looked at in the chosen city, and the directory is there again as it was left', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp();
  await openDirectory(page);
  await page.getByRole('button', { name: 'Select City' }).filter({ visible: true }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Baghdad', exact: true }).click();
  await page.getByRole('checkbox', { name: 'Baghdad', exact: true }).click();
  await page.getByRole('button', { name: 'Apply' }).click();
  const search = page.getByRole('textbox', { name: 'Search in centers' });
  await search.fill('a');
  await standStill(page);
  const link = page.getByRole('button', { name: 'View businesses' }).last();
  // A click would scroll the link into view by itself. Doing it beforehand makes the position
  // measured next the one from which the customer really leaves.
  await link.scrollIntoViewIfNeeded();
  const place = await link.boundingBox();
  takeAsked(backend, LIST);
  await link.click();
  await see(page, 'City: Baghdad');
  await expect(search).toBeHidden();
  // The city chosen in the directory goes along into the category's request.
  expect(takeAsked(backend, LIST)).toMatchObject([{ city: BAGHDAD }]);
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('button', { name: 'Baghdad', exact: true })).toBeVisible();
  await expect(search).toHaveValue('a');
  // The box is measured from the edge of the window, so an equal one means that the list is
  // scrolled to the same spot as before.
  expect(await link.boundingBox()).toEqual(place);
});
