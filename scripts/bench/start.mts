/**
 * How the app starts on a processor slowed four times, beside an empty app, which makes the times
 * comparable between machines. The numbers of modules and the size are the same on all of them.
 */
import { chromium } from '@playwright/test';

import { watchStart, weighScripts } from '../../e2e/startCost';
import { startBackend } from '../../local-backend/server';
import { findBrowser } from '../browser';
import { median, printTable } from '../figures';
import { PHONE } from '../measurements';
import { run } from '../run';

type Start = Awaited<ReturnType<typeof watchStart>>;

const RUNS = 15;
const SLOWED = 4;

run('cd scripts/empty-app && npx expo export --platform web --output-dir ../../dist/empty');

const browser = await chromium.launch({ executablePath: findBrowser() });
const apps = await Promise.all([serve('Ziruzi', 'dist/web'), serve('Empty app', 'dist/empty')]);
// In turns, so that a busy moment of the machine meets both.
for (let i = 0; i < RUNS; i++) {
  for (const { url, starts } of apps) starts.push(await start(url));
}
printTable(await Promise.all(apps.map(describe)));
await browser.close();
await Promise.all(apps.map(({ close }) => close()));

async function serve(name: string, webRoot: string) {
  const { url, close } = await startBackend({ port: 0, webRoot });
  return { name, url, close, starts: [] as Start[] };
}

async function start(url: string) {
  const context = await browser.newContext(PHONE);
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
  const result = await watchStart(page, url);
  await context.close();
  return result;
}

async function describe({ name, url, starts }: Awaited<ReturnType<typeof serve>>) {
  const script = await weighScripts(url);
  const middle = (figure: keyof Start) => Math.round(median(starts.map((one) => one[figure])));
  return {
    '': name,
    'first picture': `${middle('pictureSeen')} ms`,
    'modules until then': `${middle('modulesToPicture')}`,
    "tab's words": `${middle('wordsSeen')} ms`,
    'modules until these': `${middle('modulesToWords')}`,
    'script in index.html': `${Math.round(script.start)} kB`,
    'shared by later screens': `${Math.round(script.shared)} kB`,
  };
}
