import { expect, test } from './app';
import { watchStart, weighScripts } from './startCost';

test('the start stays small while the app grows', async ({ page, backend }) => {
  // A screen, store or dictionary that goes beyond this has joined the start for no reason: load it
  // when it is first needed, as src/shell/screens.ts does.
  const { start, shared } = await weighScripts(backend.url);
  expect(start).toBeLessThan(1040);
  // Nothing of it runs at the start. Each 100 kB take some 3 ms, or 10 on a slow phone.
  expect(shared).toBeLessThan(500);

  const { modulesToPicture, modulesToWords } = await watchStart(page, backend.url);
  expect(modulesToPicture).toBeLessThan(200);
  expect(modulesToWords).toBeLessThan(600);
});

test('the app starts without its backend, and remembers the language that is chosen', async ({
  page,
  openApp,
  backend,
}) => {
  backend.faults.add({ path: '/*', kind: 'silent', ms: 0 });
  await openApp({ intro: true });
  await page.getByLabel('Change Language').click();
  await page.getByRole('radio', { name: 'Kurdish' }).click();
  await expect(page.getByRole('tab', { name: 'سەرەکی' })).toBeVisible();
  await page.reload();
  await expect(page.getByRole('tab', { name: 'سەرەکی' })).toBeVisible();
});
