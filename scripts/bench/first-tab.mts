/**
 * The first tab on a processor slowed four times: how long it takes until its content is drawn (the
 * intro above it left aside) while the server takes a second for each answer, what a return to it
 * asks for, and how many frames of a long scroll come in time when all its rows are full and the city
 * has 300 businesses.
 */
import { chromium, type BrowserContext, type Page } from '@playwright/test';

import { openApp } from '../../e2e/app';
import { startBackend } from '../../local-backend/server';
import { findBrowser } from '../browser';
import { median, printTable } from '../figures';
import { NAMES_HELPER, PHONE, scrollThrough, slowDown } from '../measurements';

const RUNS = 7;
const ANSWER_MS = 1000;
const BUSINESSES = 300;

/**
 * Notes in the page when the categories are drawn and not hidden any more. (A text, since the compiler
 * adds to functions what isn't there.)
 */
const WATCH_CONTENT = `
  new MutationObserver((changes, observer) => {
    const headings = [...document.querySelectorAll('[role=heading]')];
    const heading = headings.find(({ textContent }) => textContent === 'More on Ziruzi');
    if (!heading || heading.closest('[aria-hidden=true]')) return;
    observer.disconnect();
    window.contentDrawn = performance.now();
  }).observe(document, { childList: true, subtree: true, attributes: true });
`;

const backend = await startBackend({ port: 0, webRoot: 'dist/web' });
const browser = await chromium.launch({ executablePath: findBrowser() });

backend.faults.add({ path: '/*', kind: 'slow', ms: ANSWER_MS });
const empty: number[] = [];
const warm: number[] = [];
for (let i = 0; i < RUNS; i++) {
  const context = await browser.newContext(PHONE);
  empty.push(await timeContent(context));
  warm.push(await timeContent(context));
  await context.close();
}
printTable([
  { 'content of the first tab': 'first start', drawn: `${Math.round(median(empty))} ms` },
  { 'content of the first tab': 'next start', drawn: `${Math.round(median(warm))} ms` },
]);

backend.faults.clear();

const page = await openFullTab();
console.log(`\nRequests at a return to it: ${await countRequestsAtReturn(page)}`);
const shares = [];
for (let i = 0; i < RUNS; i++) shares.push(await scrollThrough(page, 1800));
console.log(`Frames in time while scrolling: ${(median(shares) * 100).toFixed(1)} %`);

await browser.close();
await backend.close();

async function timeContent(context: BrowserContext) {
  const page = await context.newPage();
  await page.addInitScript(WATCH_CONTENT);
  await slowDown(page);
  await page.goto(backend.url);
  // Until what it shows was written for the next start.
  await page.waitForFunction('window.contentDrawn && localStorage.getItem("kept_answers")');
  const time = await page.evaluate<number>('contentDrawn');
  await page.close();
  return time;
}

async function openFullTab() {
  const reply = await fetch(
    `${backend.url}/api/main/businesses-with-menu?language=en&per_page=100`,
  );
  const { data } = (await reply.json()) as { data: { id: number }[] };
  const rows = Array.from({ length: BUSINESSES }, (_, i) => ({
    ...data[i % data.length],
    id: 1000 + i,
    menu_link: null,
  }));
  const answers = {
    '/main/businesses-with-menu': { data: rows, current_page: 1, last_page: 1 },
    '/menu/home-special-businesses': rows.slice(0, 12),
    '/menu/home-discount-businesses': rows.slice(12, 24),
    '/user/menu-orders/recent-businesses': { businesses: rows.slice(24, 34) },
  };
  for (const [path, body] of Object.entries(answers)) {
    backend.faults.add({ path, kind: 'reply', body });
  }
  const page = await browser.newPage(PHONE);
  await page.addInitScript(NAMES_HELPER);
  await openApp(page, backend, { phone: '+9647500000002' });
  await page.waitForLoadState('networkidle');
  await slowDown(page);
  return page;
}

async function countRequestsAtReturn(page: Page) {
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.waitForTimeout(1500);
  backend.requests.length = 0;
  await page.getByRole('tab', { name: 'Home' }).filter({ visible: true }).click();
  await page.waitForTimeout(1500);
  return backend.requests.length;
}
