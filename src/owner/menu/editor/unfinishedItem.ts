import { useEffect, useEffectEvent } from 'react';

import { readEach, sourceOf } from '@/core/api/values';
import { dropDraft, keepDraft, readDraft } from '@/core/forms/drafts';
import { pick, type Unsaved } from '@/core/forms/unsaved';
import type { Id } from '@/core/records/serverRecord';
import { useUserKey } from '@/core/session/userKey';

import type { OwnCategory, OwnMenu } from '../records/ownMenu';
import { isBlank } from '../variants/variantDraft';
import type { EditedItem } from './editedItem';
import { isDraftOf, type ItemDraft } from './itemDraft';
import { withoutArrived, type PicturesDraft } from './itemPictures';

/** What is filled in, and of which item. */
interface Unfinished extends ItemDraft {
  /** None for a new item. */
  itemId?: Id;
  categoryKey?: string;
  /** Of a new item that has gone out: the ids of those that were called so and cost as much before. */
  twinIds?: Id[];
}

/** Later on, it would come as a surprise. */
const KEPT_FOR_MS = 60 * 60 * 1000;

const nameOf = (businessId: string) => `${businessId}/menu item`;

/**
 * Keeps what is filled in for as long as nobody closes the form: a phone ends apps that it doesn't
 * show, even below the photos that they let the user pick, and a session can end too.
 */
export function useKeptDraft(
  draft: ItemDraft,
  stored: ItemDraft,
  businessId: string,
  { item, category }: EditedItem,
  twinIds?: Id[],
) {
  const userKey = useUserKey();
  const keep = useEffectEvent(() => {
    const isChanged = (field: keyof ItemDraft) => draft[field] !== stored[field];
    const typed: Partial<Unfinished> = pick(draft, isChanged);
    if (!Object.keys(typed).length) return dropUnfinished(userKey, businessId);
    Object.assign(typed, { itemId: item?.id, categoryKey: category?.key, twinIds });
    const opened: Partial<Unfinished> = pick(stored, isChanged);
    keepDraft(userKey, nameOf(businessId), { typed, opened }, KEPT_FOR_MS);
  });
  useEffect(() => keep(), [draft, twinIds]);
}

export const dropUnfinished = (userKey: string | null, businessId: string) =>
  dropDraft(userKey, nameOf(businessId));

/** What an owner was about to do to a menu when the app or the session ended. */
export function findUnfinished(
  userKey: string | null,
  businessId: string,
  { categories }: OwnMenu,
): EditedItem | null {
  const draft = readDraft<Unfinished>(userKey, nameOf(businessId));
  if (!draft) return null;
  const { opened } = draft;
  const { itemId, categoryKey, twinIds, pictures: kept, ...typed } = draft.typed;
  const holdsIt = ({ items }: OwnCategory) => items.some(({ id }) => id === itemId);
  const known = categories.find(({ key }) => key === categoryKey);
  // Another phone can have moved it since.
  const category = !itemId || (known && holdsIt(known)) ? known : categories.find(holdsIt);
  if (!itemId && twinIds) {
    const arrived = findLike(categories, typed).find(({ item }) => !twinIds.includes(item.id!));
    if (arrived) return withMissingVariants(arrived, draft);
  }
  const item = category?.items.find(({ id }) => id === itemId);
  if (itemId && !item) return null;
  const picked = kept && !isPhotoLost(kept, opened.pictures) ? kept : null;
  // They may have gone out before.
  const pictures = picked && item ? withoutArrived(picked, picked, sourceOf(item)) : picked;
  return {
    item,
    category,
    unsaved: { opened, typed: { ...typed, ...(pictures && { pictures }) } },
    wasSent: !!twinIds,
  };
}

/** For a new item that goes out now: a shop can have several dresses of one name and price. */
export const findTwinIds = ({ categories }: OwnMenu, draft: ItemDraft) =>
  findLike(categories, draft).map(({ item }) => item.id!);

const findLike = (categories: OwnMenu['categories'], typed: Partial<ItemDraft>) =>
  categories
    .flatMap((category) => category.items.map((item) => ({ item, category })))
    .filter(({ item }) => isDraftOf(item, typed));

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

/** That would leave a gap that nobody sees, so then the pictures are as they are stored. */
const isPhotoLost = ({ added, preview, removed }: PicturesDraft, stored?: PicturesDraft) =>
  added.some(({ file }) => !file) || (!preview && !removed && !!stored?.preview);
