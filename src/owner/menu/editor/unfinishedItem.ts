import { useEffect, useEffectEvent, useRef } from 'react';

import { isRecord, readEach, sourceOf } from '@/core/api/records';
import { openPhotoShelf } from '@/core/forms/photoShelf';
import { NOTHING_UNSAVED, typeOver, type Unsaved } from '@/core/forms/unsaved';
import type { Id } from '@/core/records/serverRecord';
import { useUserKey } from '@/core/session/userKey';
import { keepOnDevice } from '@/platform/keepOnDevice';

import type { OwnMenu } from '../records/ownMenu';
import { isBlank } from '../variants/variantDraft';
import type { EditedItem } from './editedItem';
import { isDraftOf, type ItemDraft } from './itemDraft';
import { withoutArrived, type PicturesDraft } from './itemPictures';

/** The form that is open, as far as it is filled in. */
interface Unfinished {
  userKey: string | null;
  businessId: string;
  /** None for a new item. */
  itemId?: Id;
  categoryKey?: string;
  unsaved: Unsaved<ItemDraft>;
  at: number;
}

const device = keepOnDevice('unfinished_menu_item', 600, () => device.saveNow());
const photos = openPhotoShelf('menu-item');

/**
 * Keeps what is filled in for as long as the form is open: a phone ends apps that it doesn't show,
 * even below the photos that they let the user pick.
 */
export function useKeptDraft(
  draft: ItemDraft,
  stored: ItemDraft,
  businessId: string,
  { item, category }: EditedItem,
) {
  const userKey = useUserKey();
  const isKept = useRef(false);
  const keep = useEffectEvent(() => {
    const changed = Object.entries(draft).filter(
      ([name, value]) => value !== stored[name as keyof ItemDraft],
    );
    if (!changed.length) {
      // Taken back, it would be there again at the next start.
      if (isKept.current) device.saveNow();
      return;
    }
    isKept.current = true;
    photos.keep(draft.pictures);
    device.saveSoon({
      userKey,
      businessId,
      itemId: item?.id,
      categoryKey: category?.key,
      unsaved: typeOver(NOTHING_UNSAVED, stored, Object.fromEntries(changed)),
      at: Date.now(),
    } satisfies Unfinished);
  });
  useEffect(() => keep(), [draft]);
  useEffect(() => () => device.saveNow(), []);
}

const HOUR = 60 * 60 * 1000;

/** What an owner was about to do to a menu when the app ended. Later on, it would come as a surprise. */
export async function restoreUnfinished(
  userKey: string | null,
  businessId: string,
  { categories }: OwnMenu,
): Promise<EditedItem | null> {
  const restored = await device.restore();
  if (!restored) return null;
  const form = restored.content as Unfinished | undefined;
  const found = await photos.restore(form?.unsaved?.typed.pictures);
  if (
    !isRecord(form) ||
    !form.unsaved ||
    form.userKey !== userKey ||
    form.businessId !== businessId
  )
    return null;
  if (Date.now() - form.at > HOUR) return null;
  const { itemId, categoryKey } = form;
  const { opened } = form.unsaved;
  const { pictures: kept, ...typed } = form.unsaved.typed;
  const category = categories.find(({ key }) => key === categoryKey);
  if (!itemId) {
    const arrived = findArrived(categories, typed);
    if (arrived) return withMissingVariants(arrived, form.unsaved);
  }
  const item = category?.items.find(({ id }) => id === itemId);
  if (itemId && !item) return null;
  const picked = withFound(kept, found);
  // The app can have ended after they went out.
  const pictures = picked && item ? withoutArrived(picked, picked, sourceOf(item)) : picked;
  return {
    item,
    category,
    unsaved: { opened, typed: { ...typed, ...(pictures && { pictures }) } },
  };
}

/** The app can have ended after a new item went out. */
const findArrived = (categories: OwnMenu['categories'], typed: Partial<ItemDraft>) =>
  categories
    .flatMap((category) => category.items.map((item) => ({ item, category })))
    .find(({ item }) => isDraftOf(item, typed));

/** Variants follow their item one by one. Those that are there already are known by what they say. */
function withMissingVariants(
  arrived: EditedItem,
  { typed: { variants = [], has_variants }, opened }: Unsaved<ItemDraft>,
): EditedItem | null {
  const stored = readEach(sourceOf(arrived.item).variants, (variant) => variant);
  if (variants.filter((row) => !isBlank(row)).length <= stored.length) return null;
  return {
    ...arrived,
    // Without any, the server says that it has none.
    unsaved: {
      typed: { variants, ...(has_variants && { has_variants }) },
      opened: { variants: opened.variants },
    },
  };
}

/** A lost photo would leave a gap that nobody sees, so then the pictures are as they are stored. */
function withFound(kept?: PicturesDraft, found?: PicturesDraft) {
  if (!kept || !found) return null;
  const [before, now] = [photosOf(kept), photosOf(found)];
  if (before.some((photo, i) => photo && !now[i])) return null;
  // What was brought back can have another address.
  const shown = before.findIndex((photo) => photo?.uri === kept.preview);
  return { ...found, preview: now[shown]?.uri ?? kept.preview };
}

const photosOf = ({ file, added }: PicturesDraft) => [file, ...added.map((one) => one.file)];
