/**
 * The directory with 3,000 businesses in three languages, on a processor slowed four times: the time
 * from a key press in its search to the letter and to the businesses that it finds, and the share of
 * frames that come in time while the page is scrolled. A page of plain text shows how much of that is
 * the machine's own.
 */
import { chromium } from '@playwright/test';

import { openApp } from '../../e2e/app';
import { openRoute } from '../../e2e/openRoute';
import { startBackend } from '../../local-backend/server';
import { findBrowser } from '../browser';
import { median, printTable } from '../figures';
import { serveManyBusinesses } from '../manyBusinesses';
import {
  describePresses,
  NAMES_HELPER,
  PHONE,
  scrollThrough,
  slowDown,
  typeWords,
} from '../measurements';

/** Shorter than the time after which the page draws what is further down. */
const TYPING_PAUSE_MS = 350;
const WORDS = 'bakery pizza salon market'.split(' ');
const SCROLLS = 5;

const backend = await startBackend({ port: 0, webRoot: 'dist/web' });
await serveManyBusinesses(backend, 3000);
const browser = await chromium.launch({ executablePath: findBrowser() });
const page = await browser.newPage(PHONE);
await page.addInitScript(NAMES_HELPER);
await openApp(page, backend);
await openRoute('Main', { screen: 'BusinessesTab' })(page);
const field = page.getByRole('textbox', { name: 'Search in centers' });
await field.waitFor();
await page.waitForLoadState('networkidle');
await slowDown(page);

const presses = await typeWords(field, WORDS, TYPING_PAUSE_MS);
await field.fill('');
await page.waitForLoadState('networkidle');
const frames = await scroll();
await page.setContent(`<input>${'<p>Ziruzi</p>'.repeat(500)}`);
const plain = await typeWords(page.getByRole('textbox'), WORDS.slice(0, 1), TYPING_PAUSE_MS);
printTable([
  describePresses(
    'until the letter is seen',
    presses.map(({ letter }) => letter),
  ),
  describePresses(
    'until the businesses are, too',
    presses.map(({ all }) => all),
  ),
  describePresses(
    'in plain text',
    plain.map(({ letter }) => letter),
  ),
]);
console.log();
printTable([
  { 'while scrolling': 'Directory', 'frames in time': frames },
  { 'while scrolling': 'Plain text', 'frames in time': await scroll() },
]);
await browser.close();
await backend.close();

async function scroll() {
  const shares: number[] = [];
  for (let i = 0; i < SCROLLS; i++) shares.push(await scrollThrough(page, 3000));
  return `${(median(shares) * 100).toFixed(0)} %`;
}
