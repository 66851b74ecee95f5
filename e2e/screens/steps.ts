import type { Page } from '@playwright/test';

/** Presses a button whose name depends on the language in another way than by the dictionaries. */
export const press = (name: RegExp) => (page: Page) =>
  page.getByRole('button', { name }).first().click();

/** Presses whatever shows these words. */
export const pressWords = (text: RegExp) => (page: Page) =>
  page.getByText(text).filter({ visible: true }).first().click();
