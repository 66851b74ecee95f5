import { join } from 'node:path';

import { readWebFile, type WebFile } from './webApp';

/** A film of the folder videos, by its name. */
export async function readVideo(name: string): Promise<WebFile | undefined> {
  return /^[a-z]+\.mp4$/.test(name)
    ? readWebFile(join(__dirname, 'videos', name)).catch(() => undefined)
    : undefined;
}
