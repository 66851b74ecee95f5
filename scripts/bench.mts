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
const empty = await serve('dist/empty');
const app = await serve('dist/web');
// In turns, so that a busy moment of the machine meets both.
for (let i = 0; i < RUNS; i++) {
  for (const { url, starts } of [empty, app]) starts.push(await measureStart(browser, url));
}
await browser.close();
await Promise.all([empty.close(), app.close()]);

const [emptyStart, appStart] = [medianStart(empty.starts), medianStart(app.starts)];
console.log(`
             first tab   script
Ziruzi       ${column(appStart.ms, 'ms')}   ${column(appStart.kB, 'kB')}
Empty app    ${column(emptyStart.ms, 'ms')}   ${column(emptyStart.kB, 'kB')}
Ratio        ${(appStart.ms / emptyStart.ms).toFixed(2)}        ${(appStart.kB / emptyStart.kB).toFixed(2)}`);

interface Start {
  ms: number;
  kB: number;
}

async function serve(webRoot: string) {
  const { url, close } = await startBackend({ port: 0, webRoot });
  return { url, close, starts: [] as Start[] };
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

function medianStart(starts: Start[]): Start {
  return {
    ms: median(starts.map(({ ms }) => ms)),
    kB: median(starts.map(({ kB }) => kB)),
  };
}

function median(values: number[]) {
  return values.sort((a, b) => a - b)[Math.floor(values.length / 2)]!;
}

function column(value: number, unit: string) {
  return `${Math.round(value)} ${unit}`.padEnd(9);
}
