import type { Page } from '@playwright/test';

import { ar } from '../../src/i18n/dictionaries/ar';
import { en } from '../../src/i18n/dictionaries/en';
import { ku } from '../../src/i18n/dictionaries/ku';
import type { MessageKey } from '../../src/i18n/i18n';

/** A button or a tab to press, by the key of its text; or something else to do. */
type Step = MessageKey | ((page: Page) => Promise<unknown>);

/** A screen to look at and listen to, with the way that leads there. */
export interface AppScreen {
  name: string;
  /** Who is signed in, one of `people.ts`; a guest without it. */
  phone?: string;
  /** The business whose menu is opened first, by a tap on a reminder of the cart. */
  menuOf?: number;
  /** What the device kept from the last run. */
  kept?: Record<string, object>;
  /** What leads there from the first tab, or from that menu. */
  path: Step[];
}

export const LANGUAGES = ['en', 'ar', 'ku'] as const;
export type Language = (typeof LANGUAGES)[number];

/** Goes the way to a screen from where it begins. */
export async function follow(page: Page, path: Step[], language: Language) {
  for (const step of path) {
    if (typeof step === 'function') await step(page);
    else await pressText(page, textOf(step, language));
  }
}

function textOf(key: MessageKey, language: Language) {
  let found: unknown = { en, ar, ku }[language];
  for (const part of key.split('.')) found = (found as Record<string, unknown>)[part];
  return String(found);
}

function pressText(page: Page, name: string) {
  const button = page.getByRole('button', { name }).or(page.getByRole('tab', { name }));
  return button.filter({ visible: true }).first().click();
}
