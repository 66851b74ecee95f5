/**
 * The football challenge with its 104 matches, on a processor slowed four times: the share of frames
 * that come in time while its list is scrolled and the countdowns run. A page of plain text shows how
 * much of that is the machine's own.
 */
import { chromium } from '@playwright/test';

import { openApp } from '../../e2e/app';
import { openRoute } from '../../e2e/openRoute';
import { startBackend } from '../../local-backend/server';
import { findBrowser } from '../browser';
import { median, printTable } from '../figures';
import { NAMES_HELPER, PHONE, scrollThrough, slowDown } from '../measurements';

const MATCHES = '/football-challenge/matches';
const SCROLLS = 7;

const backend = await startBackend({ port: 0, webRoot: 'dist/web' });
// No draw begins meanwhile, whose window would cover the list.
const reply = await fetch(`${backend.url}/api${MATCHES}`);
backend.faults.add({ path: MATCHES, kind: 'reply', body: await reply.json() });

const browser = await chromium.launch({ executablePath: findBrowser() });
const page = await browser.newPage(PHONE);
await page.addInitScript(NAMES_HELPER);
await openApp(page, backend, { phone: '+9647500000002' });
await openRoute('FootballChallenge')(page);
await page.getByText('Prediction closes in').first().waitFor();
await slowDown(page);

const challenge = await scroll();
await page.setContent('<p>Ziruzi</p>'.repeat(500));
printTable([
  { 'while scrolling': 'Football challenge', 'frames in time': challenge },
  { 'while scrolling': 'Plain text', 'frames in time': await scroll() },
]);
await browser.close();
await backend.close();

async function scroll() {
  const shares: number[] = [];
  for (let i = 0; i < SCROLLS; i++) shares.push(await scrollThrough(page, 6000));
  return `${(median(shares) * 100).toFixed(0)} %`;
}
