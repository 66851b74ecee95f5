/**
 * Writes pictures of the screens, or of those that are named, in the three languages: to shots/ as a
 * browser draws them, on a usual and a small phone, and to shots/phone/ as Android does. The words
 * of `PHONES` ask for Android's alone, in another state of the phone.
 */
import { mkdirSync } from 'node:fs';

import { chromium } from '@playwright/test';

import { SCREENS } from '../e2e/screens';
import { inEachLanguage, standStill } from '../e2e/screens/openScreen';
import { startBackend } from '../local-backend/server';
import { findBrowser } from './browser';
import { run } from './run';

const SIZES = { '': { width: 412, height: 892 }, '-small': { width: 360, height: 740 } };
const AT_A_TIME = 3;

/** Settings of testing/phone/device.ts. */
const PHONES: Record<string, object> = {
  'large-font': { FONT_SCALE: '1.3' },
  'small-screen': { WIDTH: '360', HEIGHT: '640' },
  sideways: { WIDTH: '892', HEIGHT: '412' },
  keyboard: { KEYBOARD: 'open' },
};

const asked = process.argv.slice(2);
const phones = asked.filter((word) => word in PHONES);
const wanted = asked.filter((word) => !(word in PHONES));
const left = SCREENS.filter(({ name }) => !wanted.length || wanted.includes(name));

if (!phones.length) await drawInBrowser();
run('npx tsx scripts/build.ts phone');
Object.assign(process.env, ...phones.map((word) => PHONES[word]));
const folder = ['shots/phone', ...phones].join('-');
run(`npx tsx testing/phone/pictures.ts ${folder} ${wanted.join(' ')}`);

async function drawInBrowser() {
  run('npx tsx scripts/build.ts web');
  mkdirSync('shots', { recursive: true });
  const browser = await chromium.launch({ executablePath: findBrowser() });
  const takeSome = async () => {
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
  };
  await Promise.all(Array.from({ length: AT_A_TIME }, takeSome));
  await browser.close();
}
