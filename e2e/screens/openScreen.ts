import type { Page } from '@playwright/test';

import type { Backend } from '../../local-backend/server';
import { openApp } from '../app';
import { deviceNotifications, remindOfCart } from '../deviceNotifications';
import { callProvided } from '../reactTree';
import { standStill } from '../standStill';
import { follow, LANGUAGES, type AppScreen, type Language } from './appScreen';

// For scripts: imported from its own file, they would get a second one, which has watched no page.
export { standStill };

/** Shows a screen to `look` in one language after the other, as the list of languages does it. */
export async function inEachLanguage(
  newPage: () => Promise<Page>,
  backend: Backend,
  screen: AppScreen,
  look: (page: Page, language: Language) => Promise<void>,
) {
  const page = await newPage();
  await openScreen(page, backend, screen);
  for (const language of LANGUAGES) {
    await callProvided(page, 'value', 'changeLocale', language);
    await standStill(page);
    await look(page, language);
  }
  await page.close();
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
