/*
 * Holds the pictures of an item's form and the steps that change them. picturesOf reads them from
 * a server record, whose shapes differ, into one sorted list without duplicates. The other
 * functions each take a draft and return a new one, so they can be passed as state updates. A
 * stored picture is known by its id and a new one by its address on the phone, and `main` and the
 * keys of the list share that form.
 */
import { getBestImageUrl, getMenuImageUri } from '@/catalogue/pictures/imageAddresses';
import { isRecord, readId } from '@/core/api/values';
import { isExplicitTrue } from '@/core/records/explicitFlags';
import type { Id, ServerRecord } from '@/core/records/serverRecord';
import type { PickedMedia } from '@/platform/pickedMedia';

/** One of an item's further pictures. */
export interface MenuItemImage {
  id: Id | null;
  image: string;
  /** The whole address. */
  image_url: string;
  /**
   * Its own one, or else its place in the list that the server sent.
   */
  sort_order: number;
  is_primary: boolean;
}

/** An item's pictures in its form: those that the server has, and what shall become of them. */
export interface PicturesDraft {
  /** The address of the main picture. */
  preview: string | null;
  /** Takes its place. */
  file: PickedMedia | null;
  /** The main picture shall go. */
  removed: boolean;
  existing: MenuItemImage[];
  added: PickedMedia[];
  /**
   * Stored pictures to delete. New ones that were taken away again don't appear, as the server has
   * not had them.
   */
  removedIds: Id[];
  /** Which of the further ones is the main picture: its id, or the address of a new one. */
  main: string | null;
  /**
   * Also true when the main picture was taken away and none was chosen, with `main` null.
   */
  mainChanged: boolean;
}

/**
 * Its lists are shared by all drafts made from it, so they must be copied and not pushed to.
 */
export const NO_PICTURES: PicturesDraft = {
  preview: null,
  file: null,
  removed: false,
  existing: [],
  added: [],
  removedIds: [],
  main: null,
  mainChanged: false,
};

export function picturesOf(item: ServerRecord): PicturesDraft {
  const existing = normalizeItemGalleryImages(item);
  // An item without a marked picture, or whose marked one has no id, starts with no main one among
  // the further pictures.
  const main = existing.find(({ is_primary }) => is_primary);
  return {
    ...NO_PICTURES,
    preview: getMenuImageUri(item.image_url || item.resolved_image || item.image),
    existing,
    main: main?.id ? String(main.id) : null,
  };
}

export function normalizeItemGalleryImages(item: ServerRecord): MenuItemImage[] {
  // The first that is a list is taken, even an empty one; the two are not merged.
  const entries = [item.images, item.gallery].find(Array.isArray) ?? [];
  const images = new Map<string, MenuItemImage>();
  entries.forEach((entry: unknown, place: number) => {
    // An entry can be a bare address in place of a record.
    const record = isRecord(entry) ? entry : { image: entry };
    const image_url = addressOf(record);
    const id = readId(record.id) ?? null;
    const identity = String(id ?? image_url);
    // An entry without an address can't be shown. Of two with the same id, the first stays.
    if (!image_url || images.has(identity)) return;
    const path = [record.image, record.path, record.url].find((one) => one);
    images.set(identity, {
      id,
      image: String(path ?? image_url),
      image_url,
      sort_order: Number(record.sort_order ?? place) || 0,
      is_primary: isExplicitTrue(record.is_primary),
    });
  });
  // Equal orders fall back to the ids, and a picture without one counts as 0: with orders 1, 0, 0
  // and ids 7, 9, 8 the result is 8, 9, 7.
  return [...images.values()].sort(
    (one, other) =>
      one.sort_order - other.sort_order || Number(one.id ?? 0) - Number(other.id ?? 0),
  );
}

const addressOf = (record: ServerRecord) =>
  getMenuImageUri(
    record.image_url || record.resolved_image || record.image || record.url || record.path,
  ) ?? getBestImageUrl(record);

export const hasPictureChanges = (pictures: PicturesDraft) =>
  !!pictures.file ||
  pictures.removed ||
  pictures.added.length > 0 ||
  pictures.removedIds.length > 0 ||
  pictures.mainChanged;

/**
 * Clears `removed`, so removing a picture and then picking another counts as a replacement.
 */
export const pickMain = (pictures: PicturesDraft, file: PickedMedia): PicturesDraft => ({
  ...pictures,
  file,
  preview: file.uri,
  removed: false,
});

/**
 * Drops a file that was picked but not saved too. The further pictures stay.
 */
export const removeMain = (pictures: PicturesDraft): PicturesDraft => ({
  ...pictures,
  file: null,
  preview: null,
  removed: true,
});

export const addPictures = (pictures: PicturesDraft, files: PickedMedia[]): PicturesDraft => ({
  ...pictures,
  added: [...pictures.added, ...files],
});

/** Makes one of the further pictures the main one. */
export const setMain = (pictures: PicturesDraft, key: string, preview: string): PicturesDraft => ({
  ...pictures,
  main: key,
  mainChanged: true,
  preview,
  file: null,
  removed: false,
});

/** Takes away one of the further pictures, old or new. */
export function removePicture(pictures: PicturesDraft, key: string): PicturesDraft {
  // Compared before the lists change, since the key is gone from them afterwards.
  const isMain = pictures.main === key;
  const gone = pictures.existing.find((image) => keyOfImage(image) === key);
  return {
    ...pictures,
    existing: pictures.existing.filter((image) => image !== gone),
    added: pictures.added.filter(({ uri }) => uri !== key),
    removedIds: gone?.id ? [...pictures.removedIds, gone.id] : pictures.removedIds,
    ...(isMain && { main: null, mainChanged: true }),
  };
}

/**
 * Has to match what picturesOf writes into `main`, which is the id as a string.
 */
export const keyOfImage = ({ id, image_url }: MenuItemImage) => String(id ?? image_url);
