/*
 * Follows a customer through the first tab: cities, categories, banners, stories and the list of
 * businesses, with a working network and with a broken one. Tests open the app, act on it through
 * labels and roles, and read the result from the screen. Where the screen is not enough, they look
 * at the requests the backend received. Faults set before openApp or a reload meet the first load,
 * and those set later meet what the next step asks for.
 */
import type { Page } from '@playwright/test';

import { expect, takeAsked, test } from './app';
import { GOLD_CUSTOMER } from './people';

const ERBIL = { latitude: 36.19, longitude: 44.01 };
const LIST = '/main/businesses-with-menu';

/**
 * Expects the sheet with the cities to be open. Sulaymaniyah names both a province and a city, and
 * the roles tell them apart: the province is a button, the city a radio.
 */
const chooseCity = async (page: Page, province: string, city: string) => {
  await page.getByRole('button', { name: province, exact: true }).click();
  await page.getByRole('radio', { name: city, exact: true }).click();
  // It takes the focus until it has gone.
  await expect(page.getByRole('dialog')).toBeHidden();
};

test('a new customer sees what is open in their city, and is in a menu after one tap', async ({
  page,
  context,
  openApp,
  backend,
}) => {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation(ERBIL);
  await openApp({ firstTime: true });
  await expect(page.getByRole('button', { name: 'Erbil', exact: true })).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Open now' })).toBeVisible();
  await expect(page.getByText(/· Baghdad/)).toBeHidden();

  await page
    .getByText(/· Erbil/)
    .first()
    .click();
  // Any menu will do, for example "/menu/101/overview-lite", because which business comes first
  // doesn't matter. It is polled, as the request may follow the tap a little later.
  await expect
    .poll(() => backend.requests.some(({ path }) => /^\/menu\/\d+\/overview-lite$/.test(path)))
    .toBe(true);
  await expect(page.getByRole('heading', { name: 'Open now' })).toBeHidden();
});

test('the chosen city holds in every language, and in the next run', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp();
  await page.getByRole('button', { name: 'Select City' }).click();
  await chooseCity(page, 'Sulaymaniyah', 'Sulaymaniyah');
  await expect(page.getByText(/· Sulaymaniyah/).first()).toBeVisible();
  await expect(page.getByText(/· Erbil/)).toBeHidden();

  // Called for its effect, as the result is dropped: what was asked before must not count among
  // the cities compared below.
  takeAsked(backend, LIST);
  await page.getByLabel('Change Language').click();
  await page.getByRole('radio', { name: 'Arabic' }).click();
  await expect(page.getByText(/· السليمانية/).first()).toBeVisible();
  await page.reload();
  await expect(page.getByText(/· السليمانية/).first()).toBeVisible();
  const cities = takeAsked(backend, LIST).map(({ city }) => city);
  // The same value has to be sent in Arabic and after the reload, so it can't be the translated
  // name. A set of size 1 would also come from requests that all lack a city, hence the check that
  // follows.
  expect(new Set(cities).size).toBe(1);
  expect(cities[0]).toBeTruthy();
});

test('a keyboard alone chooses the city, and a key that is held opens its sheet once', async ({
  page,
  openApp,
}) => {
  await openApp();
  const chip = page.getByRole('button', { name: 'Select City' });
  await chip.focus();
  await page.keyboard.down('Enter');
  const sheet = page.getByRole('dialog', { name: 'Select City' });
  await expect(sheet).toBeFocused();
  // Pressing down again without letting go is sent as a repeat, as from a key that is held.
  await page.keyboard.down('Enter');
  await page.keyboard.up('Enter');
  // From here on press puts the focus on the element itself, so no mouse is needed for the
  // province or the city either.
  await page.getByRole('button', { name: 'Duhok', exact: true }).press('Enter');
  await page.getByRole('radio', { name: 'Zakho', exact: true }).press('Enter');
  await expect(sheet).toBeHidden();
  await expect(page.getByRole('button', { name: 'Zakho', exact: true })).toBeVisible();
});

test('the first tab is there without a network, and complete again when it is back', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp();
  await expect(page.getByRole('button', { name: /^Restaurant/ })).toBeVisible();
  // Until what it shows was written to the device.
  await page.waitForFunction(() => localStorage.getItem('kept_answers')?.includes('Restaurant'));
  // Applies to all paths, so whatever the reload shows has to come from the device.
  backend.faults.add({ path: '/*', kind: 'silent', ms: 0 });
  await page.reload();
  await expect(page.getByRole('button', { name: /^Restaurant/ })).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Businesses', exact: true })).toBeVisible();

  backend.faults.clear();
  // Clearing the faults alone isn't the end of it: the button asks again, and must disappear once
  // the answers are there.
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByRole('heading', { name: 'Open now' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Retry' })).toBeHidden();
});

test('the network’s log-in page counts as a failure, and another try mends it', async ({
  page,
  openApp,
  backend,
}) => {
  // Set before the app opens, so its very first requests get a web page in place of data.
  backend.faults.add({ path: '/*', kind: 'html' });
  await openApp();
  const retry = page.getByRole('button', { name: 'Retry' });
  await expect(retry).toBeVisible();
  // This category is there although no request has been answered with data.
  await expect(page.getByText('VIP Smokers')).toBeVisible();
  backend.faults.clear();
  await retry.click();
  await expect(retry).toBeHidden();
  await page.getByRole('button', { name: /^Restaurant/ }).click();
  await expect(page.getByText('Open now').filter({ visible: true }).first()).toBeVisible();
});

test('a chosen city says where it was chosen what it lacks', async ({ page, openApp, backend }) => {
  await openApp();
  await expect(page.getByRole('heading', { name: 'Open now' })).toBeVisible();
  // Added after the first load has succeeded, so the failure belongs to the city chosen next.
  backend.faults.add({ path: '/main/businesses-with-menu', kind: 'fail' });
  await page.getByRole('button', { name: 'Select City' }).click();
  await chooseCity(page, 'Duhok', 'Zakho');
  const retry = page.getByRole('button', { name: 'Retry' });
  // In view without scrolling, or the customer would choose a city and see nothing happen.
  await expect(retry).toBeInViewport();

  backend.faults.clear();
  // An empty list is no failure: the message changes, and the way out is another city, not another
  // try.
  backend.faults.add({ path: '/main/businesses-with-menu', kind: 'reply', body: { data: [] } });
  await retry.click();
  await expect(page.getByText('Not in this city yet')).toBeInViewport();
  // Where "Retry" was, a second click at once would count as one with the first.
  await page.getByRole('button', { name: 'Change city' }).press('Enter');
  await expect(page.getByRole('button', { name: 'All cities' })).toBeVisible();
});

test('the banners begin again with the first one', async ({ page, openApp }) => {
  await openApp();
  const banners = page.locator('[style*="scroll-snap-type"]').first();
  const place = () => banners.evaluate((row) => row.scrollLeft);
  // Behind the last one stands the first one again.
  await banners.evaluate((row) => row.scrollTo({ left: row.scrollWidth }));
  // Polled, because the jump back to the start comes after the scrolling.
  await expect.poll(place).toBe(0);
});

test('what a customer has saved is marked from the start', async ({ page, openApp }) => {
  await openApp({ phone: GOLD_CUSTOMER });
  await expect(page.getByRole('heading', { name: 'Open now' })).toBeVisible();
  // Waits until at least one heart is pressed; how many doesn't matter.
  await expect(page.getByRole('button', { name: 'Favorites', pressed: true })).not.toHaveCount(0);
});

test('a category for smokers asks for the age, each time', async ({ page, openApp }) => {
  await openApp();
  const smokers = page.getByRole('button', { name: /VIP Smokers/ });
  await smokers.click();
  await page.getByRole('button', { name: 'I am under 21' }).click();
  // Asked again after a refusal. The other answer then opens the category.
  await smokers.click();
  await page.getByRole('button', { name: 'I am over 21' }).click();
  await expect(page.getByRole('heading', { name: 'VIP Smokers' })).toBeVisible();
});

test('stories stand still under a finger, go on at a tap, and close by a swipe', async ({
  page,
  openApp,
}) => {
  await openApp();
  // Installed before the story opens, so that its timers run on the fake clock.
  await page.clock.install();
  await page.getByRole('button', { name: 'Dukan Kebab House', exact: true }).click();
  await expect(page.getByText('1 / 2', { exact: true })).toBeVisible();

  await page.mouse.move(200, 300);
  await page.mouse.down();
  // Lets a second pass with its timers firing, so that the finger counts as resting. The jump
  // after it would carry a running story past its end.
  await page.clock.runFor(1000);
  // Longer than any story lasts.
  await page.clock.fastForward('02:00');
  await page.mouse.up();
  // Leads to "2 / 2" if the first story was still showing after all that time.
  await page.getByRole('button', { name: 'Next', exact: true }).first().click();
  await expect(page.getByText('2 / 2', { exact: true })).toBeVisible();

  await page.mouse.move(200, 200);
  await page.mouse.down();
  // Ten moves of 20 pixels, from 220 to 400. A single jump would give the app no movement to
  // follow.
  for (let y = 220; y <= 400; y += 20) await page.mouse.move(200, y);
  await page.mouse.up();
  // The button belongs to the stories, so its absence shows that they have closed.
  await expect(page.getByRole('button', { name: 'Previous', exact: true })).toHaveCount(0);
});

test('a list of businesses is searched, survives a lost connection, and says so', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp();
  await page.getByRole('button', { name: 'View all' }).click();
  // Matches each card that says "Open now"; the tests below pick one by the name of the business.
  const open = page.getByRole('button', { name: /Open now/ });
  await expect(open.filter({ hasText: 'Citadel Coffee' })).toBeVisible();
  const search = page.getByPlaceholder('Search businesses...');
  // Added after the full list has loaded, so it is the search that fails.
  backend.faults.add({ path: '/main/businesses-with-menu', kind: 'fail' });
  await search.fill('kebab');
  await search.press('Enter');
  await expect(page.getByText('Network Error')).toBeVisible();
  backend.faults.clear();
  await page.getByRole('button', { name: 'Retry' }).click();
  // The new try must still carry the search text: the kebab house is found, and the coffee shop
  // from the full list stays out.
  await expect(open.filter({ hasText: 'Dukan Kebab House' })).toBeVisible();
  await expect(open.filter({ hasText: 'Citadel Coffee' })).toBeHidden();
});
