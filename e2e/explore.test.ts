/*
 * Walks through the map tab: businesses nearby, the search, a chosen city in place of a location,
 * and an order being followed. The cards and the search belong to the page, while the map itself
 * lives in a frame and is reached through frameLocator. Location, city, cart and language are set
 * before the app opens, since they decide what it shows first. Faults are added while it runs, to
 * see how the map takes a change in the answers.
 */
import { expect, test } from './app';
import { SILVER_CUSTOMER } from './people';
import { CART } from './screens/cart';

const ERBIL = { latitude: 36.19, longitude: 44.01 };

test('the map shows what is near, narrows it, and leads to a menu', async ({
  page,
  context,
  openApp,
}) => {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation(ERBIL);
  await openApp();
  await page.getByRole('tab', { name: 'Map' }).click();
  // The space before the "m" keeps out distances in kilometres, so at least one business must be
  // really close.
  await expect(page.getByText(/ m away/).first()).toBeVisible();
  const map = page.frameLocator('iframe');
  await expect(map.getByText('You', { exact: true })).toBeVisible();

  const search = page.getByPlaceholder('Search nearby businesses...');
  // In another city.
  await search.fill('Karrada Pizza');
  // The map has to widen until both the distant business and the user fit in.
  await expect(map.locator('.emoji').first()).toBeInViewport();
  await expect(map.getByText('You', { exact: true })).toBeInViewport();
  await page.getByRole('button', { name: 'Clear' }).click();

  await page.getByRole('radio', { name: /Bakery/ }).click();
  await search.fill('zzz');
  // Nothing matches this text. Clearing it must bring cards back, or there would be no menu to
  // open.
  await expect(page.getByText('No businesses found nearby')).toBeVisible();
  await page.getByRole('button', { name: 'Clear' }).click();
  await page
    .getByRole('button', { name: /View Menu/ })
    .first()
    .click();
  await expect(page.getByRole('button', { name: /^Add/ }).first()).toBeVisible();
});

test('what is found is near, in every language, also when nobody knows where the user is', async ({
  page,
  openApp,
}) => {
  await openApp({ language: 'ku' });
  await page.getByRole('tab', { name: 'نەخشە' }).click();
  const map = page.frameLocator('iframe');
  await expect(map.locator('.cluster').first()).toBeVisible();
  // Leaflet puts the zoom level into the address of each tile, so this finds a tile at level 16.
  // None may be there before the search, or its arrival would not prove that the map moved in.
  const street = map.locator('.leaflet-tile[src*="/16/"]').first();
  await expect(street).not.toBeAttached();
  // Found by its role, as its placeholder is translated too.
  await page.getByRole('textbox').filter({ visible: true }).fill('Sardar');
  await expect(street).toBeAttached();
  await expect(map.locator('.emoji')).toBeInViewport();
});

test('without a location, the chosen city comes first, and each card names its own', async ({
  page,
  openApp,
}) => {
  await page.addInitScript(() => {
    const city = { id: 41, name: 'Baghdad' };
    if (window === top) localStorage.setItem('ZIRUZI_MENUS_SELECTED_CITY', JSON.stringify(city));
  });
  await openApp();
  await page.getByRole('tab', { name: 'Map' }).click();
  const cards = page.getByRole('button', { name: /View (Menu|Details)/ });
  await expect(cards.first()).toContainText('Baghdad');
  await page.getByPlaceholder('Search nearby businesses...').fill('Kebab');
  // The chosen city sets the order of the list but doesn't limit the search, which may find a
  // business elsewhere.
  await expect(cards.first()).toContainText('Sulaymaniyah');
  // Without a location there is nothing to measure a distance from.
  await expect(page.getByText(/away/)).toHaveCount(0);
});

test('the map follows an order to the door, through lost answers, and then shows businesses again', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp({ phone: SILVER_CUSTOMER });
  await page.getByRole('tab', { name: 'Map' }).click();
  await expect(page.getByRole('heading', { name: 'Track your order' })).toBeVisible();

  backend.faults.add({ path: '/user/menu-orders*', kind: 'fail' });
  await expect(page.getByText('Order tracking is temporarily unavailable.')).toBeVisible();
  // A failed answer must not be taken for a finished order, so the heading stays beside the
  // message.
  await expect(page.getByRole('heading', { name: 'Track your order' })).toBeVisible();

  backend.faults.clear();
  // An answer that arrives and is empty does end the following. The failure is cleared first, so
  // that it can't apply to the same path.
  backend.faults.add({ path: '/user/menu-orders*', kind: 'reply', body: { data: [] } });
  await expect(page.getByRole('heading', { name: 'Nearby to you' })).toBeVisible();
});

test('a cart below the map covers nothing of a followed order', async ({ page, openApp }) => {
  await page.addInitScript((cart) => {
    if (window === top) localStorage.setItem('@cart_items', cart);
  }, JSON.stringify(CART['@cart_items']));
  await openApp({ phone: SILVER_CUSTOMER });
  await page.getByRole('tab', { name: 'Map' }).click();
  await expect(page.getByRole('button', { name: 'Review cart' }).last()).toBeVisible();
  // The click is itself the check: Playwright refuses it when something else would receive the tap
  // at that point.
  await page.getByRole('button', { name: 'View order details' }).click();
  await expect(page.getByRole('heading', { name: 'My Orders' })).toBeVisible();
});
