/*
 * Walks through the address form and the list of addresses in a browser: adding, searching,
 * editing, choosing the default, deleting and picking a place on the map. The name of a quarter
 * serves as the sign of where the pin is: Azadi belongs to the position that the browser reports,
 * and another name means that the place has changed. The map is a frame of its own, so what lies
 * in it is reached with `frameLocator`, and `standStill` comes before steps that depend on where
 * something is. Faults in the backend stand for lost or refused saves.
 */
import { ar } from '../src/i18n/dictionaries/ar';
import { en } from '../src/i18n/dictionaries/en';
import { ku } from '../src/i18n/dictionaries/ku';
import { expect, test } from './app';
import { openRoute } from './openRoute';
import { NEWCOMER, SILVER_CUSTOMER } from './people';
import { SCREENS } from './screens';
import { openScreen } from './screens/openScreen';
import { standStill } from './standStill';

// Position and permission belong together: the browser gives the position only with the
// permission, and nobody is there to answer its question.
test.use({
  geolocation: { latitude: 36.1782, longitude: 44.0301 },
  permissions: ['geolocation'],
});

/** Each with the names of three quarters and of their city. */
const languages = [
  { language: 'en', texts: en, places: ['Azadi', 'Ankawa', 'Dream City', 'Erbil'] },
  { language: 'ar', texts: ar, places: ['آزادي', 'عنكاوا', 'دريم ستي', 'أربيل'] },
  { language: 'ku', texts: ku, places: ['ئازادی', 'عەنکاوە', 'دریم سیتی', 'هەولێر'] },
] as const;

// The language is part of the title because Playwright refuses two tests of the same title in one
// file.
for (const { language, texts, places } of languages) {
  test(`an address is where the phone, a search or the map says: ${language}`, async ({
    page,
    openApp,
    backend,
  }) => {
    const { addresses: words, common } = texts;
    // The order counts: the quarter of the phone's position, the one that is searched for, the one
    // that is tapped on the map, and the city.
    const [azadi, ankawa, dreamCity, erbil] = places;
    const button = (name: string) => page.getByRole('button', { name, exact: true });
    const field = (name: string) => page.getByPlaceholder(name, { exact: true });
    const see = (text: string) => expect(page.getByText(text).first()).toBeVisible();
    await openApp({ phone: NEWCOMER, language });
    await button(words.title).click();
    await see(words.noAddresses);

    await button(words.addAddress).last().click();
    // The position has been looked up once this stands there, so the first save meets a form that
    // lacks what has to be typed, but has its place.
    await see(azadi);
    await button(words.save).click();
    // Being visible isn't enough, as that also holds for text that is scrolled away. The form has
    // to bring the message into sight.
    await expect(page.getByText(words.pleaseEnterStreetName)).toBeInViewport();
    // Around its hint stand signs that nobody sees.
    await page.getByPlaceholder(words.mobile).fill('٠٧٥٠ ١٢٣ ٤٥٦٧');
    await field(`${words.streetName} *`).fill('Main');
    await field(`${words.streetNo} *`).fill('12');
    await field(words.landmarkPlaceholder).fill('gate: blue');
    // The test chooses neither of the two. Both are filled in from the position, and the province
    // of Erbil has the name of its city.
    for (const select of [words.selectProvince, words.selectCity]) {
      await expect(page.getByRole('button', { name: select })).toContainText(erbil);
    }

    // Without a network, nothing that was typed is lost.
    backend.faults.add({ method: 'POST', path: '/user/addresses', kind: 'silent', ms: 0 });
    await button(words.save).click();
    await see(common.mayHaveArrived);
    await page.getByRole('dialog').getByText(common.ok, { exact: true }).click();
    backend.faults.clear();
    // Nothing is typed again before this second save, so the address that it gives is made of what
    // the form has kept.
    await button(words.save).click();
    // The number was typed as ٠٧٥٠ ١٢٣ ٤٥٦٧. Its digits become Latin, the spaces go, and +964
    // takes the place of the leading 0.
    await see('+9647501234567');

    await button(words.edit).click();
    // The landmark comes back whole, with the colon in it.
    await expect(field(words.landmarkPlaceholder)).toHaveValue('gate: blue');
    await field(words.searchStreetOrPostCode).fill('ankawa');
    await field(words.searchStreetOrPostCode).press('Enter');
    await see(ankawa);
    // Ankawa is in the middle of the map now, and Dream City in the southwest.
    await standStill(page);
    // The click counts from the top left corner of the map: 20 pixels to the right and 220 down.
    await page
      .frameLocator('iframe')
      .locator('#map')
      .click({ position: { x: 20, y: 220 } });
    await see(dreamCity);
    await button(words.update).click();
    // Once the form has closed, the quarter below can only be read from the saved address.
    await expect(button(words.update)).toBeHidden();
    await see(dreamCity);
  });
}

test('who searches for another city finds it, and a street nearby first', async ({
  page,
  openApp,
}) => {
  await openApp({ phone: NEWCOMER });
  await page.getByRole('button', { name: 'My Addresses' }).click();
  await page.getByRole('button', { name: 'Add Address' }).last().click();
  await expect(page.getByText('Azadi')).toBeVisible();
  // All three searches run in the same form, one after the other. A string may match a part of the
  // text, while the pattern for Karrada ties down the beginning and leaves open what follows
  // Baghdad.
  for (const [query, found] of [
    ['sulaymaniyah', 'Sulaymaniyah, Sulaymaniyah Governorate, Iraq'],
    ['Karrada', /^Karrada, Baghdad/],
    ['Erbil', 'Erbil, Erbil Governorate, Iraq'],
  ] as const) {
    await page.getByPlaceholder('Search street or post code').fill(query);
    await page.getByPlaceholder('Search street or post code').press('Enter');
    await expect(page.getByText(found)).toBeVisible();
  }
});

test('a saved address names its city as the user does now', async ({ page, openApp }) => {
  await openApp({ phone: SILVER_CUSTOMER, language: 'ar' });
  await openRoute('Addresses')(page);
  await expect(page.getByText('أربيل', { exact: true }).first()).toBeVisible();
  // The count includes hidden elements, so the English name may not even wait somewhere out of
  // sight.
  await expect(page.getByText('Erbil', { exact: true })).toHaveCount(0);
});

test('one address is the default, and a deleted one is gone', async ({ page, openApp }) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  await openApp({ phone: SILVER_CUSTOMER });
  await button('My Addresses').click();
  await expect(button('Delete')).toHaveCount(2);
  const badge = page.getByText('Default', { exact: true });
  // The height of the badge tells which address is the default. It has to be measured before the
  // change, and a greater value afterwards means that the badge has moved down to the other one.
  const top = (await badge.boundingBox())!.y;
  await button('Set Default').click();
  await expect.poll(async () => (await badge.boundingBox())?.y).toBeGreaterThan(top);

  await button('Delete').first().click();
  await page.getByRole('dialog').getByText('Cancel').click();
  await button('Delete').first().click();
  await page.getByRole('dialog').getByText('Delete', { exact: true }).click();
  // Of two addresses, one is left. Had Cancel deleted one as well, there would be none.
  await expect(button('Delete')).toHaveCount(1);
  await expect(badge).toBeVisible();
});

test('an address that is typed over the cart outlasts a look at another screen', async ({
  page,
  backend,
}) => {
  await openScreen(
    page,
    backend,
    SCREENS.find(({ name }) => name === 'cart-addresses')!,
  );
  await page.getByRole('button', { name: 'Add new address' }).click();
  const floor = page.getByPlaceholder('Floor');
  await floor.fill('3');
  // As a tapped message does.
  await openRoute('MyOrders')(page);
  // The form has left the document and isn't just covered, so the 3 that is found later was kept
  // outside of the field.
  await expect(floor).toHaveCount(0);
  const back = page.getByRole('button', { name: 'Back', exact: true });
  await back.filter({ visible: true }).last().click();
  await expect(floor).toHaveValue('3');
  // It was opened from within a list, and its own ones scroll all the same.
  await page.getByRole('button', { name: 'Select Province' }).click();
  const provinces = page.getByRole('dialog', { name: 'Select Province' });
  // The wheel turns whatever is under the mouse, so the mouse has to be over the list first.
  await provinces.getByRole('radio', { name: 'Sulaymaniyah' }).hover();
  await page.mouse.wheel(0, 2000);
  await expect(provinces.getByRole('radio').last()).toBeInViewport({ ratio: 1 });
  await provinces.getByRole('radio').last().click();
  await expect(provinces).toHaveCount(0);
  // Of the two sheets, the form takes the keys.
  await expect(page.getByRole('dialog', { name: 'Add New Address' })).toBeVisible();
  // End puts the cursor behind the 3, which makes 34 and not 43. The 4 is typed to whatever has
  // the focus, so it arrives only if the form has it.
  await floor.press('End');
  await page.keyboard.type('4');
  await expect(floor).toHaveValue('34');
});

test('a swipe over the map scrolls the form, until the map is given the finger', async ({
  page,
  openApp,
}) => {
  await openApp({ phone: NEWCOMER });
  await page.getByRole('button', { name: 'My Addresses' }).click();
  await page.getByRole('button', { name: 'Add Address' }).last().click();
  // The whole label is read once and then looked for, so that any other label counts as a change
  // of place.
  const place = page.getByText(await page.getByText('Azadi').innerText());
  await standStill(page);
  const map = page.locator('iframe');
  const pin = page.frameLocator('iframe').locator('.leaflet-marker-icon');
  const topOfMap = async () => (await map.boundingBox())!.y;

  // Playwright's own touchscreen can only tap. A swipe has to be sent through Chromium's protocol.
  const finger = await page.context().newCDPSession(page);
  /** Upwards, from the pin or beside it. */
  async function swipe(aside = 0) {
    const { x, y, width } = (await pin.boundingBox())!;
    const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', by?: number) =>
      finger.send('Input.dispatchTouchEvent', {
        type,
        touchPoints: by === undefined ? [] : [{ x: x + width / 2 + aside, y: y + 20 - by }],
      });
    await touch('touchStart', 0);
    // Thirteen moves of 10 pixels each, 130 in all, as a finger glides and doesn't jump.
    for (let by = 10; by <= 130; by += 10) await touch('touchMove', by);
    await touch('touchEnd');
    await standStill(page);
  }

  const top = await topOfMap();
  await swipe();
  const scrolled = await topOfMap();
  expect(scrolled).toBeLessThan(top - 50);
  await pin.hover();
  await page.mouse.wheel(0, -1000);
  // The wheel turns further than the swipe went, so the form stops at its very beginning and the
  // height is exactly the old one.
  await expect.poll(topOfMap).toBe(top);
  await expect(place).toBeVisible();

  await page.getByRole('checkbox', { name: 'Move the map' }).click();
  // Starting 60 pixels beside the pin moves the map and doesn't drag the pin. The place changes,
  // and the form stays where it was.
  await swipe(60);
  await expect(place).toBeHidden();
  expect(await topOfMap()).toBe(top);
});

test('the pin of an address stays where it is while it is being saved', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp({ phone: SILVER_CUSTOMER });
  await page.getByRole('button', { name: 'My Addresses' }).click();
  await page.getByRole('button', { name: 'Edit', exact: true }).first().click();
  await standStill(page);
  const pin = page.frameLocator('iframe').locator('.leaflet-marker-icon');
  const { x, y } = (await pin.boundingBox())!;
  const tiles = page.frameLocator('iframe').locator('.leaflet-map-pane');
  // Leaflet writes how far the map was moved into the style of this pane. The same style
  // afterwards means that the map hasn't moved.
  const before = await tiles.getAttribute('style');
  const refusal = { path: '/user/addresses/*', kind: 'fail', status: 422, ms: 1000 } as const;
  // The refusal takes a second, and the click on the map has to fall into it. It is a refusal so
  // that the form stays open and can be looked at.
  backend.faults.add({ method: 'PUT', ...refusal });
  await page.getByRole('button', { name: 'Update' }).click();
  await page.mouse.click(x + 100, y + 80);
  await page.getByRole('dialog').getByText('OK', { exact: true }).click();
  await standStill(page);
  await expect(tiles).toHaveAttribute('style', before!);
});

test('only the map itself can pick a place on it', async ({ page, openApp }) => {
  await openApp({ phone: NEWCOMER });
  await page.getByRole('button', { name: 'My Addresses' }).click();
  await page.getByRole('button', { name: 'Add Address' }).last().click();
  await expect(page.getByText('Azadi')).toBeVisible();
  // The message has the form of a tap on the map, but comes from the page itself. Its place is far
  // south of Azadi, so taking it would change the name.
  await page.evaluate(() => window.postMessage('{"type":"mapClick","lat":33.3,"lon":44.4}'));
  // Without this pause, the check would pass before the message could have done anything.
  await standStill(page);
  await expect(page.getByText('Azadi')).toBeVisible();
});
