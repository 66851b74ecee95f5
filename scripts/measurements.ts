import type { Locator, Page } from '@playwright/test';

import { median } from './figures';

// The functions that are sent to the page are named by a helper, which it lacks.
export const NAMES_HELPER = 'globalThis.__name = (it) => it';

/**
 * A page on a phone. Its fine screen counts: where letters are smoothed for the coarse one of a
 * computer, the browser divides a list into many more layers, and moves it at more cost.
 */
export const PHONE = {
  viewport: { width: 412, height: 892 },
  deviceScaleFactor: 2,
  isMobile: true,
  hasTouch: true,
};

const FRAME_MS = 1000 / 60;

/** Makes the processor as slow as that of a cheap phone, also for the maps that stand in the page. */
export async function slowDown(page: Page, times = 4) {
  const maps = page.frames().slice(1);
  for (const one of [page, ...maps]) {
    const session = await page.context().newCDPSession(one);
    await session.send('Emulation.setCPUThrottlingRate', { rate: times });
  }
}

/** When the frame after a press was drawn, and the one after the last text that it changed. */
export interface Press {
  /** The instant of the press, which other frames know too; the rest counts from there. */
  at: number;
  letter: number;
  all: number;
}

/** Types words into a field, letter by letter. What a letter changes has `pause` to come. */
export async function typeWords(field: Locator, words: string[], pause: number) {
  const page = field.page();
  const presses: Press[] = [];
  for (const word of words) {
    await field.fill('');
    await page.waitForTimeout(1000);
    for (const letter of word) {
      presses.push(await timePress(page, 'keydown', pause, () => page.keyboard.type(letter)));
    }
  }
  return presses;
}

/** Clicks on a button, and gives the time until the frame after that was drawn. */
export async function timeClick(button: Locator) {
  await button.scrollIntoViewIfNeeded();
  await button.page().waitForTimeout(1000);
  return (await timePress(button.page(), 'click', 0, () => button.click())).letter;
}

async function timePress(page: Page, kind: Kind, pause: number, press: () => Promise<void>) {
  await page.evaluate(watchPress, { kind, pause });
  await press();
  return page.evaluate(() => (window as Watched).press!);
}

/** A row of a table about presses. */
export function describePresses(name: string, times: number[]) {
  const inMilliseconds = (time: number) => `${Math.round(time)} ms`;
  return {
    'after a press': name,
    median: inMilliseconds(median(times)),
    worst: inMilliseconds(Math.max(...times)),
  };
}

type Watched = Window & { press?: Promise<Press> };

type Kind = 'keydown' | 'click';

function watchPress({ kind, pause }: { kind: Kind; pause: number }) {
  (window as Watched).press = new Promise((resolve) => {
    const measure = ({ timeStamp }: Event) => {
      const press = { at: performance.timeOrigin + timeStamp, letter: 0, all: 0 };
      const afterFrame = (tell: (time: number) => void) =>
        requestAnimationFrame(() => setTimeout(() => tell(performance.now() - timeStamp)));
      const texts = new MutationObserver(() => afterFrame((time) => (press.all = time)));
      texts.observe(document.body, { subtree: true, childList: true, characterData: true });
      afterFrame((time) => {
        press.letter = press.all = time;
        setTimeout(() => {
          texts.disconnect();
          resolve(press);
        }, pause);
      });
    };
    document.addEventListener(kind, measure, { once: true, capture: true });
  });
}

type Timed = Window & { times?: number[] };

/** With a finger, down a page and up again; gives the share of frames that were drawn in time. */
export async function scrollThrough(
  page: Page,
  distance: number,
  ways: readonly ('down' | 'up')[] = ['down', 'up'],
) {
  await page.evaluate(() => {
    const times: number[] = [];
    const isFirst = !(window as Timed).times;
    (window as Timed).times = times;
    const note = (time: number) => {
      (window as Timed).times!.push(time);
      requestAnimationFrame(note);
    };
    if (isFirst) requestAnimationFrame(note);
  });
  const session = await page.context().newCDPSession(page);
  for (const way of ways) {
    const yDistance = way === 'up' ? distance : -distance;
    await session.send('Input.synthesizeScrollGesture', { x: 206, y: 600, yDistance, speed: 1500 });
  }
  const times = await page.evaluate(() => (window as Timed).times!);
  const onTime = times.filter((time, i) => i > 0 && time - times[i - 1]! < 1.5 * FRAME_MS);
  return onTime.length / ((times.at(-1)! - times[0]!) / FRAME_MS);
}
