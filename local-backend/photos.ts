import { createHash } from 'node:crypto';
import { readdirSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';

/** Where `scripts/photos.ts` puts them; a clean checkout has none. */
export const PHOTO_FOLDER = join(__dirname, '../node_modules/.cache/photos');

/** A photo belongs to a drawing as it is now, so a changed drawing is never shown as it was. */
export const photoOf = (svg: string) => `${createHash('sha1').update(svg).digest('hex')}.webp`;

/**
 * Drawings as photos. A browser takes several times longer to show a drawing for the first time,
 * and the real backend sends photos, so measurements of scrolling need them.
 */
export function openPhotos() {
  const names = new Set(listPhotos());
  return async (svg: string): Promise<Buffer | undefined> => {
    if (names.size === 0) return undefined;
    const name = photoOf(svg);
    return names.has(name) ? readFile(join(PHOTO_FOLDER, name)) : undefined;
  };
}

export function listPhotos(): string[] {
  try {
    return readdirSync(PHOTO_FOLDER);
  } catch {
    return [];
  }
}
