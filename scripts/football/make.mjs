// Draws the football challenge's pictures from the drawings beside this file:
//   node scripts/football/make.mjs
// Needs chromium and pngquant on the PATH.
import { execFileSync } from 'node:child_process';
import { readFile } from 'node:fs/promises';
import { fileURLToPath } from 'node:url';

import { chromium } from '@playwright/test';

const target = (name) =>
  fileURLToPath(new URL(`../../src/assets/footballChallenge/${name}`, import.meta.url));

const executablePath = execFileSync('which', ['chromium'], { encoding: 'utf8' }).trim();
const browser = await chromium.launch({ executablePath, args: ['--no-sandbox'] });
const page = await browser.newPage();

/** Chance that falls the same way each time, so that the pictures stay themselves. */
let seed = 7;
/**
 * Each call moves the one shared seed on, so another call, or another order of calls, changes
 * everything drawn after it. The first call turns 7 into 337897, which is 0.00016 of the range:
 * between 0 and 840 that gives 0.1, rounded to one decimal.
 */
const chance = (from, to) => {
  seed = (seed * 48271) % 2147483647;
  return Math.round((from + (seed / 2147483647) * (to - from)) * 10) / 10;
};
const many = (count, draw) => Array.from({ length: count }, (_, i) => draw(i)).join('');
/**
 * The 0.1 keeps the index in range after rounding: with seven choices chance gives at most 6.9,
 * which is cut to 6, the last one.
 */
const pick = (choices) => choices[Math.floor(chance(0, choices.length - 0.1))];

/**
 * Four points joined by curves that all bend towards the centre, which makes the sides hollow.
 */
const star = (x, y, size) =>
  `<path d="M${x} ${y - size}Q${x} ${y} ${x + size} ${y}Q${x} ${y} ${x} ${y + size}Q${x} ${y} ${x - size} ${y}Q${x} ${y} ${x} ${y - size}Z"/>`;

await picture('world-football-landing-hero.png', 'stadium.svg', [840, 720], {
  stars: many(
    40,
    () =>
      `<circle cx="${chance(0, 840)}" cy="${chance(0, 230)}" r="${chance(0.6, 1.8)}" opacity="${chance(0.3, 0.8)}"/>`,
  ),
  // Rows of people that follow the curve of the stands.
  crowd: many(13, (row) =>
    many(56, (seat) => {
      // Odd rows shift by 7, nearly half a seat, so that heads fall between those of the row
      // before.
      const x = seat * 15.5 + (row % 2) * 7;
      const bend = ((x - 420) / 420) ** 2;
      // The bend is 0 in the middle and 1 at the edges. The first row lies at 306 in the middle
      // and rises to 262 at the edges; from the tenth row on the factor is negative and the edges
      // hang lower instead.
      const y = 306 + row * 14 - bend * (44 - row * 5.4);
      // A colour listed twice is picked about twice as often.
      const color = pick([
        '#8E78CF',
        '#8E78CF',
        '#6C58B4',
        '#6C58B4',
        '#B9A9EC',
        '#FED304',
        '#F3F0FB',
      ]);
      return `<circle cx="${x}" cy="${y.toFixed(1)}" r="4.6" fill="${color}" opacity=".8"/>`;
    }),
  ),
  stripes: many(
    7,
    (i) =>
      `<path d="M${420 + (i - 3.5) * 130} 430L${420 + (i - 3.5) * 420} 740H${420 + (i - 3) * 420}L${420 + (i - 3) * 130} 430Z"/>`,
  ),
});

await picture('final-draw-banner.png', 'banner.svg', [840, 560], {
  rays: many(12, (i) => `<path d="M420 280L${ray(i * 30)}L${ray(i * 30 + 14)}Z"/>`),
  confetti: many(46, () => {
    const [x, y] = [chance(20, 820), chance(10, 470)];
    const color = pick(['#FED304', '#F3F0FB', '#FF9D4D', '#B9A9EC']);
    // Turned about its own corner; without x and y it would swing around the picture's origin.
    return `<rect x="${x}" y="${y}" width="${chance(6, 14)}" height="${chance(5, 9)}" rx="2" fill="${color}" opacity="${chance(0.5, 0.95)}" transform="rotate(${chance(0, 180)} ${x} ${y})"/>`;
  }),
});

await picture('final-draw-prize-phone.jpg', 'phone.svg', [640, 640], {
  sparks: [
    [96, 118, 22],
    [560, 96, 16],
    [584, 470, 20],
    [70, 440, 14],
    [318, 52, 12],
  ]
    .map((spot) => star(...spot))
    .join(''),
});

await browser.close();

/**
 * A point 700 from the middle of the banner. The corners are about 505 away, so the rays' outer
 * ends stay out of sight. At 0 degrees it gives "1120 280".
 */
function ray(degrees) {
  const angle = (degrees * Math.PI) / 180;
  return `${(420 + Math.cos(angle) * 700).toFixed(0)} ${(280 + Math.sin(angle) * 700).toFixed(0)}`;
}

async function picture(name, drawing, [width, height], parts) {
  let svg = await readFile(new URL(drawing, import.meta.url), 'utf8');
  for (const [part, content] of Object.entries(parts)) svg = svg.replace(`{{${part}}}`, content);
  await page.setViewportSize({ width, height });
  await page.setContent(`<style>body { margin: 0 } svg { display: block }</style>${svg}`);
  const path = target(name);
  // A JPEG is done here: quality applies only to that format, and pngquant takes only PNG.
  if (name.endsWith('.jpg')) return page.screenshot({ path, quality: 78 });
  await page.screenshot({ path });
  // A quarter of the size, and nobody sees the difference.
  execFileSync('pngquant', ['--force', '--ext', '.png', '--speed', '1', '--strip', '96', path]);
}
