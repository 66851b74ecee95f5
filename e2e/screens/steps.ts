import type { Page } from '@playwright/test';

/** Presses a button that the dictionaries don't name, such as a business. */
export const press = (name: string) => (page: Page) =>
  page.getByRole('button', { name }).first().click();

/** Presses whatever shows these words. */
export const pressWords = (text: string) => (page: Page) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).first().click();

/** What would happen by itself after a while doesn't, however long somebody looks. */
export const stopClocks = (page: Page) =>
  page.evaluate(() => {
    window.setInterval = (() => 0) as unknown as typeof setInterval;
  });
