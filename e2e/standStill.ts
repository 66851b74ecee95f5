import type { Frame, Page, Request } from '@playwright/test';

declare global {
  interface Window {
    untilNothingMoves: () => Promise<void>;
  }
}

/** What a page waits for, and how much has happened to its requests and frames so far. */
const traffic = new WeakMap<Page, { underWay: Set<Request>; events: number }>();

/** Has to be called before the page is opened. */
export async function watchMovement(page: Page) {
  if (traffic.has(page)) return;
  const seen = { underWay: new Set<Request>(), events: 0 };
  traffic.set(page, seen);
  const note = () => void (seen.events += 1);
  page.on('frameattached', note).on('framenavigated', note);
  page.on('request', note).on('request', (request) => seen.underWay.add(request));
  for (const end of ['requestfinished', 'requestfailed'] as const) {
    page.on(end as 'requestfinished', note);
    page.on(end as 'requestfinished', (request) => seen.underWay.delete(request));
  }
  await page.addInitScript({ path: 'e2e/stillness.js' });
}

/**
 * Waits until a page has all that it asked for, and nothing in it moves but what never ends:
 * skeletons, spinners, clocks.
 */
export async function standStill(page: Page) {
  const seen = traffic.get(page)!;
  let before: number;
  do {
    before = seen.events;
    // Maps are pages of their own.
    await Promise.all(page.frames().map(untilNothingMoves));
  } while (seen.underWay.size || seen.events !== before);
}

async function untilNothingMoves(frame: Frame) {
  try {
    await frame.waitForLoadState();
    await frame.evaluate(() => window.untilNothingMoves());
  } catch (error) {
    if (!frame.isDetached()) throw error;
  }
}
