import { expect, test } from './app';
import { watchStart, weighScripts } from './startCost';

test('the start stays small while the app grows', async ({ page, backend }) => {
  // A screen, store or dictionary that goes beyond this has joined the start for no reason: it comes
  // through src/shell/laterScreens.ts, which loads when it is first needed.
  const { start, shared } = await weighScripts(backend.url);
  expect(start).toBeLessThan(1040);

  const loaded = page.waitForResponse(/\/firstTab-\w+\.js$/);
  const { modulesToPicture, modulesToWords } = await watchStart(page, backend.url);
  // What the first tab shares with later screens is in a script of its own, and no more than that.
  const firstTab = (await (await loaded).body()).byteLength / 1000;
  expect(firstTab + shared).toBeLessThan(220);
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

test('the first tab and the sign-in lack no text while the rest is still on its way', async ({
  page,
  openApp,
}) => {
  await page.route('**/laterScreens-*.js', (route) => route.abort());
  await openApp();
  const silent = page
    .getByRole('button', { name: /^$/ })
    .or(page.getByRole('tab', { name: /^$/ }))
    .or(page.getByRole('heading', { name: /^$/ }));
  await expect(page.getByRole('heading', { name: 'Open now' })).toBeVisible();
  await expect(silent).toHaveCount(0);
  await page.getByRole('tab', { name: 'Profile' }).click();
  await expect(page.getByRole('button', { name: 'Login or Register' })).toBeVisible();
  await expect(silent).toHaveCount(0);
});
