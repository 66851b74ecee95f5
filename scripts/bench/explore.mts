/**
 * The explore map over 3,000 businesses, on a processor slowed four times: the time from a key press
 * in its search to the letter, and to the markers of the businesses that it finds. They change on the
 * page that stands in the map's frame: another load of it is counted. A page of plain text shows how
 * much of the time is the machine's own.
 */
import { chromium } from '@playwright/test';

import { openApp } from '../../e2e/app';
import { startBackend } from '../../local-backend/server';
import { findBrowser } from '../browser';
import { printTable } from '../figures';
import { serveManyBusinesses } from '../manyBusinesses';
import { describePresses, NAMES_HELPER, PHONE, slowDown, typeWords } from '../measurements';

/** Longer than the map may take. */
const TYPING_PAUSE_MS = 1500;
const WORDS = 'bakery pizza salon market'.split(' ');

const backend = await startBackend({ port: 0, webRoot: 'dist/web' });
await serveManyBusinesses(backend, 3000);

const browser = await chromium.launch({ executablePath: findBrowser() });
const page = await browser.newPage({
  ...PHONE,
  permissions: ['geolocation'],
  geolocation: { latitude: 36.19, longitude: 44.01 },
});
await page.addInitScript(NAMES_HELPER);
await openApp(page, backend);
await page.getByRole('tab', { name: 'Map' }).click();
const field = page.getByRole('textbox', { name: 'Search nearby businesses' });
await page.frameLocator('iframe').locator('.cluster').first().waitFor();
await page.waitForLoadState('networkidle');
await slowDown(page);

const map = page.frames()[1]!;
const changes = await map.evaluateHandle(watchMarkers);
let loads = 0;
page.on('framenavigated', () => loads++);
const presses = await typeWords(field, WORDS, TYPING_PAUSE_MS);
const times = await changes.jsonValue();
const followed = presses.flatMap(({ at }) => {
  const last = times.findLast((time) => time > at && time < at + TYPING_PAUSE_MS);
  return last ? last - at : [];
});
console.log(`Loads of the map's page meanwhile: ${loads}\n`);
await page.setContent('<input>');
const plain = await typeWords(page.getByRole('textbox'), WORDS.slice(0, 1), 300);
printTable([
  describePresses(
    'until the letter is seen',
    presses.map(({ letter }) => letter),
  ),
  describePresses('until the markers are, too', followed),
  describePresses(
    'in plain text',
    plain.map(({ letter }) => letter),
  ),
]);
await browser.close();
await backend.close();

/** Runs in the map's frame; gives a list that grows with each frame in which markers have changed. */
function watchMarkers() {
  const times: number[] = [];
  new MutationObserver(() =>
    requestAnimationFrame(() =>
      setTimeout(() => times.push(performance.timeOrigin + performance.now())),
    ),
  ).observe(document.querySelector('.leaflet-marker-pane')!, { childList: true });
  return times;
}
