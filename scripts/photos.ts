/** Takes photos of the sample pictures that stand in lists, for measuring how lists scroll. */
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { chromium, type Page } from '@playwright/test';

import { businesses } from '../local-backend/data/businesses';
import { coverOf } from '../local-backend/data/covers';
import { sampleMenu } from '../local-backend/menus/sampleMenus';
import { listPhotos, PHOTO_FOLDER, photoOf } from '../local-backend/photos';
import { drawPicture } from '../local-backend/pictures';
import { findBrowser } from './browser';

/**
 * Caps how many pictures one call into the page decodes and sends back as text: 100 drawings go in
 * batches of 40, 40 and 20.
 */
const AT_ONCE = 40;

void takePhotos();

async function takePhotos() {
  const taken = new Set(listPhotos());
  // The set drops paths that businesses share. A path without a drawing becomes '' and is filtered
  // out, as is a drawing whose photo is already taken. `photoOf` gets the drawing's text here just
  // as in `photograph`, so both arrive at the same file name.
  const drawings = [...new Set(businesses.flatMap(picturesOf))]
    .map((path) => drawPicture(`${path}.svg`) ?? '')
    .filter((svg) => svg && !taken.has(photoOf(svg)));
  if (drawings.length === 0) return;

  console.log(`Taking photos of ${drawings.length} sample pictures`);
  mkdirSync(PHOTO_FOLDER, { recursive: true });
  const browser = await chromium.launch({
    executablePath: findBrowser(),
    args: ['--no-sandbox'],
  });
  const page = await browser.newPage();
  for (let index = 0; index < drawings.length; index += AT_ONCE) {
    await photograph(page, drawings.slice(index, index + AT_ONCE));
  }
  await browser.close();
}

function picturesOf(business: (typeof businesses)[number]): string[] {
  // For a cover such as `a~b`, the banner uses all of it and the hero just `a`; without a `~`,
  // both use the same name.
  const cover = coverOf(business);
  const items = sampleMenu(business.id)?.items ?? [];
  return [
    `logo/${business.picture}`,
    `banner/${cover}`,
    `hero/${cover.split('~')[0]}`,
    ...items.map(({ picture }) => `item/${picture}`),
  ];
}

async function photograph(page: Page, drawings: string[]) {
  const photos = await page.evaluate(
    (sources) =>
      Promise.all(
        sources.map(async (svg) => {
          const image = new Image();
          // Encoding matters: a bare `#`, as in a colour, would end the data of the URL.
          image.src = `data:image/svg+xml,${encodeURIComponent(svg)}`;
          // Width and height are read below, so the image has to be decoded first.
          await image.decode();
          const canvas = document.createElement('canvas');
          canvas.width = image.width;
          canvas.height = image.height;
          canvas.getContext('2d')?.drawImage(image, 0, 0);
          return canvas.toDataURL('image/webp', 0.8).replace(/^.*,/, '');
        }),
      ),
    drawings,
  );
  // `Promise.all` keeps the order of its input, so a photo and its drawing share an index.
  photos.forEach((photo, index) => {
    writeFileSync(join(PHOTO_FOLDER, photoOf(drawings[index] ?? '')), photo, 'base64');
  });
}
