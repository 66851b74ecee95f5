/** As sharp as any screen shows it, and far below what servers take. */
const LONGEST_SIDE = 1920;

/** How much of a photo its copy keeps, from 0 to 1. */
export const QUALITY = 0.8;

/** The size of a copy; nothing when the photo needs none. */
export function sizeWithin(width: number, height: number) {
  const share = LONGEST_SIDE / Math.max(width, height);
  if (!(share < 1)) return undefined;
  return { width: Math.round(width * share), height: Math.round(height * share) };
}

/**
 * A copy is a JPEG unless the photo is a PNG, also where the device goes on naming it after the
 * original. A server would take it for a HEIC or a WebP, and can't show it.
 */
export function describeCopy(isPng: boolean, fileName?: string) {
  const [type, extension] = isPng ? ['image/png', 'png'] : ['image/jpeg', 'jpg'];
  const isRight = isPng ? /\.png$/i : /\.jpe?g$/i;
  if (!fileName || isRight.test(fileName)) return { type, fileName };
  return { type, fileName: `${fileName.replace(/\.\w+$/, '')}.${extension}` };
}
