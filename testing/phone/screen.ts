/**
 * Opens a screen of e2e/screens, looks at it in one language after the other, and says what doesn't
 * fit; with a folder, it leaves its pictures there.
 */
import { mkdirSync, writeFileSync } from 'node:fs';

import type { Page } from '@playwright/test';

import { remindOfCart } from '../../e2e/deviceNotifications';
import { callProvided } from '../../e2e/reactTree';
import { SCREENS } from '../../e2e/screens';
import { follow } from '../../e2e/screens/openScreen';
import { startBackend } from './backend';
import { errors } from './device';
import { findFaults } from './drawing/faults';
import { getViews } from './native/renderer';
import { page as paper } from './page';
import { settle, startApp, takePicture } from './phone';

const [name, languages, folder] = process.argv.slice(2);
const say = console.log.bind(console);
const page = paper as unknown as Page;
const { phone, menuOf, kept, path } = SCREENS.find((screen) => screen.name === name)!;
const [first, ...others] = languages!.split(',') as ('en' | 'ar' | 'ku')[];

await startBackend();
await startApp({ person: phone, language: first, kept });
const troubles: unknown[] = [];
try {
  if (menuOf) await paper.tapMessage(remindOfCart(menuOf).data!);
  await follow(page, path, first!);
  await look(first!);
  for (const language of others) {
    await callProvided(page, 'value', 'changeLocale', language);
    await look(language);
  }
} catch (error) {
  troubles.push(error);
  await look(first!);
}
troubles.push(...new Set(errors));
for (const trouble of troubles) say(trouble);
process.exit(troubles.length ? 1 : 0);

async function look(language: string) {
  await settle(500);
  const picture = await takePicture();
  troubles.push(...findFaults(getViews()).map((fault) => `${name}-${language}: ${fault}`));
  if (!folder) return;
  mkdirSync(folder, { recursive: true });
  writeFileSync(`${folder}/${name}-${language}.png`, picture);
}
