/*
 * Drives a customer's menu in the browser: from a cart reminder to a filled cart by category or by
 * search, and how the page behaves while cart, filter and server answers change. The tests start
 * alike: deviceNotifications is set up on the page, openApp starts the app for a phone, and a
 * tapped reminder leads to one business's menu. The last test leans on watchCards, which leaves
 * its notes on the page's window for touchedCards to read back later.
 */
import type { Page } from '@playwright/test';

import { ar } from '../src/i18n/dictionaries/ar';
import { en } from '../src/i18n/dictionaries/en';
import { ku } from '../src/i18n/dictionaries/ku';
import { expect, test } from './app';
import { deviceNotifications, remindOfCart } from './deviceNotifications';
import { NEWCOMER, SILVER_CUSTOMER } from './people';
import { standStill } from './standStill';

const MARKET = 108;
const GRILL = 101;
const CAFE = 106;
const BOUTIQUE = 110;

for (const [language, texts] of Object.entries({ en, ar, ku })) {
  const { menuPage: words } = texts;
  // The label is matched from its start up to the colon, whatever product follows. In English this
  // fits "Add to Cart: Potatoes, 1 kg".
  const adding = new RegExp(`^${words.addToCart}: `);

  test(`a category leads to a filled cart in three taps (${language})`, async ({
    page,
    openApp,
  }) => {
    const device = await deviceNotifications(page);
    // Object.entries widens the key to string, so the cast is for the type checker alone; at run
    // time ar and ku arrive here too.
    await openApp({ phone: NEWCOMER, language: language as 'en' });
    await device.tap(remindOfCart(MARKET));
    // Chosen by position, the third radio, so the step works in all three languages.
    await page.getByRole('radiogroup').getByRole('radio').nth(2).click();
    await page.getByRole('button', { name: adding }).first().click();
    await page.getByRole('button', { name: words.viewCart }).click();
    await expect(page.getByRole('dialog')).toContainText('IQD');
  });
}

test('a search leads to a filled cart in three taps', async ({ page, openApp }) => {
  const device = await deviceNotifications(page);
  await openApp({ phone: NEWCOMER });
  await device.tap(remindOfCart(MARKET));
  await page.getByRole('textbox').click();
  await page.keyboard.type('milk');
  await expect(page.getByRole('heading', { name: en.menuPage.searchMenuItems })).toBeVisible();
  await page
    .getByRole('button', { name: /^Add to Cart: .*milk/i })
    .first()
    .click();
  await page.getByRole('button', { name: en.menuPage.viewCart }).click();
  await expect(page.getByRole('dialog')).toContainText(/milk/i);
});

test('what the cart brings to the foot covers no button that was just pressed', async ({
  page,
  openApp,
}) => {
  const device = await deviceNotifications(page);
  await openApp({ phone: NEWCOMER });
  await device.tap(remindOfCart(MARKET));
  const potatoes = page.getByRole('button', { name: 'Add to Cart: Potatoes, 1 kg' });
  await potatoes.scrollIntoViewIfNeeded();
  // Down to where the button to the cart will be.
  await page.mouse.move(200, 400);
  // The wheel acts on whatever lies under the pointer, hence the move before it. A button at y 900
  // asks for a scroll of 160 and ends up near 740.
  await page.mouse.wheel(0, (await potatoes.boundingBox())!.y - 740);
  await standStill(page);
  await potatoes.click();
  await standStill(page);
  // A click on the locator would scroll and wait until nothing covers the button, which would hide
  // the very fault looked for. Raw coordinates press whatever is really there.
  const more = (await page.getByRole('button', { name: en.common.oneMore }).boundingBox())!;
  await page.mouse.click(more.x + more.width / 2, more.y + more.height / 2);
  // The mouse click reports nothing about what it hit, so this sum is the proof that the second
  // press counted.
  await expect(page.getByRole('button', { name: en.menuPage.viewCart })).toContainText('1,500');
});

test('what is bought again moves nothing, though it also stands at the foot', async ({
  page,
  openApp,
}) => {
  const device = await deviceNotifications(page);
  await openApp({ phone: SILVER_CUSTOMER });
  await page.setViewportSize({ width: 412, height: 1240 });
  await device.tap(remindOfCart(CAFE));
  const coffee = page.getByRole('button', { name: 'Add to Cart: Pistachio coffee' });
  // The same item stands on the page twice. The first button gets pressed, and the last one is
  // measured before that.
  await expect(coffee).toHaveCount(2);
  await standStill(page);
  const before = await coffee.last().boundingBox();
  await coffee.first().click();
  await expect(page.getByRole('button', { name: 'Increase quantity' })).toBeVisible();
  await standStill(page);
  const more = await page.getByRole('button', { name: 'Increase quantity' }).boundingBox();
  // Compared exactly, so a shift by a fraction of a pixel fails too.
  expect(more!.y).toBe(before!.y);
});

test('whatever is suggested is there when it is pressed', async ({ page, openApp }) => {
  const device = await deviceNotifications(page);
  await openApp({ phone: NEWCOMER });
  await device.tap(remindOfCart(MARKET));
  const box = page.getByPlaceholder(en.menuPage.searchProducts);
  // Playwright ignores exact when the name is a regular expression, so it matters for plain
  // strings only.
  const suggestion = (name: string | RegExp) =>
    page.getByRole('button', { name, exact: true }).first();

  // A category opens, and its products are in it.
  await box.fill('fruit');
  await suggestion('Fruit and vegetables').click();
  await expect(box).toHaveValue('');
  await expect(page.getByRole('button', { name: /^Add to Cart: .*apples/i }).first()).toBeVisible();

  // From within it, something of another one shows.
  await box.fill('shampoo');
  // Without a colon in the name, the "Add to Cart: ..." buttons are ruled out and a suggestion
  // remains. Its text is read so that the product can be looked for by that name afterwards.
  const name = await suggestion(/^[^:]*shampoo[^:]*$/i).innerText();
  await suggestion(name).click();
  await expect(page.getByRole('button', { name: `Add to Cart: ${name}` }).first()).toBeVisible();
});

test('a filter for clothes also shows among offers, where it acts as well', async ({
  page,
  openApp,
}) => {
  const device = await deviceNotifications(page);
  await openApp({ phone: NEWCOMER });
  await device.tap(remindOfCart(BOUTIQUE));
  await page.getByText('Filter', { exact: true }).click();
  await page.getByRole('dialog').getByText('XL', { exact: true }).click();
  await page.getByText('Apply').click();
  await page.getByRole('radio', { name: en.menuPage.discounts }).click();
  await expect(page.getByText('Filter (1)')).toBeInViewport({ ratio: 1 });
});

test('an unchanged poll touches no card, and a change in the cart those of its item', async ({
  page,
  openApp,
  backend,
}) => {
  const device = await deviceNotifications(page);
  await openApp({ phone: NEWCOMER });
  await device.tap(remindOfCart(GRILL));
  await page.getByRole('button', { name: /^Add to Cart: Grilled liver/ }).scrollIntoViewIfNeeded();
  await standStill(page);
  // Observers are attached to the cards that exist at this moment, so the scrolling has to be over
  // first; otherwise its own changes would be noted.
  await watchCards(page);

  const polls = () =>
    backend.requests.filter(({ path }) => path === `/menu/${GRILL}/overview-lite`).length;
  const before = polls();
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect.poll(polls).toBeGreaterThan(before);
  // A recorded request doesn't mean that its answer has been drawn yet, so the page gets time to
  // settle before the notes are read.
  await standStill(page);
  expect(await touchedCards(page)).toEqual([]);

  await page.getByRole('button', { name: /^Add to Cart: Grilled liver/ }).click();
  await expect(page.getByRole('button', { name: en.menuPage.viewCart })).toBeVisible();
  expect(await touchedCards(page)).toEqual(['Grilled liver']);
});

type Watched = Window & { touched?: Set<string> };

/** Notes the name of each card in which anything changes. */
const watchCards = (page: Page) =>
  page.evaluate(() => {
    const touched = ((window as Watched).touched = new Set<string>());
    for (const picture of document.querySelectorAll('[style*="strict"], [class] img')) {
      const card = picture.closest('div[style*="top"]');
      const name = card?.querySelector('[dir="auto"]')?.textContent;
      if (!card || !name) continue;
      // Attributes aren't observed, so a mere change of style goes unnoticed. A card reached
      // through two pictures gets two observers, but the set keeps its name once.
      new MutationObserver(() => touched.add(name)).observe(card, {
        subtree: true,
        childList: true,
        characterData: true,
      });
    }
  });

const touchedCards = (page: Page) => page.evaluate(() => [...(window as Watched).touched!]);
