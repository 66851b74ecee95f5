import type { Page } from '@playwright/test';

import type { Backend } from '../../local-backend/server';
import { ar } from '../../src/i18n/dictionaries/ar';
import { en } from '../../src/i18n/dictionaries/en';
import { ku } from '../../src/i18n/dictionaries/ku';
import type { MessageKey } from '../../src/i18n/i18n';
import { openApp } from '../app';
import { deviceNotifications, remindOfCart } from '../deviceNotifications';
import { callProvided } from '../reactTree';
import { standStill } from '../standStill';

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
  /** It keeps words of the language that it was opened in. */
  anew?: boolean;
}

const LANGUAGES = ['en', 'ar', 'ku'] as const;
type Language = (typeof LANGUAGES)[number];

/**
 * Shows a screen in each language to `look`: opened once, its language switched in place, or opened
 * anew where that wouldn't show the same.
 */
export async function inEachLanguage(
  newPage: () => Promise<Page>,
  backend: Backend,
  screen: AppScreen,
  look: (page: Page, language: Language) => Promise<void>,
) {
  let page: Page | undefined;
  for (const language of LANGUAGES) {
    if (page && !screen.anew) {
      // What the list of languages does.
      await callProvided(page, 'value', 'changeLocale', language);
    } else {
      await page?.close();
      page = await newPage();
      await openScreen(page, backend, screen, language);
    }
    await standStill(page);
    await look(page, language);
  }
  await page?.close();
}

/** Goes to a screen of a fresh backend. */
export async function openScreen(
  page: Page,
  backend: Backend,
  { phone, menuOf, kept = {}, path }: AppScreen,
  language: Language = 'en',
) {
  backend.reset();
  const device = await deviceNotifications(page);
  await page.addInitScript(
    (entries) => {
      // The frames of maps have no storage.
      if (window !== top) return;
      for (const [name, value] of entries) localStorage.setItem(name, value);
    },
    Object.entries(kept).map(([name, value]) => [name, JSON.stringify(value)] as const),
  );
  await openApp(page, backend, { language, phone });
  if (menuOf) await device.tap(remindOfCart(menuOf));
  await follow(page, path, language);
}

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
