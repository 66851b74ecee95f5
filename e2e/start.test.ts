import { expect, test } from './app';

test('the app starts behind its intro and speaks the stored language', async ({
  page,
  openApp,
}) => {
  await openApp({ language: 'ar' });
  await expect(page.getByText('قريباً')).toBeVisible();
});
