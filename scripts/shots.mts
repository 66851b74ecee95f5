/**
 * Writes pictures of the screens to shots/, in the three languages and on a usual and a small phone;
 * or of those screens that are named.
 */
import { mkdirSync } from 'node:fs';

import { chromium } from '@playwright/test';

import { inEachLanguage, SCREENS, standStill } from '../e2e/screens';
import { startBackend } from '../local-backend/server';
import { findBrowser } from './browser';
import { run } from './run';

const SIZES = { '': { width: 412, height: 892 }, '-small': { width: 360, height: 740 } };
const AT_A_TIME = 3;

const wanted = process.argv.slice(2);
const left = SCREENS.filter(({ name }) => !wanted.length || wanted.includes(name));

run('npx tsx scripts/build.ts web');
mkdirSync('shots', { recursive: true });
const browser = await chromium.launch({ executablePath: findBrowser() });
await Promise.all(Array.from({ length: AT_A_TIME }, takeSome));
await browser.close();

async function takeSome() {
  const backend = await startBackend({ port: 0, webRoot: 'dist/web' });
  for (let screen = left.shift(); screen; screen = left.shift()) {
    const { name } = screen;
    const newPage = () => browser.newPage({ viewport: SIZES[''] });
    await inEachLanguage(newPage, backend, screen, async (page, language) => {
      for (const [size, viewport] of Object.entries(SIZES)) {
        await page.setViewportSize(viewport);
        await standStill(page);
        await page.screenshot({ path: `shots/${name}-${language}${size}.png` });
      }
      await page.setViewportSize(SIZES['']);
    });
  }
  await backend.close();
}
