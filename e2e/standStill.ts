import type { Frame, Page, Request } from '@playwright/test';

declare global {
  interface Window {
    untilNothingMoves: () => Promise<void>;
  }
}

const underWay = new WeakMap<Page, Set<Request>>();

/** Has to be called before the page is opened. */
export async function watchMovement(page: Page) {
  if (underWay.has(page)) return;
  const requests = new Set<Request>();
  underWay.set(page, requests);
  page.on('request', (request) => requests.add(request));
  page.on('requestfinished', (request) => requests.delete(request));
  page.on('requestfailed', (request) => requests.delete(request));
  await page.addInitScript({ path: 'e2e/stillness.js' });
}

/**
 * Waits until a page has all that it asked for, and nothing in it moves but what never ends:
 * skeletons, spinners, clocks.
 */
export async function standStill(page: Page) {
  const requests = underWay.get(page)!;
  let frames = 0;
  // Maps are pages of their own, and come late.
  while (requests.size || frames !== page.frames().length) {
    frames = page.frames().length;
    await Promise.all(page.frames().map(untilNothingMoves));
  }
}

async function untilNothingMoves(frame: Frame) {
  await frame.waitForLoadState();
  await frame.evaluate(() => window.untilNothingMoves());
}
