/*
 * Checks what surrounds the screens: the tab bar, the header and the icons. The tests combine what
 * the customer sees with what happens behind it, namely the requests that reached the backend, the
 * number of tab lists in the document, and the positions of elements on the screen.
 */
import { expect, test } from './app';
import { SILVER_CUSTOMER } from './people';

test('walking about asks for the orders once, and closes the screens that were left', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp({ phone: SILVER_CUSTOMER });
  const press = (name: string) => page.getByRole('tab', { name }).click();
  for (let round = 0; round < 3; round++) {
    await press('Dudu AI');
    // Waiting for the tab to be selected makes each visit a complete one; presses in quick
    // succession could skip a screen.
    await expect(page.getByRole('tab', { name: 'Dudu AI', selected: true })).toBeVisible();
    await press('Home');
    await expect(page.getByRole('tab', { name: 'Home', selected: true })).toBeVisible();
  }
  await expect(page.getByRole('tab', { name: 'Map' })).toContainText('3');
  expect(backend.requests.filter(({ path }) => path === '/user/menu-orders')).toHaveLength(1);
  // The menus tab and the map: each tab that was visited stays.
  await press('Map');
  await press('Home');
  await expect(page.locator('[role=tablist]')).toHaveCount(2);
});

test('another language mirrors the header at once, and not the bottom bar', async ({
  page,
  openApp,
}) => {
  await openApp();
  // The distance of an element's left edge from the left of the window. A mirrored header swaps
  // which of two labels has the smaller value.
  const left = async (name: string) => (await page.getByLabel(name).boundingBox())!.x;
  expect(await left('My Addresses')).toBeLessThan(await left('My Orders'));
  await page.getByLabel('Change Language').click();
  await page.getByRole('radio', { name: 'Arabic' }).click();
  await expect(page.getByText('المزيد على زيروزي')).toBeVisible();
  expect(await left('عناويني')).toBeGreaterThan(await left('طلباتي'));
  await expect(page.getByRole('tab').first()).toHaveText('الرئيسية');
  const [home, profile] = [page.getByRole('tab').first(), page.getByRole('tab').last()];
  // The first tab in the document is still the leftmost one, although the text now runs from right
  // to left.
  expect((await home.boundingBox())!.x).toBeLessThan((await profile.boundingBox())!.x);
});

test("the first screen with icons of its own draws them from the app's package", async ({
  page,
  openApp,
}) => {
  const fetched: string[] = [];
  // Listens before the app opens, so that an icon fetched during the start would be noticed too.
  page.on('request', (request) => {
    const { pathname } = new URL(request.url());
    if (pathname.startsWith('/icons/')) fetched.push(pathname);
  });
  await openApp({ phone: SILVER_CUSTOMER });
  await page.getByRole('tab', { name: 'Profile' }).click();
  const drawings = page.getByRole('button', { name: 'Logout' }).locator('div:empty');
  await expect(drawings.first()).toHaveCSS('background-image', /^url\("data:/);
  expect(fetched).toEqual([]);
});
