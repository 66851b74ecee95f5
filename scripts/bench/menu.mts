/**
 * How a menu of 3,000 items moves, on a processor slowed four times: the share of frames drawn in
 * time while its list is flung towards the end for half a minute, beside a page of plain text on the
 * same machine, and the time from a key press in its search box to the changed picture.
 */
import { chromium, type Page } from '@playwright/test';

import { openApp } from '../../e2e/app';
import { deviceNotifications, remindOfCart } from '../../e2e/deviceNotifications';
import { startBackend } from '../../local-backend/server';
import { findBrowser } from '../browser';
import { printTable } from '../figures';
import { describePresses, NAMES_HELPER, PHONE, slowDown, typeWords } from '../measurements';

const PALVO_MARKET = 182;
/** In points for each second, about as fast as a thumb flings again and again. */
const SPEED = 2500;
const LONGEST_MS = 30000;
const TYPING_PAUSE_MS = 150;
const WORDS = 'milk rice tea soap bread sugar'.split(' ');

const backend = await startBackend({ port: 0, webRoot: 'dist/web' });
const browser = await chromium.launch({ executablePath: findBrowser() });
// With a finger: a mouse that rests on a moving list costs time of its own.
const page = await browser.newPage(PHONE);
await page.addInitScript(NAMES_HELPER);
const device = await deviceNotifications(page);
await openApp(page, backend, { phone: '+9647500000001' });
await device.tap(remindOfCart(PALVO_MARKET));
const searchBox = page.getByRole('textbox');
await searchBox.waitFor();
await page.waitForLoadState('networkidle');
await slowDown(page);

const presses = await typeWords(searchBox, WORDS, TYPING_PAUSE_MS);
printTable([
  describePresses(
    'until the letter is seen',
    presses.map(({ letter }) => letter),
  ),
  describePresses(
    'until its suggestions are, too',
    presses.map(({ all }) => all),
  ),
]);

console.log();
await searchBox.fill('');
await page.waitForLoadState('networkidle');
const menu = await fling(page, LONGEST_MS);
await page.setContent(`<div id="text">${'<p>Ziruzi</p>'.repeat(9000)}</div>`);
const text = await fling(page, 10000);
printTable([
  { 'flung for half a minute': 'Menu', 'frames in time': menu },
  { 'flung for half a minute': 'Plain text', 'frames in time': text },
]);
await browser.close();
await backend.close();

/** Scrolls the longest list of the page to its end, while it grows, or for as long as allowed. */
async function fling(page: Page, longest: number) {
  const share = await page.evaluate(
    ([speed, most]) =>
      new Promise<number>((resolve) => {
        const lists = [...document.querySelectorAll('div, html')];
        const list = lists
          .filter((one) => getComputedStyle(one).overflowY === 'auto' || one.matches('html'))
          .sort((a, b) => b.scrollHeight - b.clientHeight - (a.scrollHeight - a.clientHeight))[0]!;
        const start = performance.now();
        let frames = 0;
        let resting = 0;
        requestAnimationFrame(function move() {
          const now = performance.now();
          const before = list.scrollTop;
          list.scrollTop = before + speed! / 60;
          frames++;
          // At the end for a second: nothing more comes.
          resting = list.scrollTop > before ? 0 : resting + 1;
          if (resting < 60 && now - start < most!) return void requestAnimationFrame(move);
          resolve(frames / ((now - start) / (1000 / 60)));
        });
      }),
    [SPEED, longest],
  );
  return `${Math.min(100, share * 100).toFixed(0)} %`;
}
