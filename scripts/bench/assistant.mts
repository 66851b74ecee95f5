/**
 * The assistant's chat with 200 messages and their cards, on a processor slowed four times: how long
 * it takes until a typed letter is seen, and how many frames come in time while the chat is scrolled
 * towards its beginning, beside a page of plain text on the same machine.
 */
import { chromium } from '@playwright/test';

import { openApp } from '../../e2e/app';
import { startBackend } from '../../local-backend/server';
import { findBrowser } from '../browser';
import { printTable } from '../figures';
import {
  describePresses,
  NAMES_HELPER,
  PHONE,
  scrollThrough,
  slowDown,
  typeWords,
} from '../measurements';

const TYPING_PAUSE_MS = 150;
const WORDS = 'something spicy for four people'.split(' ');
const QUESTIONS = ['pizza', 'ice cream', 'restaurants in Baghdad', 'Where is my order?', 'kebab'];
/** Most of the chat. */
const DISTANCE = 45_000;

const backend = await startBackend({ port: 0, webRoot: 'dist/web' });
const browser = await chromium.launch({ executablePath: findBrowser() });
const page = await browser.newPage(PHONE);
await page.addInitScript(NAMES_HELPER);
await openApp(page, backend, { phone: '+9647500000001' });
await fillChat();
// Not with a mouse: below one that rests on a list, the browser looks what is there at each frame.
await page.getByRole('tab', { name: 'Dudu AI' }).last().tap();
await page.getByRole('button', { name: 'History' }).tap();
await page.getByRole('button', { name: /200 messages/ }).tap();
// It gives the focus back once it has gone.
await page.getByRole('dialog').waitFor({ state: 'detached' });
await page.waitForLoadState('networkidle');
await slowDown(page);

const presses = await typeWords(page.getByRole('textbox').last(), WORDS, TYPING_PAUSE_MS);
printTable([
  describePresses(
    'until the letter is seen',
    presses.map(({ letter }) => letter),
  ),
]);
const chat = await scrollThrough(page, DISTANCE, ['up']);
await page.setContent(
  `<div style="height: 100vh; overflow: auto">${'<p>Ziruzi</p>'.repeat(2000)}</div>`,
);
const text = await scrollThrough(page, DISTANCE / 3, ['down']);
console.log();
printTable([
  { scrolled: 'Chat', 'frames in time': percent(chat) },
  { scrolled: 'Plain text', 'frames in time': percent(text) },
]);
await browser.close();
await backend.close();

function percent(share: number) {
  return `${(share * 100).toFixed(0)} %`;
}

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
