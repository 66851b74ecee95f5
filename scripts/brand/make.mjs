// Renders the brand's pictures and the intro video from the drawings beside this file:
//   node scripts/brand/make.mjs
// Needs chromium and ffmpeg on the PATH.
import { execFileSync, spawn } from 'node:child_process';
import { once } from 'node:events';
import { readFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';

import { chromium } from '@playwright/test';

const PURPLE = '#6252A3';
const YELLOW = '#FED304';
const FRAMES_PER_SECOND = 30;
const INTRO_SECONDS = 1.6;

// Without the colour settings the brand purple is converted by one matrix and shown by another.
const ENCODING = `-y -loglevel error -f image2pipe -framerate ${FRAMES_PER_SECOND} -c:v png -i -
  -vf scale=out_color_matrix=bt709:out_range=tv,format=yuv420p
  -colorspace bt709 -color_primaries bt709 -color_trc bt709 -color_range tv
  -c:v libx264 -profile:v main -preset veryslow -crf 18 -movflags +faststart`;

const source = (name) => readFile(new URL(name, import.meta.url), 'utf8');
const target = (name) => fileURLToPath(new URL(`../../src/assets/brand/${name}`, import.meta.url));

const [mark, wordmark, character, intro] = await Promise.all(
  ['mark.svg', 'wordmark.svg', 'dudu.svg', 'intro.html'].map(source),
);
const dudu = character.replace('{{mark}}', mark);

const executablePath = execFileSync('which', ['chromium'], { encoding: 'utf8' }).trim();
const browser = await chromium.launch({ executablePath, args: ['--no-sandbox'] });
const page = await browser.newPage();

// `share` is the part of the picture's width that the drawing takes. The mark keeps 6 % of air in its own frame.
await picture('zez-logotype-yellow-transparent.png', mark, { size: 384, share: 1.08 });
await picture('splash.png', mark, { size: 512, share: 0.78 });
await picture('icon.png', mark, { size: 1024, share: 0.64, background: PURPLE });
// Android shows a circle of 61 % of the width at the least; the mark's corners stay inside it.
await picture('adaptive-icon.png', mark, { size: 1024, share: 0.51 });
await picture('notification-icon.png', mark, { size: 96, share: 0.98, color: '#FFF' });
await picture('favicon.png', mark, { size: 64, share: 0.84, background: PURPLE, radius: 16 });
await picture('dudu-character.png', dudu, { size: 600 });
const face = dudu.replace('viewBox="0 0 600 600"', 'viewBox="86 10 428 428"');
await picture('dudu-avatar.png', face, { size: 256, background: PURPLE, hidden: '#apron, #wings' });
await introVideo();
await browser.close();

async function picture(
  name,
  drawing,
  { size, share = 1, color = YELLOW, background = 'transparent', radius = 0, hidden },
) {
  await page.setViewportSize({ width: size, height: size });
  await page.setContent(`<style>
    body { margin: 0; height: 100vh; display: grid; place-content: center; overflow: hidden;
      background: ${radius ? 'transparent' : background}; }
    body::before { content: ''; position: fixed; inset: 0; z-index: -1; background: ${background}; border-radius: ${radius}px; }
    body > svg { width: ${size * share}px; height: ${size * share}px; color: ${color}; }
    ${hidden ? `${hidden} { display: none; }` : ''}
  </style>${drawing}`);
  await page.screenshot({
    path: target(name),
    omitBackground: background === 'transparent' || radius > 0,
  });
}

async function introVideo() {
  const file = target('new-intro-app.mp4');
  const encoder = spawn('ffmpeg', [...ENCODING.split(/\s+/), file], {
    stdio: ['pipe', 'inherit', 'inherit'],
  });

  await page.setViewportSize({ width: 720, height: 1560 });
  await page.setContent(intro.replace('{{mark}}', mark).replace('{{wordmark}}', wordmark));
  for (let frame = 0; frame < INTRO_SECONDS * FRAMES_PER_SECOND; frame++) {
    await page.evaluate((time) => window.draw(time), frame / FRAMES_PER_SECOND);
    encoder.stdin.write(await page.screenshot());
  }
  encoder.stdin.end();
  const [exitCode] = await once(encoder, 'close');
  if (exitCode !== 0) throw new Error(`ffmpeg ended with ${exitCode}`);
}
