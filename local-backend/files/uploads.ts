import { randomUUID } from 'node:crypto';
import type { State } from '../state';
import { SentFile } from './SentFile';

/** What a file is, by how it begins: the type that comes with it is only a claim. */
const KINDS: { kind: 'image' | 'video'; type: string; ending: string; begins: RegExp }[] = [
  { kind: 'image', type: 'image/jpeg', ending: 'jpg', begins: /^\xff\xd8\xff/ },
  { kind: 'image', type: 'image/png', ending: 'png', begins: /^\x89PNG/ },
  { kind: 'image', type: 'image/gif', ending: 'gif', begins: /^GIF8/ },
  { kind: 'image', type: 'image/webp', ending: 'webp', begins: /^RIFF[^]{4}WEBP/ },
  { kind: 'image', type: 'image/heic', ending: 'heic', begins: /^[^]{4}ftyp(hei|hev|mif1)/ },
  { kind: 'video', type: 'video/mp4', ending: 'mp4', begins: /^[^]{4}(ftyp|moov|mdat|wide)/ },
  { kind: 'video', type: 'video/webm', ending: 'webm', begins: /^\x1a\x45\xdf\xa3/ },
];

/** Keeps a picture or a film, and gives its address; nothing for any other file. */
export function keepFile(
  state: State,
  file: unknown,
  wanted: 'image' | 'video',
): string | undefined {
  if (!(file instanceof SentFile)) return undefined;
  const beginning = file.content.toString('latin1', 0, 16);
  const found = KINDS.find(({ begins }) => begins.test(beginning));
  if (found?.kind !== wanted) return undefined;
  const name = `${randomUUID()}.${found.ending}`;
  state.uploads.set(name, { type: found.type, content: file.content });
  return UPLOADS + name;
}

const UPLOADS = 'uploads/';

/** Where a picture is served for some use: an uploaded one as it is, any other is drawn for it. */
export const pictureAddress = (use: string, picture: string) =>
  picture.startsWith(UPLOADS) ? picture : `pictures/${use}/${picture}.svg`;
