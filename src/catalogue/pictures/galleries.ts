import { isRecord, readEach, readId, sourceOf, toList } from '@/core/api/values';
import type { MenuItem } from '@/core/records/menuItem';
import { perRecord } from '@/core/records/perRecord';
import type { Id, ServerRecord } from '@/core/records/serverRecord';

import {
  getBestImageUrl,
  getDetailHeroImageUri,
  getMenuItemCardImageUri,
  getMenuItemThumbImageUri,
} from './imageAddresses';
import { getImageAspectFromSource } from './imageRatios';

/** One picture of an item, in the sizes in which it is drawn. */
export interface MenuGalleryImage {
  id: Id;
  /** Tells it from the others. */
  uri: string;
  thumbnailUri: string;
  cardUri: string;
  detailUri: string;
  aspectRatio: number | null;
  is_primary: boolean;
  sort_order: number;
}

/**
 * An item whose pictures have been found, so that no row of a list looks for them. One item gives
 * one and the same copy each time, so that rows can tell that nothing changed.
 */
export function prepareMenuItemForList<T>(item: T): T {
  if (!isRecord(item) || isPrepared(item)) return item;
  return once(item, () => {
    const images = buildItemGalleryImages(item);
    const thumbnail = images[0]?.thumbnailUri ?? getBestImageUrl(item, 'thumbnail');
    const card = images[0]?.cardUri ?? getBestImageUrl(item, 'card');
    return {
      ...item,
      _itemListGalleryImages: images,
      _itemThumbImageUrl: thumbnail,
      _itemCardImageUrl: card,
      _itemDetailImageUrl: images[0]?.detailUri ?? getDetailHeroImageUri(item),
      _itemListImageUrl: card ?? thumbnail,
    };
  });
}

/** The pictures that a list turns over, the item's own among them. They are drawn small. */
export const buildItemGalleryImages = (item: ServerRecord | null | undefined) =>
  buildGallery(item, (record) => {
    const uri = getMenuItemThumbImageUri(record);
    return (
      uri && {
        uri,
        thumbnailUri: uri,
        cardUri: uri,
        detailUri: getDetailHeroImageUri(record) ?? uri,
      }
    );
  });

/** How an item is drawn in lists: found when it is first drawn. */
export const getItemPictures = (item: MenuItem) => readPictures(sourceOf(item));

const readPictures = perRecord((item: ServerRecord) => {
  const gallery = getItemGalleryImages(item);
  return {
    card: gallery[0]?.cardUri ?? getMenuItemCardImageUri(item),
    thumbnail: gallery[0]?.thumbnailUri ?? getMenuItemThumbImageUri(item),
    count: gallery.length,
  };
});

export const getItemGalleryImages = (item: ServerRecord) =>
  (item._itemListGalleryImages as MenuGalleryImage[] | undefined) ?? buildItemGalleryImages(item);

/** The pictures that an item's own sheet turns over, as large as there are. */
export const getDetailPictures = (item: MenuItem) => readDetailPictures(sourceOf(item));

const readDetailPictures = perRecord((item: ServerRecord) => getDetailHeroGalleryImages(item));

/** The pictures that an item's own sheet turns over. */
export const getDetailHeroGalleryImages = (item: ServerRecord | null | undefined) =>
  buildGallery(item, (record) => {
    const uri = getDetailHeroImageUri(record);
    return (
      uri && {
        uri,
        thumbnailUri: getBestImageUrl(record, 'thumbnail') ?? uri,
        cardUri: getBestImageUrl(record, 'heroInitial') ?? uri,
        detailUri: uri,
      }
    );
  });

type Addresses = Pick<MenuGalleryImage, 'uri' | 'thumbnailUri' | 'cardUri' | 'detailUri'>;

function buildGallery(
  item: ServerRecord | null | undefined,
  findAddresses: (record: ServerRecord) => Addresses | null | '',
) {
  const images: MenuGalleryImage[] = [];
  const add = (record: ServerRecord, isItem = false) => {
    const addresses = findAddresses(record);
    if (!addresses || images.some((image) => image.uri === addresses.uri)) return;
    images.push({
      id: readId(record.id) ?? addresses.uri,
      ...addresses,
      aspectRatio: getImageAspectFromSource(record),
      is_primary: (isItem || !!record.is_primary) && !images.some((image) => image.is_primary),
      sort_order: Number(record.sort_order ?? (isItem ? -1 : images.length)),
    });
  };
  if (!item) return images;
  add(item, true);
  for (const list of [item.images, item.additional_images, item.gallery]) {
    readEach(list, (record) => add(record));
  }
  return images.sort((a, b) => a.sort_order - b.sort_order);
}

const isPrepared = (item: ServerRecord) =>
  !!item._itemThumbImageUrl &&
  !!item._itemCardImageUrl &&
  Array.isArray(item._itemListGalleryImages);

const prepared = new WeakMap<object, object>();

/** Records from the server never change, so what was made of one holds for as long as it lives. */
function once<T extends object>(record: T, prepare: () => object): T {
  let copy = prepared.get(record);
  if (!copy) {
    copy = prepare();
    prepared.set(record, copy);
    prepared.set(copy, copy);
  }
  return copy as T;
}

// No screen calls what follows yet.

export function prepareMenuCategoryForList<T>(category: T): T {
  if (!isRecord(category) || !Array.isArray(category.items)) return category;
  return once(category, () => ({
    ...category,
    items: toList(category.items).map(prepareMenuItemForList),
  }));
}
