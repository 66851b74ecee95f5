/**
 * Films the stories that move, from their pictures with steam rising over them:
 *   npx tsx local-backend/videos/make.ts
 * Needs chromium and ffmpeg on the PATH.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { join } from 'node:path';

import { chromium, type Page } from '@playwright/test';

import { findBrowser } from '../../scripts/browser';
import { stories } from '../data/stories';
import { drawPicture } from '../pictures';

const SECONDS = 5;
const FRAMES_PER_SECOND = 24;
/**
 * `film` splits this at whitespace, line break included, so no single argument here may contain a
 * space.
 */
const ENCODING = `-y -loglevel error -f image2pipe -framerate ${FRAMES_PER_SECOND} -c:v mjpeg -i -
  -vf format=yuv420p -c:v libx264 -profile:v main -preset veryslow -crf 30 -movflags +faststart`;

void filmAll();

async function filmAll() {
  const browser = await chromium.launch({
    executablePath: findBrowser(),
    args: ['--no-sandbox'],
  });
  // A screenshot covers the viewport, so this is also the film's size; yuv420p with libx264 needs
  // both sides even.
  const page = await browser.newPage({ viewport: { width: 540, height: 960 } });
  for (const { video, picture } of stories) {
    if (video) await film(page, picture, join(__dirname, `${video}.mp4`));
  }
  await browser.close();
}

async function film(page: Page, picture: string, file: string) {
  // `drawFrame` divides by the same 7 to space the wisps evenly in time.
  const wisps = Array.from({ length: 7 }, () => '<i></i>').join('');
  await page.setContent(`<style>
    body { margin: 0; overflow: hidden; }
    svg { width: 540px; height: 960px; transform-origin: 50% 55%; }
    i { position: fixed; left: 0; top: 0; width: 90px; height: 170px; border-radius: 50%; background: #fff; filter: blur(26px); }
  </style>${drawPicture(`story/${picture}.svg`)}${wisps}`);

  const encoder = spawn('ffmpeg', [...ENCODING.split(/\s+/), file], {
    stdio: ['pipe', 'inherit', 'inherit'],
  });
  // 120 frames, with shares from 0 to 119/120, so 1 is never reached.
  for (let frame = 0; frame < SECONDS * FRAMES_PER_SECOND; frame += 1) {
    // Playwright sends the function as source text, so `drawFrame` can't use this module's
    // constants or imports.
    await page.evaluate(drawFrame, frame / (SECONDS * FRAMES_PER_SECOND));
    encoder.stdin.write(await page.screenshot({ type: 'jpeg', quality: 92 }));
  }
  // The end of the input tells ffmpeg to finish the file.
  encoder.stdin.end();
  const [exitCode] = await once(encoder, 'close');
  if (exitCode !== 0) throw new Error(`ffmpeg ended with ${exitCode}`);
}

/** Runs in the page: comes slowly nearer, while each wisp rises and fades in its turn. */
function drawFrame(share: number) {
  const picture = document.querySelector('svg');
  if (picture) picture.style.transform = `scale(${1 + share * 0.12}) rotate(${share * 3}deg)`;
  document.querySelectorAll('i').forEach((wisp, index) => {
    // Two rises per film, each wisp a seventh after the one before: at share 0.3, wisp 3 has 0.6 +
    // 0.43 = 1.03, so it has begun again at 0.03.
    const risen = (share * 2 + index / 7) % 1;
    const x = 130 + ((index * 97) % 230) + Math.sin(risen * 6 + index) * 26;
    wisp.style.transform = `translate(${x}px, ${560 - risen * 420}px) scale(${0.7 + risen})`;
    // Zero at both ends of a rise, so the jump back down isn't seen; strongest halfway, at 0.4.
    wisp.style.opacity = String(Math.sin(risen * Math.PI) * 0.4);
  });
}
