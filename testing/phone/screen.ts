/**
 * Opens a screen of e2e/screens, looks at it in one language after the other, and says what doesn't
 * fit; with a folder, it leaves its pictures there.
 */
import { mkdirSync, writeFileSync } from 'node:fs';

import type { Page } from '@playwright/test';

import { remindOfCart } from '../../e2e/deviceNotifications';
import { callProvided } from '../../e2e/reactTree';
import { SCREENS } from '../../e2e/screens';
import { follow, type Language } from '../../e2e/screens/appScreen';
import { startBackend } from './backend';
import { errors } from './device';
import { findFaults } from './drawing/faults';
import { getViews } from './native/renderer';
import { page as paper } from './page';
import { settle, startApp, takePicture } from './phone';

const [name, asked, folder] = process.argv.slice(2);
const languages = asked!.split(',') as Language[];
const say = console.log.bind(console);
const page = paper as unknown as Page;
const { phone, menuOf, kept, path } = SCREENS.find((screen) => screen.name === name)!;
/** Some ways go by English words. */
let shown: Language = 'en';

await startBackend();
await startApp({ person: phone, language: shown, kept });
const troubles: string[] = [];
try {
  if (menuOf) await paper.tapMessage(remindOfCart(menuOf).data!);
  await follow(page, path, shown);
  for (const language of languages) {
    // What the list of languages does.
    await callProvided(page, 'value', 'changeLocale', language);
    shown = language;
    await look();
  }
} catch (error) {
  troubles.push(`${name}: ${String(error)}`);
  await look('shots/phone');
}
troubles.push(...new Set(errors));
for (const trouble of troubles) say(trouble);
process.exit(troubles.length ? 1 : 0);

async function look(pictures = folder) {
  const field = paper.getByRole('textbox').first();
  if (process.env.KEYBOARD && (await field.isVisible())) await field.focus();
  await settle(500);
  troubles.push(...findFaults(getViews()).map((fault) => `${name}-${shown}: ${fault}`));
  if (!pictures) return;
  mkdirSync(pictures, { recursive: true });
  writeFileSync(`${pictures}/${name}-${shown}.png`, await takePicture());
}
