import { expect, test } from './app';
import { standStill } from './standStill';

const OWNER = '+9647500000004';

test('an owner moves between the screens of the panel, and signs out without the server', async ({
  page,
  openApp,
  backend,
}) => {
  await openApp({ phone: OWNER });
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByText('Business Management').click();
  await expect(page.getByText('Business overview')).toBeVisible();

  // By the button, and by a finger that comes in from the edge.
  const drawer = page.getByRole('dialog', { name: 'Business Management' });
  await page.getByRole('button', { name: 'Side menu' }).click();
  await expect(drawer.getByRole('button', { name: /^Orders .*4$/ })).toBeVisible();
  await drawer.getByRole('button', { name: 'Reviews' }).click();
  await expect(drawer).toBeHidden();
  await expect(page.getByRole('heading', { name: 'Reviews' })).toBeVisible();
  await standStill(page);
  await page.mouse.move(5, 400);
  await page.mouse.down();
  for (let x = 20; x <= 240; x += 20) await page.mouse.move(x, 400);
  await page.mouse.up();
  await expect(drawer).toBeVisible();

  backend.faults.add({ path: '/*', kind: 'silent' });
  await drawer.getByRole('button', { name: 'Logout' }).click();
  await expect(page.getByText('Logged out successfully')).toBeVisible();
  await expect(drawer).toBeHidden();
  expect(await page.evaluate(() => sessionStorage.getItem('token'))).toBeNull();
});
