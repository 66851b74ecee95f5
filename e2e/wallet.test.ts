/*
 * Follows one customer's wallet from the profile, once with a long history in a mirrored layout
 * and once with failing requests. The first test compares the screen with the backend's own state
 * and counts the requests it took; the second switches a fault on before the app opens and off
 * before the retry.
 */
import { expect, test } from './app';
import { GOLD_CUSTOMER } from './people';

test('a gold customer looks through a year of points, mirrored in Arabic', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp({ phone: GOLD_CUSTOMER, language: 'ar' });
  await page.getByRole('tab', { name: 'حسابي' }).click();
  await page.getByRole('button', { name: 'محفظة زيز' }).click();
  await expect(page.getByRole('heading', { name: 'عضو ذهبي' })).toBeVisible();
  await expect(page.getByText('13,620').last()).toBeVisible();
  // In a mirrored layout the back button sits on the right, so its left edge lies far from zero.
  expect((await page.getByRole('button', { name: 'رجوع' }).boundingBox())!.x).toBeGreaterThan(300);

  // Each try turns the wheel by 800 pixels and looks for 50 ms, so scrolling goes on until the
  // text is in view.
  const scrollTo = (text: string | RegExp) =>
    expect(async () => {
      await page.mouse.wheel(0, 800);
      await expect(page.getByText(text).first()).toBeInViewport({ timeout: 50 });
    }).toPass({ intervals: [50] });
  // The wheel acts on whatever is under the mouse, which therefore has to be over the list first.
  await page.mouse.move(200, 500);
  await scrollTo(/^-\d,\d{3}$/);
  const { points } = backend.state.people.find(({ phone }) => phone === GOLD_CUSTOMER)!;
  await scrollTo(points.at(-1)!.created_at.slice(0, 10));

  // At the start, in the profile, and here.
  const loads = backend.requests.filter(({ path }) => path === '/customer/zez-wallet');
  expect(loads.length).toBeLessThanOrEqual(3);
});

test('a wallet that could not be loaded says so, and is there after another try', async ({
  page,
  openApp,
  backend,
}) => {
  backend.faults.add({ path: '/customer/*', kind: 'fail' });
  await openApp({ phone: GOLD_CUSTOMER });
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByRole('button', { name: 'Zez Wallet' }).click();
  await expect(page.getByText('Some data could not be loaded')).toBeVisible();
  // A failed load must not pass for an empty history.
  await expect(page.getByText('No point transactions yet')).toBeHidden();

  backend.faults.clear();
  await page.getByRole('button', { name: 'Retry' }).click();
  await expect(page.getByRole('heading', { name: 'Gold Member' })).toBeVisible();
  await expect(page.getByText('Some data could not be loaded')).toBeHidden();

  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByText('Hussein Al-Jubouri')).toBeVisible();
});
