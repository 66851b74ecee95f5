/**
 * How fast the app starts, on a processor slowed four times: the time until the first tab is drawn
 * (the intro above it left aside) and the script loaded until then, beside the same figures of an
 * empty app, which make them comparable between machines.
 */
import { chromium, type Browser } from '@playwright/test';

import { startBackend } from '../local-backend/server';
import { findBrowser } from './browser';
import { run } from './run';

const RUNS = 5;
const SLOWED = 4;

run('npx tsx scripts/build.ts web');
run('cd scripts/empty-app && npx expo export --platform web --output-dir ../../dist/empty');

const browser = await chromium.launch({ executablePath: findBrowser() });
const empty = await measure(browser, 'dist/empty');
const app = await measure(browser, 'dist/web');
await browser.close();

console.log(`
             first tab   script
Ziruzi       ${column(app.ms, 'ms')}   ${column(app.kB, 'kB')}
Empty app    ${column(empty.ms, 'ms')}   ${column(empty.kB, 'kB')}
Ratio        ${(app.ms / empty.ms).toFixed(2)}        ${(app.kB / empty.kB).toFixed(2)}`);

async function measure(browser: Browser, webRoot: string) {
  const backend = await startBackend({ port: 0, webRoot });
  const starts = [];
  for (let i = 0; i < RUNS; i++) starts.push(await measureStart(browser, backend.url));
  await backend.close();
  return { ms: median(starts.map(({ ms }) => ms)), kB: median(starts.map(({ kB }) => kB)) };
}

async function measureStart(browser: Browser, url: string) {
  const context = await browser.newContext({ viewport: { width: 412, height: 892 } });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
  await page.goto(url);
  await page.waitForFunction(() => performance.getEntriesByName('first-contentful-paint').length);
  const start = await page.evaluate(() => {
    // The first tab is part of the first drawing; before it, the page is blank.
    const ms = performance.getEntriesByName('first-contentful-paint')[0]!.startTime;
    const scripts = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
    const bytes = scripts
      .filter(({ name, responseEnd }) => name.endsWith('.js') && responseEnd <= ms)
      .reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0);
    return { ms, kB: bytes / 1000 };
  });
  await context.close();
  return start;
}

function median(values: number[]) {
  return values.sort((a, b) => a - b)[Math.floor(values.length / 2)]!;
}

function column(value: number, unit: string) {
  return `${Math.round(value)} ${unit}`.padEnd(9);
}
