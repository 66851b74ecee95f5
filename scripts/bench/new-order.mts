/**
 * How long an owner with 500 orders waits for the news of another one, on a line of 1 Mbit/s: as it is,
 * and from a server that neither marks nor packs its answers.
 */
import { chromium } from '@playwright/test';

import { openApp } from '../../e2e/app';
import { openRoute } from '../../e2e/openRoute';
import { OWNER } from '../../e2e/people';
import { placeStrangerOrder } from '../../local-backend/orders/strangerOrder';
import { startBackend } from '../../local-backend/server';
import { findBrowser } from '../browser';
import { median, printTable } from '../figures';
import { PHONE } from '../measurements';

const ORDERS = 500;
const RUNS = 5;
/**
 * Chromium takes these throughputs in bytes per second: 125,000 times 8 bits is 1 Mbit/s. The
 * latency is in milliseconds.
 */
const LINE = {
  offline: false,
  latency: 100,
  downloadThroughput: 125_000,
  uploadThroughput: 125_000,
};

const browser = await chromium.launch({ executablePath: findBrowser() });
printTable([
  { 'until a new order is announced': 'usual server', ...(await measure(false)) },
  { 'until a new order is announced': 'unmarked, unpacked', ...(await measure(true)) },
]);
await browser.close();

async function measure(isSimple: boolean) {
  const backend = await startBackend({ port: 0, webRoot: 'dist/web', isSimple });
  for (let i = 0; i < ORDERS; i++) {
    // Each order is delivered before the page opens, so the owner starts with 500 finished orders.
    backend.moveOrder(placeStrangerOrder(backend.state, 101)!.id, 'delivered');
  }
  const page = await browser.newPage(PHONE);
  await openApp(page, backend, { phone: OWNER });
  await openRoute('BusinessManagement', { screen: 'MenuOrders' })(page);
  await page.getByRole('button', { name: /^#\d/ }).first().waitFor();
  const session = await page.context().newCDPSession(page);
  // Slowed only once an order is on the screen, so that loading the app doesn't count.
  await session.send('Network.emulateNetworkConditions', LINE);
  const times: number[] = [];
  for (let i = 0; i < RUNS; i++) {
    // At any moment between two polls.
    await page.waitForTimeout(15_000 + i * 1300);
    // The clock starts before the order exists, so a time includes the wait for the next poll as
    // well as the transfer.
    const begun = Date.now();
    placeStrangerOrder(backend.state, 101);
    await page.getByText('New order received').waitFor();
    times.push(Date.now() - begun);
    // The notice has to go before the next run, or its text would end that wait at once.
    await page.getByRole('button', { name: 'OK' }).click();
  }
  await page.close();
  await backend.close();
  const inSeconds = (time: number) => `${(time / 1000).toFixed(1)} s`;
  // Of five sorted times the median is the third, which one unlucky poll can't move; the worst
  // shows that poll.
  return { median: inSeconds(median(times)), worst: inSeconds(Math.max(...times)) };
}
