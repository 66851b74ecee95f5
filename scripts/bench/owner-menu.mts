/**
 * How an owner's menu of 5,000 items moves, on a processor slowed four times: the time from a key
 * press to the changed picture in its search and in the form of an item, the share of frames drawn
 * in time while its list is scrolled, and how long 300 variants take to open.
 */
import { chromium, type Locator, type Page } from '@playwright/test';

import { openApp } from '../../e2e/app';
import { startBackend } from '../../local-backend/server';
import { findBrowser } from '../browser';
import { median, printTable } from '../figures';
import { run } from '../run';

const SLOWED = 4;
const CLOTHES = 126;
const ITEMS = 5000;
const VARIANTS = 300;

run('npx tsx scripts/build.ts web');
const backend = await startBackend({ port: 0, webRoot: 'dist/web' });
backend.faults.add({
  path: '/panel/business/menu/categories',
  kind: 'reply',
  body: { data: [{ id: 1, name: 'Everything', items: Array.from({ length: ITEMS }, makeItem) }] },
});
const browser = await chromium.launch({ executablePath: findBrowser() });
const page = await browser.newPage({ viewport: { width: 412, height: 892 } });
// The functions that are sent to the page were named by a helper, which it lacks.
await page.addInitScript('globalThis.__name = (it) => it');
await openApp(page, backend, { phone: '+9647500000004' });
await page.getByRole('tab', { name: 'Profile' }).click();
await page.getByText('Business Management').click();
await page.getByRole('button', { name: 'Side menu' }).click();
await page.getByRole('button', { name: 'Manage your business menu' }).click();
await page.getByRole('button', { name: `#${CLOTHES}` }).click();
await page.getByRole('radio', { name: 'Items' }).click();
await page.getByRole('button', { name: /^Everything/ }).click();
await page.getByRole('button', { name: 'Edit: Coat 1', exact: true }).waitFor();
const session = await page.context().newCDPSession(page);
await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });

const search = await typeInto(page.getByPlaceholder('Search by name or barcode'), 'coat 49');
await page.getByPlaceholder('Search by name or barcode').fill('');
await page.getByRole('button', { name: 'Edit: Coat 1', exact: true }).waitFor();
const frames = await scroll(page);
await page.getByRole('radio', { name: 'Preview' }).click();
// The list is still in the category that was open, and begins at its top.
await page.getByRole('radio', { name: 'Items' }).click();
await page.getByRole('button', { name: 'Edit: Coat 1', exact: true }).click();
const name = await typeInto(page.getByLabel('Product name (EN) *'), ' winter');
const opened = await timeOf(page.getByRole('button', { name: 'Show variants' }));
printTable([
  { what: 'a key press in the search', median: ms(median(search)), worst: ms(Math.max(...search)) },
  { what: 'a key press in the form', median: ms(median(name)), worst: ms(Math.max(...name)) },
  { what: `${VARIANTS} variants open`, median: ms(opened), worst: ms(opened) },
  { what: 'frames in time', median: `${Math.round(frames * 100)} %`, worst: '' },
]);
await browser.close();
await backend.close();

function makeItem(_: unknown, i: number) {
  const variants = i ? [] : Array.from({ length: VARIANTS }, makeVariant);
  return { id: i + 1, name: `Coat ${i + 1}`, price: 25000, category_id: 1, variants };
}

function makeVariant(_: unknown, i: number) {
  return { id: i + 1, price: 25000, size: String(20 + (i % 30)), color: `Colour ${i % 10}` };
}

function ms(time: number) {
  return `${Math.round(time)} ms`;
}

async function typeInto(field: Locator, text: string) {
  const times: number[] = [];
  await field.click();
  for (const letter of text) {
    await page.evaluate(watchFor, 'keydown');
    await page.keyboard.type(letter);
    times.push(await page.evaluate(() => (window as Watched).seen!));
    await page.waitForTimeout(500);
  }
  return times;
}

async function timeOf(button: Locator) {
  await button.scrollIntoViewIfNeeded();
  await page.waitForTimeout(1000);
  await page.evaluate(watchFor, 'click');
  await button.click();
  return page.evaluate(() => (window as Watched).seen!);
}

type Watched = Window & { seen?: Promise<number> };

/** Measures from the next event of a kind until the frame after it was drawn. */
function watchFor(kind: string) {
  (window as Watched).seen = new Promise((resolve) => {
    const measure = ({ timeStamp }: Event) =>
      requestAnimationFrame(() => setTimeout(() => resolve(performance.now() - timeStamp)));
    document.addEventListener(kind, measure, { once: true, capture: true });
  });
}

/** The share of frames drawn in time while the longest list is scrolled for ten seconds. */
function scroll(on: Page) {
  return on.evaluate(
    () =>
      new Promise<number>((resolve) => {
        const hidden = (one: Element) => one.scrollHeight - one.clientHeight;
        const list = [...document.querySelectorAll('div')]
          .filter((one) => getComputedStyle(one).overflowY === 'auto')
          .sort((a, b) => hidden(b) - hidden(a))[0]!;
        const start = performance.now();
        let frames = 0;
        requestAnimationFrame(function move() {
          list.scrollTop += 20;
          frames += 1;
          const passed = performance.now() - start;
          if (passed < 10000) requestAnimationFrame(move);
          else resolve(Math.min(1, frames / (passed / (1000 / 60))));
        });
      }),
  );
}
