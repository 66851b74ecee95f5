import { readFile } from 'node:fs/promises';
import { join } from 'node:path';

/** A film of the folder videos, by its file's name. */
export async function readVideo(name: string): Promise<Buffer | undefined> {
  return /^[a-z]+\.mp4$/.test(name)
    ? readFile(join(__dirname, 'videos', name)).catch(() => undefined)
    : undefined;
}
