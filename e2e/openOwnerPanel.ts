import type { Page } from '@playwright/test';

/** As its owner does, from the first tab. */
export async function openOwnerPanel(page: Page) {
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByText('Business Management').click();
}
