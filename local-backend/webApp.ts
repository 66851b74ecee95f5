import { readdir, readFile } from 'node:fs/promises';
import { extname, join, relative, sep } from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';

export interface WebFile {
  type: string;
  caching: string;
  content: Buffer;
  /** Only for texts; pictures, fonts and films hardly shrink. */
  gzipped?: Buffer;
}

const TEXT_TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.map': 'application/json',
  '.svg': 'image/svg+xml',
  '.txt': 'text/plain; charset=utf-8',
};
const OTHER_TYPES: Record<string, string> = {
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webp': 'image/webp',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.otf': 'font/otf',
  '.woff2': 'font/woff2',
  '.mp4': 'video/mp4',
  '.mp3': 'audio/mpeg',
};

/** The name of a file with a hash in it changes with the content. */
const HASHED_NAME = /[.-][0-9a-f]{20,}\./;

/**
 * Reads the exported web app into memory, so that a measurement of the app measures no disk and no
 * compression. The result finds the file for a path; a path without a file ending belongs to a
 * screen of the app.
 */
export async function loadWebApp(folder: string): Promise<(path: string) => WebFile | undefined> {
  const entries = await readdir(folder, { recursive: true, withFileTypes: true });
  const files = entries.filter((entry) => entry.isFile());
  const loaded = await Promise.all(
    files.map(async (entry): Promise<[string, WebFile]> => {
      const file = join(entry.parentPath, entry.name);
      return [`/${relative(folder, file).split(sep).join('/')}`, await prepare(file)];
    }),
  );
  const byPath = new Map(loaded);
  return (path) => byPath.get(path) ?? (extname(path) ? undefined : byPath.get('/index.html'));
}

async function prepare(file: string): Promise<WebFile> {
  const ending = extname(file);
  const content = await readFile(file);
  const textType = TEXT_TYPES[ending];
  return {
    type: textType ?? OTHER_TYPES[ending] ?? 'application/octet-stream',
    caching: HASHED_NAME.test(file) ? 'public, max-age=31536000, immutable' : 'no-cache',
    content,
    gzipped: textType ? await promisify(gzip)(content) : undefined,
  };
}
