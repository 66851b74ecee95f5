import { expect, type Page } from '@playwright/test';

import { openRoute } from './openRoute';

/** A bakery's registration, as the server is told of it step by step. */
export const BAKERY = [
  { step: 1, name: 'Nan', mobile: '0750', description: 'Bread' },
  { step: 2, categories: [11] },
  {
    step: 5,
    province: '1',
    city: '11',
    address: 'Gulan 1',
    lat: 36.2,
    lon: 44.01,
    map_address: 'Gulan',
  },
  { step: 6, portfolio: [] },
  { step: 7, gallery: [] },
];

/** Saves steps of a registration, as an earlier run of the app would have. */
export async function saveSteps(page: Page, steps: object[]) {
  const token = await page.evaluate(() => sessionStorage.getItem('token'));
  const address = new URL('/api/panel/business/add', page.url()).href;
  for (const data of steps) {
    const headers = { Authorization: `Bearer ${token}` };
    const answer = await page.request.post(address, { headers, data });
    if (!answer.ok()) throw new Error(await answer.text());
  }
}

/** Opens the registration of a new business, or what its owner can change about another one. */
export const openRegistration = (businessId?: number) =>
  openRoute('BusinessManagement', {
    screen: 'NewBusiness',
    params: businessId ? { businessId, editMode: true } : undefined,
  });

/**
 * Opens a tab of the business editor. On a busy machine, the selection in the field that was typed in
 * can change while the tab is being pressed, and a browser takes that press back.
 */
export async function chooseTab(page: Page, name: string) {
  const tab = page.getByRole('radio', { name });
  await expect(async () => {
    await tab.click();
    await expect(tab).toBeChecked({ timeout: 1000 });
  }).toPass();
}
