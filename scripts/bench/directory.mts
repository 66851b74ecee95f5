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
import { describePresses, NAMES_HELPER, scrollThrough, slowDown, typeWords } from '../measurements';

const BUSINESSES = 3000;
/** Shorter than the time after which the page draws what is further down. */
const TYPING_PAUSE_MS = 350;
const WORDS = 'bakery pizza salon market'.split(' ');
const SCROLLS = 5;

interface Row {
  businesses: { name_translations: Record<string, string> }[];
}

const backend = await startBackend({ port: 0, webRoot: 'dist/web' });
const reply = await fetch(`${backend.url}/api/main/categories-with-businesses?language=en`);
const { data } = (await reply.json()) as { data: Row[] };
backend.faults.add({
  path: '/main/categories-with-businesses',
  kind: 'reply',
  body: { data: data.map((row, i) => ({ ...row, businesses: multiply(row, i) })) },
});

const browser = await chromium.launch({ executablePath: findBrowser() });
const page = await browser.newPage({ viewport: { width: 412, height: 892 }, hasTouch: true });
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
    presses.map(({ first }) => first),
  ),
  describePresses(
    'until the businesses are, too',
    presses.map(({ all }) => all),
  ),
  describePresses(
    'in plain text',
    plain.map(({ first }) => first),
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
  for (let i = 0; i < SCROLLS; i++) shares.push(await scrollThrough(page, [-3000, 3000]));
  return `${(median(shares) * 100).toFixed(0)} %`;
}

/** As many businesses as its share of all is, each with names of its own. */
function multiply({ businesses }: Row, category: number) {
  return Array.from({ length: Math.ceil(BUSINESSES / data.length) }, (_, i) => {
    const business = businesses[i % businesses.length]!;
    const names = Object.entries(business.name_translations);
    return {
      ...business,
      id: 10_000 * (category + 1) + i,
      name_translations: Object.fromEntries(names.map(([key, name]) => [key, `${name} ${i}`])),
    };
  });
}
