import type { Page } from '@playwright/test';

/** As its owner does, from the first tab. */
export async function openOwnerPanel(page: Page) {
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByText('Business Management').click();
}

/** Opens the menu of one of the owner's businesses. */
export async function openMenu(page: Page, id: number, tab?: string) {
  await openOwnerPanel(page);
  await page.getByRole('button', { name: 'Side menu' }).click();
  await page.getByRole('button', { name: 'Manage your business menu' }).click();
  await page.getByRole('button', { name: `#${id}` }).click();
  if (tab) await page.getByRole('radio', { name: tab }).click();
}

/** Opens the form of a dish, from the list of the grill's items. */
export async function openDolma(page: Page) {
  await page.getByRole('button', { name: /From the pot \d/ }).click();
  await page.getByRole('button', { name: 'Edit: Dolma' }).click();
  return page.getByRole('dialog', { name: 'Edit Item' });
}
