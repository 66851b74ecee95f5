import type { Page } from '@playwright/test';

declare global {
  interface Window {
    start: { modules: number[]; picture: number; words: number; wordsSeen: number };
  }
}

/** Opens the app, or another that is built alike, and watches how it starts. */
export async function watchStart(page: Page, url: string) {
  await page.addInitScript({ path: 'e2e/watchStart.js' });
  await page.goto(url);
  await page.waitForFunction(() => window.start.wordsSeen);
  const { modules, picture, words, wordsSeen } = await page.evaluate(() => window.start);
  const paints = await page.evaluate(() => performance.getEntriesByName('first-contentful-paint'));
  const countUntil = (time: number) => modules.filter((ran) => ran <= time).length;
  return {
    /** When the first picture and the first words are seen, in milliseconds. */
    pictureSeen: paints[0]!.startTime,
    wordsSeen,
    /** How many modules run before either; the same on every machine. */
    modulesToPicture: countUntil(picture),
    modulesToWords: countUntil(words),
  };
}

/**
 * The sizes of the scripts that load at every start, in kB: what the start itself is made of, and
 * what several later screens share, which the bundler puts into a script of its own.
 */
export async function weighScripts(url: string) {
  const html = await (await fetch(url)).text();
  const weight = { start: 0, shared: 0 };
  for (const [, path] of html.matchAll(/<script src="([^"]+)"/g)) {
    const reply = await fetch(new URL(path!, url));
    const size = (await reply.arrayBuffer()).byteLength / 1000;
    weight[path!.includes('__common') ? 'shared' : 'start'] += size;
  }
  return weight;
}
