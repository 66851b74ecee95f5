import { expect, test } from './app';

test('the app starts without its backend, and remembers the language that is chosen', async ({
  page,
  openApp,
  backend,
}) => {
  backend.faults.add({ path: '/*', kind: 'silent', ms: 0 });
  await openApp();
  await page.getByLabel('Change Language').click();
  await page.getByRole('radio', { name: 'Kurdish' }).click();
  await expect(page.getByRole('tab', { name: 'سەرەکی' })).toBeVisible();
  await page.reload();
  await expect(page.getByRole('tab', { name: 'سەرەکی' })).toBeVisible();
});
