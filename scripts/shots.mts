/** Writes pictures of the main screens in the three languages to shots/. */
import { mkdirSync } from 'node:fs';

import { chromium } from '@playwright/test';

import { openApp } from '../e2e/app';
import { startBackend } from '../local-backend/server';
import { findBrowser } from './browser';

const backend = await startBackend({ port: 0, webRoot: 'dist/web' });
const browser = await chromium.launch({ executablePath: findBrowser() });
mkdirSync('shots', { recursive: true });

for (const language of ['en', 'ar', 'ku'] as const) {
  const page = await browser.newPage({ viewport: { width: 412, height: 892 } });
  page.on('console', (m) => console.log(m.text()));
  page.on('pageerror', (m) => console.log(m));
  await openApp(page, backend, { language });
  await page.screenshot({ path: `shots/start-${language}.png` });
  await page.close();
}
await browser.close();
await backend.close();
