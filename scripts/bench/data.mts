/**
 * What an hour in front of a screen costs those who pay for data, in megabytes from the backend: once
 * as it is, and once without the marks by which it needn't repeat itself and without packing. Five
 * people have the app open for some minutes, which are taken for an hour.
 */
import { type Browser, chromium, type Page } from '@playwright/test';

import { openApp } from '../../e2e/app';
import { openRoute } from '../../e2e/openRoute';
import { DRIVER, GOLD_CUSTOMER, OWNER, SILVER_CUSTOMER } from '../../e2e/people';
import { type Backend, startBackend } from '../../local-backend/server';
import { placeStrangerOrder } from '../../local-backend/orders/strangerOrder';
import { findBrowser } from '../browser';
import { printTable } from '../figures';
import { PHONE } from '../measurements';

const MINUTES = 2;
/** Of an order that is on its way. */
const FOLLOWED = 50226;

interface Viewer {
  who: string;
  phone: string;
  open: (page: Page) => Promise<unknown>;
}

const VIEWERS: Viewer[] = [
  {
    who: 'owner with 115 orders',
    phone: OWNER,
    open: openRoute('BusinessManagement', { screen: 'MenuOrders' }),
  },
  {
    who: 'driver looking at 300 past deliveries',
    phone: DRIVER,
    async open(page) {
      await openRoute('DeliveryDashboard')(page);
      await page.getByRole('tab', { name: 'Delivery History' }).click();
    },
  },
  {
    who: 'customer with 40 finished orders',
    phone: GOLD_CUSTOMER,
    open: openRoute('MyOrders'),
  },
  { who: 'football challenge', phone: SILVER_CUSTOMER, open: openRoute('FootballChallenge') },
  {
    who: 'customer who follows an order',
    phone: SILVER_CUSTOMER,
    async open(page) {
      await openRoute('MyOrders')(page);
      await page.getByText(`#${FOLLOWED}`).click();
    },
  },
];

const browser = await chromium.launch({ executablePath: findBrowser() });
const [usual, simple] = await Promise.all([measure(browser, false), measure(browser, true)]);
printTable(
  VIEWERS.map(({ who }, i) => ({
    'an hour of': who,
    data: inMegabytes(usual[i]!.bytes),
    'unmarked, unpacked': inMegabytes(simple[i]!.bytes),
    'requests a minute': (usual[i]!.requests / MINUTES).toFixed(0),
  })),
);
await browser.close();

async function measure(browser: Browser, isSimple: boolean) {
  const backend = await startBackend({ port: 0, webRoot: 'dist/web', isSimple });
  fillDay(backend);
  const counts = await Promise.all(VIEWERS.map((viewer) => watch(browser, backend, viewer)));
  await backend.close();
  return counts;
}

function fillDay({ state, moveOrder }: Backend) {
  for (let i = 0; i < 100; i++) moveOrder(placeStrangerOrder(state, 101)!.id, 'delivered');
  moveOrder(FOLLOWED, 'collected');
  state.orders.find(({ id }) => id === FOLLOWED)!.slowness = 100;
}

async function watch(browser: Browser, backend: Backend, { phone, open }: Viewer) {
  const context = await browser.newContext(PHONE);
  const page = await context.newPage();
  await openApp(page, backend, { phone });
  // What it has asked for once must not be asked for again and again.
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByRole('button', { name: 'Logout' }).waitFor();
  await open(page);
  await page.waitForTimeout(10_000);
  const count = { bytes: 0, requests: 0 };
  page.on('requestfinished', async (request) => {
    if (!request.url().includes('/api/')) return;
    count.requests += 1;
    const { responseHeadersSize, responseBodySize } = await request.sizes();
    count.bytes += responseHeadersSize + responseBodySize;
  });
  await page.waitForTimeout(MINUTES * 60_000);
  const result = { ...count };
  await context.close();
  return result;
}

function inMegabytes(bytes: number) {
  return `${((bytes * 60) / MINUTES / 1e6).toFixed(1)} MB`;
}
