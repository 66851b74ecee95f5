import { mediaAddress } from '@/core/api/backendAddresses';
import { idGenerator } from '@/i18n/utilities';
import type { PickedMedia } from '@/platform/pickedMedia';

import type { FormPart } from '../buildForm';
import type { StoredPhoto } from '../registration';
import { PHOTO_LISTS, type PhotoListName } from './photoLists';

interface PhotoTexts {
  title: string;
  des: string;
}

/** A photo of a list: one that the server has, or one that was picked, or the first with a new picture. */
export interface PhotoEntry extends PhotoTexts {
  key: string;
  stored?: StoredPhoto;
  picked?: PickedMedia;
}

/** What stands in the form for another photo. */
export interface NewPhoto extends PhotoTexts {
  photo: PickedMedia | null;
}

/** Changes the photo that a form was opened with, and calls the function once it is done. */
export type OnEdit = (opened: PhotoEntry, typed: NewPhoto, close: () => void) => void;

/** What of a list is on its way to the server: the keys of its photos, and how far it is. */
export interface Sending {
  keys: string[];
  progress?: string;
}

/** A photo in its form, without a new picture. */
export const wordsOf = ({ title, des }: PhotoTexts): NewPhoto => ({ title, des, photo: null });

export const NO_PHOTO: NewPhoto = { title: '', des: '', photo: null };

export const readEntries = (stored: StoredPhoto[]): PhotoEntry[] =>
  stored.map((photo, i) => ({
    key: String(photo.id ?? `${i} ${photo.path}`),
    title: photo.title,
    des: photo.des,
    stored: photo,
  }));

/** The entries with the one of the form behind them, if a photo was picked for it. */
export const withNewPhoto = (entries: PhotoEntry[], { title, des, photo }: NewPhoto) =>
  photo
    ? [
        ...entries,
        { key: `temp_${idGenerator()}`, title: title.trim(), des: des.trim(), picked: photo },
      ]
    : entries;

export const addressOf = ({ picked, stored }: PhotoEntry) =>
  picked?.uri ?? (stored?.path ? mediaAddress(stored.path) : undefined);

/**
 * A whole list, as the server takes it: each picture as a file, or by the path that the server gave.
 * A path that it doesn't name any more isn't sent back, for it would refuse the list.
 */
export function listParts(
  name: PhotoListName,
  entries: PhotoEntry[],
  known: StoredPhoto[],
): FormPart[] {
  const { list, title, file, described, fileName } = PHOTO_LISTS[name];
  const paths = new Set(known.map(({ path }) => path));
  const sent = entries.filter(({ picked, stored }) => picked || !stored || paths.has(stored.path));
  return sent.flatMap((entry, i): FormPart[] => {
    const row = `${list}[${i}]`;
    const parts: FormPart[] = [[`${row}[${title}]`, entry.title]];
    if (described) parts.push([`${row}[des]`, entry.des]);
    if (entry.picked) parts.push([`${row}[${file}]`, entry.picked, `${fileName}_${i}.jpg`]);
    else if (entry.stored?.path) parts.push([`${row}[${file}]`, entry.stored.path]);
    return parts;
  });
}
