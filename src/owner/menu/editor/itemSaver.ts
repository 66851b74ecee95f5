import { answerOf } from '@/core/api/answerOf';
import type { Sender } from '@/core/api/sender';
import { BackendError } from '@/core/api/http';
import { readId, readRecord, sourceOf } from '@/core/api/values';
import type { Versions } from '@/core/forms/joinChanges';
import type { ServerRecord } from '@/core/records/serverRecord';
import type { MessageKey } from '@/i18n/i18n';
import { within } from '@/platform/within';

import { addMenuItem, changeMenuItem, sendMenuItemForm } from '../ownMenuApi';
import type { OwnCategory, OwnItem } from '../records/ownMenu';
import {
  normalizeFashionVariantsForSave,
  normalizeVariantsForSave,
} from '../variants/savedVariants';
import { createVariantSync, type OnSynced } from '../variants/variantSync';
import { draftOf, isDraftOf, withLowestPrice, type ItemDraft } from './itemDraft';
import { hasPictureChanges, picturesOf, withoutArrived, type PicturesDraft } from './itemPictures';
import { writeItem, writeItemForm, type MenuItemPayload } from './itemPayload';

interface Opened {
  businessId: string;
  isFashion: boolean;
  /** None for a new item. */
  item?: OwnItem;
  /** The form as it was opened. */
  draft: ItemDraft;
  /** What an earlier form has sent of a new item, without hearing what became of it. */
  sent?: ItemDraft | null;
  /** Where the item was listed. */
  category?: OwnCategory;
  /** The menu as it was then. */
  categories: readonly OwnCategory[];
  /** Asks what is on the menu now. */
  loadCategories: () => Promise<OwnCategory[]>;
}

interface Progress {
  /** Joins what was typed with what others have saved; nothing when the form is to stay open. */
  join: (versions: Versions<ItemDraft>) => Promise<ItemDraft | null>;
  /** The form as it goes out, with what others have saved. */
  onJoined: (draft: ItemDraft) => void;
  /** The pictures have arrived; these are left, for the next try. */
  onPictures: (pictures: PicturesDraft) => void;
  onVariants: OnSynced;
}

/**
 * Saves one form. It takes several requests, and any of them can fail: the next try goes on where
 * this one stopped, so that nothing is there twice. Gives the item as the server has it then, or
 * nothing when the user would rather go back to the form.
 */
export function createItemSaver(opened: Opened) {
  const { businessId, isFashion, item, categories, loadCategories } = opened;
  const normalize = isFashion ? normalizeFashionVariantsForSave : normalizeVariantsForSave;
  let id = item?.id;
  /** What the server has as far as this form knows, in its words; nothing of a new item. */
  let stored = item ? opened.draft : null;
  /** Went out and hasn't been answered, and would be there twice if it were sent again. */
  let sent = opened.sent ?? null;
  let variantSync = createVariantSync(
    item ? opened.draft.variants : [],
    normalize(opened.draft.variants),
    sourceOf(item),
  );

  /** Without an answer, it may have arrived all the same. The menu tells. */
  function findArrived(menu: readonly OwnCategory[], draft: ItemDraft): ItemDraft {
    const items = menu.flatMap((category) => category.items);
    const isNew = id === undefined;
    const known = new Set(isNew ? categories.flatMap(({ items: own }) => own.map(keyOf)) : []);
    const item = items.find((one) =>
      isNew ? !known.has(keyOf(one)) && isDraftOf(one, sent) : keyOf(one) === String(id),
    );
    variantSync.findArrived(sourceOf(item));
    if (!item || !sent) return draft;
    id = item.id;
    // Its variants follow one by one, and without any it has none for the server.
    stored ??= { ...sent, has_variants: false, variants: [] };
    const pictures = withoutArrived(draft.pictures, sent.pictures, sourceOf(item));
    if (pictures !== draft.pictures || !sent.pictures.added.length) sent = null;
    return { ...draft, pictures };
  }

  /** Others may have saved the item since it was opened: only what was typed shall change. */
  async function catchUp(menu: readonly OwnCategory[], typed: ItemDraft, { join }: Progress) {
    const isIt = (one: OwnItem) => keyOf(one) === String(id);
    const places = menu.filter(({ items }) => items.some(isIt));
    const category = places.find(({ key }) => key === opened.category?.key) ?? places[0];
    const item = category?.items.find(isIt);
    // It isn't there yet.
    if (!stored) return typed;
    // Sent whole, the form would take back what others have saved.
    if (!item) throw new ItemSaveError('menuManagement.itemGone');
    const now = draftOf(item, category, menu, isFashion);
    // Variants that are saved in part are for the next try to finish.
    const { has_variants, variants } = typed;
    const ours = variantSync.hasBegun() && { has_variants, variants };
    const joined = await join({ opened: { ...stored, ...ours }, typed, now: { ...now, ...ours } });
    if (!joined) return null;
    stored = now;
    if (!ours) {
      variantSync = createVariantSync(now.variants, normalize(now.variants), sourceOf(item));
    }
    return joined;
  }

  async function sendItem(by: Sender, payload: MenuItemPayload, pictures: PicturesDraft) {
    if (!hasPictureChanges(pictures)) {
      return itemOf(
        await (id === undefined ? addMenuItem(by, payload) : changeMenuItem(by, id, payload)),
      );
    }
    // A form can't empty a field.
    const before = stored && writeItem(stored, businessId, payload.has_variants);
    if (id !== undefined && before && empties(before, payload))
      await changeMenuItem(by, id, payload);
    return itemOf(
      await sendMenuItemForm(by, id, writeItemForm(payload, pictures, id !== undefined)),
    );
  }

  const isInDoubt = () => !!sent || variantSync.isUnsure();

  async function attempt(by: Sender, typed: ItemDraft, progress: Progress, seen?: OwnCategory[]) {
    const { onJoined, onPictures, onVariants } = progress;
    let draft = typed;
    if (stored || isInDoubt()) {
      const menu = seen ?? (await loadCategories());
      if (isInDoubt()) draft = findArrived(menu, draft);
      const joined = await catchUp(menu, draft, progress);
      if (!joined) return null;
      draft = joined;
    }
    draft = withLowestPrice(draft, item);
    onJoined(draft);
    const { pictures } = draft;
    const variants = isFashion || draft.has_variants ? normalize(draft.variants) : [];
    const payload = writeItem(
      draft,
      businessId,
      isFashion ? variants.length > 0 : draft.has_variants,
    );
    sent = id === undefined || pictures.added.length ? draft : null;
    const saved = await sendItem(by, payload, pictures).catch((error: unknown) => {
      if (answerOf(error)) sent = null;
      throw error;
    });
    id ??= readId(saved.id);
    // Whoever answers without an id has saved no new item.
    if (id === undefined) throw new BackendError('A new item came back without an id');
    sent = null;
    stored = draft;
    if (hasPictureChanges(pictures)) {
      onPictures('images' in saved ? picturesOf(saved) : settled(pictures));
    }
    const savedVariants = await variantSync.sync(by, id, draft.variants, variants, onVariants);
    const { global_category_id: category_id } = payload;
    return { ...payload, category_id, ...saved, id, variants: savedVariants };
  }

  return async function save(by: Sender, typed: ItemDraft, progress: Progress) {
    let left = typed;
    const followed: Progress = {
      ...progress,
      onJoined(draft) {
        left = draft;
        progress.onJoined(draft);
      },
      onPictures(pictures) {
        left = { ...left, pictures };
        progress.onPictures(pictures);
      },
    };
    let menu: OwnCategory[] | undefined;
    for (;;) {
      try {
        return await attempt(by, left, followed, menu);
      } catch (error) {
        if (!isInDoubt() || by.hasLeft()) throw error;
        // The answer got lost. What has arrived is gone on from. What hasn't can still be on its
        // way: only the user sends it again, and an attempt begins with another look.
        menu = await within(LOOK_MS, loadCategories()).catch(() => undefined);
        if (!menu) throw error;
        left = findArrived(menu, left);
        if (isInDoubt()) throw new ItemSaveError('menuManagement.notThereYet');
      }
    }
  };
}

/** A save that failed for a reason which the menu tells. */
export class ItemSaveError extends Error {
  constructor(readonly reason: MessageKey) {
    super(reason);
  }
}

/** The longest wait for what tells how a save went whose answer got lost. */
const LOOK_MS = 10000;

const itemOf = (answer: unknown): ServerRecord => readRecord(readRecord(answer).data || answer);

const keyOf = ({ id }: OwnItem) => String(id);

const empties = (before: MenuItemPayload, now: MenuItemPayload) =>
  (Object.keys(now) as (keyof MenuItemPayload)[]).some(
    (field) => now[field] === null && before[field] !== null,
  );

/** The server doesn't say which pictures it has now: nothing of them is sent again. */
const settled = (pictures: PicturesDraft): PicturesDraft => ({
  ...pictures,
  file: null,
  removed: false,
  removedIds: [],
  mainChanged: false,
  added: [],
  existing: [
    ...pictures.existing,
    ...pictures.added.map(({ file }, i) => ({
      id: null,
      image: file.uri,
      image_url: file.uri,
      sort_order: pictures.existing.length + i,
      is_primary: false,
    })),
  ],
});
