/** Writes pictures of the screens in the three languages to shots/, or of those that are named. */
import { mkdirSync } from 'node:fs';

import { chromium } from '@playwright/test';

import { LANGUAGES, openScreen, SCREENS } from '../e2e/screens';
import { startBackend } from '../local-backend/server';
import { findBrowser } from './browser';
import { run } from './run';

const wanted = process.argv.slice(2);

run('npx tsx scripts/build.ts web');
mkdirSync('shots', { recursive: true });
const browser = await chromium.launch({ executablePath: findBrowser() });

await Promise.all(LANGUAGES.map(takeAll));
await browser.close();

async function takeAll(language: (typeof LANGUAGES)[number]) {
  const backend = await startBackend({ port: 0, webRoot: 'dist/web' });
  for (const screen of SCREENS) {
    if (wanted.length && !wanted.includes(screen.name)) continue;
    const page = await browser.newPage({ viewport: { width: 412, height: 892 } });
    await openScreen(page, backend, screen, language);
    await page.screenshot({ path: `shots/${screen.name}-${language}.png` });
    await page.close();
  }
  await backend.close();
}
