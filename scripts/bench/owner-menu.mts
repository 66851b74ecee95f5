/**
 * How an owner's menu of 5,000 items moves, on a processor slowed four times: the time from a key
 * press to the changed picture in its search and in the form of an item, the share of frames drawn
 * in time while its list is scrolled, and how long 300 variants take to open.
 */
import { chromium } from '@playwright/test';

import { openApp } from '../../e2e/app';
import { startBackend } from '../../local-backend/server';
import { findBrowser } from '../browser';
import { printTable } from '../figures';
import {
  describePresses,
  NAMES_HELPER,
  PHONE,
  scrollThrough,
  slowDown,
  timeClick,
  type Press,
  typeWords,
} from '../measurements';

const CLOTHES = 126;
const ITEMS = 5000;
const VARIANTS = 300;
/** For what a press changes. */
const PAUSE_MS = 500;

const backend = await startBackend({ port: 0, webRoot: 'dist/web' });
backend.faults.add({
  path: '/panel/business/menu/categories',
  kind: 'reply',
  body: { data: [{ id: 1, name: 'Everything', items: Array.from({ length: ITEMS }, makeItem) }] },
});
const browser = await chromium.launch({ executablePath: findBrowser() });
const page = await browser.newPage(PHONE);
await page.addInitScript(NAMES_HELPER);
await openApp(page, backend, { phone: '+9647500000004' });
await page.getByRole('tab', { name: 'Profile' }).click();
await page.getByText('Business Management').click();
await page.getByRole('button', { name: 'Side menu' }).click();
await page.getByRole('button', { name: 'Manage your business menu' }).click();
await page.getByRole('button', { name: `#${CLOTHES}` }).click();
await page.getByRole('radio', { name: 'Items' }).click();
await page.getByRole('button', { name: /^Everything/ }).click();
await page.getByRole('button', { name: 'Edit: Coat 1', exact: true }).waitFor();
await slowDown(page);

const search = page.getByPlaceholder('Search by name or barcode');
const searched = await typeWords(search, ['coat', '499', 'coat 49'], PAUSE_MS);
await search.fill('');
await page.getByRole('button', { name: 'Edit: Coat 1', exact: true }).waitFor();
const frames = await scrollThrough(page, 15_000);
await page.getByRole('button', { name: 'Edit: Coat 1', exact: true }).click();
const named = await typeWords(page.getByLabel('Product name (EN) *'), ['winter', 'coat'], PAUSE_MS);
const opened = await timeClick(page.getByRole('button', { name: 'Show variants' }));
const lettersOf = (presses: Press[]) => presses.map(({ letter }) => letter);
printTable([
  describePresses('a letter in the search', lettersOf(searched)),
  describePresses('a letter in the form', lettersOf(named)),
  describePresses(`${VARIANTS} variants`, [opened]),
]);
console.log(`Frames in time while scrolling: ${(frames * 100).toFixed(1)} %`);
await browser.close();
await backend.close();

function makeItem(_: unknown, i: number) {
  const variants = i ? [] : Array.from({ length: VARIANTS }, makeVariant);
  return { id: i + 1, name: `Coat ${i + 1}`, price: 25000, category_id: 1, variants };
}

function makeVariant(_: unknown, i: number) {
  return { id: i + 1, price: 25000, size: String(20 + (i % 30)), color: `Colour ${i % 10}` };
}
