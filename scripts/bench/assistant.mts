/**
 * The assistant's chat with 200 messages and their cards, on a processor slowed four times: how long
 * it takes until a typed letter is seen, and how many frames come in time while a finger scrolls
 * through all of it.
 */
import { chromium, type Page } from '@playwright/test';

import { openApp } from '../../e2e/app';
import { startBackend } from '../../local-backend/server';
import { findBrowser } from '../browser';
import { median, printTable } from '../figures';
import { run } from '../run';

const SLOWED = 4;
const PHONE = '+9647500000001';
const FRAME_MS = 1000 / 60;
/** In points for each second. */
const SPEED = 1500;
const TYPED = 'something spicy for four people';
const QUESTIONS = ['pizza', 'ice cream', 'restaurants in Baghdad', 'Where is my order?', 'kebab'];

// These run in the page. They are texts, since the compiler adds to functions what isn't there.

/** Notes how long each key press took to be seen. What takes less than a frame is left out. */
const NOTE_PRESSES = `
  window.presses = [];
  new PerformanceObserver((list) => {
    for (const { name, duration } of list.getEntries()) if (name === 'keydown') presses.push(duration);
  }).observe({ type: 'event', durationThreshold: 16 });
`;

const NOTE_FRAMES = `
  window.times = [];
  requestAnimationFrame(function note(time) {
    times.push(time);
    requestAnimationFrame(note);
  });
`;

/** How far the chat can still be scrolled towards its beginning. */
const REST = `
  (() => {
    const all = [...document.querySelectorAll('div')];
    const chat = all.find((one) => getComputedStyle(one).flexDirection === 'column-reverse');
    return chat.scrollHeight - chat.clientHeight + chat.scrollTop;
  })()
`;

run('npx tsx scripts/build.ts web');
const backend = await startBackend({ port: 0, webRoot: 'dist/web' });
const browser = await chromium.launch({ executablePath: findBrowser() });
const page = await browser.newPage({ viewport: { width: 412, height: 892 }, hasTouch: true });
await openApp(page, backend, { phone: PHONE });
await fillChat();
await page.getByRole('tab', { name: 'Dudu AI' }).last().click();
await page.getByRole('button', { name: 'History' }).click();
await page.getByRole('button', { name: /200 messages/ }).click();
// It gives the focus back once it has gone.
await page.getByRole('dialog').waitFor({ state: 'detached' });
await page.getByRole('textbox').last().click();
await page.waitForLoadState('networkidle');
const session = await page.context().newCDPSession(page);
await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });

const presses = await type(page);
printTable([
  {
    'until a letter is seen': `${TYPED.length} letters`,
    median: `${median(presses)} ms`,
    worst: `${Math.max(...presses)} ms`,
  },
]);
console.log(`Frames in time while scrolling: ${((await scrollThrough(page)) * 100).toFixed(1)} %`);
await browser.close();
await backend.close();

/** A hundred questions with their answers. */
async function fillChat() {
  const token = await page.evaluate<string>('sessionStorage.getItem("token")');
  let session_uuid: string | undefined;
  for (let i = 0; i < 100; i++) {
    const reply = await fetch(`${backend.url}/api/assistant/message`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', Authorization: `Bearer ${token}` },
      body: JSON.stringify({ message: QUESTIONS[i % QUESTIONS.length], session_uuid }),
    });
    ({ session_uuid } = ((await reply.json()) as { session: { session_uuid: string } }).session);
  }
}

async function type(page: Page) {
  await page.evaluate(NOTE_PRESSES);
  for (const letter of TYPED) {
    await page.keyboard.type(letter);
    await page.waitForTimeout(150);
  }
  const noted = await page.evaluate<number[]>('presses');
  return [...noted, ...Array<number>(Math.max(0, TYPED.length - noted.length)).fill(16)];
}

/** From the newest message to the first; gives the share of frames that were drawn. */
async function scrollThrough(page: Page) {
  await page.evaluate(NOTE_FRAMES);
  while ((await page.evaluate<number>(REST)) > 1) {
    await session.send('Input.synthesizeScrollGesture', {
      x: 206,
      y: 300,
      yDistance: 3000,
      speed: SPEED,
      preventFling: false,
    });
  }
  const times = await page.evaluate<number[]>('times');
  const onTime = times.filter((time, i) => i > 0 && time - times[i - 1]! < 1.5 * FRAME_MS);
  return onTime.length / ((times.at(-1)! - times[0]!) / FRAME_MS);
}
