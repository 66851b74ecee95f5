import { answerOf } from '@/core/api/answerOf';
import { BackendError } from '@/core/api/http';
import { readId, readRecord, readWord, sourceOf } from '@/core/api/records';
import type { ServerRecord } from '@/core/records/serverRecord';

import { addMenuItem, changeMenuItem, sendMenuItemForm } from '../ownMenuApi';
import type { OwnCategory, OwnItem } from '../records/ownMenu';
import {
  normalizeFashionVariantsForSave,
  normalizeVariantsForSave,
} from '../variants/savedVariants';
import { createVariantSync, type OnSynced } from '../variants/variantSync';
import type { ItemDraft } from './itemDraft';
import { hasPictureChanges, picturesOf, withoutArrived, type PicturesDraft } from './itemPictures';
import { writeItem, writeItemForm, type MenuItemPayload } from './itemPayload';

interface Opened {
  businessId: string;
  isFashion: boolean;
  /** None for a new item. */
  item?: OwnItem;
  /** The form as it was opened. */
  draft: ItemDraft;
  /** The menu as it was then. */
  categories: readonly OwnCategory[];
  /** Asks what is on the menu now. */
  loadItems: () => Promise<OwnItem[]>;
}

interface Progress {
  /** The pictures have arrived; these are left, for the next try. */
  onPictures: (pictures: PicturesDraft) => void;
  onVariants: OnSynced;
}

/**
 * Saves one form. It takes several requests, and any of them can fail: the next try goes on where
 * this one stopped, so that nothing is there twice. Gives the item as the server has it then.
 */
export function createItemSaver(opened: Opened) {
  const { businessId, isFashion, item: before, categories, loadItems } = opened;
  let id = before?.id;
  let last = before ? writeItem(opened.draft, businessId, opened.draft.has_variants) : null;
  /** Went out and hasn't been answered, and would be there twice if it were sent again. */
  let sent: { payload: MenuItemPayload; pictures: PicturesDraft } | null = null;
  const normalize = isFashion ? normalizeFashionVariantsForSave : normalizeVariantsForSave;
  const variantSync = createVariantSync(
    before ? opened.draft.variants : [],
    normalize(opened.draft.variants),
    sourceOf(before),
  );

  /** Without an answer, it may have arrived all the same. The menu tells. */
  async function findArrived(pictures: PicturesDraft): Promise<PicturesDraft> {
    const items = await loadItems();
    const isNew = id === undefined;
    const known = new Set(isNew ? categories.flatMap(({ items: own }) => own.map(keyOf)) : []);
    const item = items.find((one) =>
      isNew ? !known.has(keyOf(one)) && isSame(one, sent?.payload) : keyOf(one) === String(id),
    );
    variantSync.findArrived(sourceOf(item));
    if (!item || !sent) return pictures;
    id = item.id;
    last ??= sent.payload;
    return withoutArrived(pictures, sent.pictures, sourceOf(item));
  }

  async function sendItem(payload: MenuItemPayload, pictures: PicturesDraft) {
    if (!hasPictureChanges(pictures)) {
      return itemOf(await (id === undefined ? addMenuItem(payload) : changeMenuItem(id, payload)));
    }
    // A form can't empty a field.
    if (id !== undefined && last && empties(last, payload)) await changeMenuItem(id, payload);
    return itemOf(await sendMenuItemForm(id, writeItemForm(payload, pictures, id !== undefined)));
  }

  return async function save(draft: ItemDraft, { onPictures, onVariants }: Progress) {
    let { pictures } = draft;
    if (sent || variantSync.isUnsure()) {
      pictures = await findArrived(pictures);
      onPictures(pictures);
    }
    const variants = isFashion || draft.has_variants ? normalize(draft.variants) : [];
    const payload = writeItem(
      draft,
      businessId,
      isFashion ? variants.length > 0 : draft.has_variants,
    );
    sent = id === undefined || pictures.added.length ? { payload, pictures } : null;
    const item = await sendItem(payload, pictures).catch((error: unknown) => {
      if (answerOf(error)) sent = null;
      throw error;
    });
    id ??= readId(item.id);
    // Whoever answers without an id has saved no new item.
    if (id === undefined) throw new BackendError('A new item came back without an id');
    sent = null;
    last = payload;
    if (hasPictureChanges(pictures)) {
      onPictures('images' in item ? picturesOf(item) : settled(pictures));
    }
    const saved = await variantSync.sync(id, draft.variants, variants, onVariants);
    const { global_category_id: category_id } = payload;
    return { ...payload, category_id, ...item, id, variants: saved };
  };
}

const itemOf = (answer: unknown): ServerRecord => readRecord(readRecord(answer).data || answer);

const keyOf = ({ id }: OwnItem) => String(id);

/** Two new items of one name and price are one. */
const isSame = ({ source, price }: OwnItem, payload?: MenuItemPayload) =>
  !!payload && price === payload.price && readWord(readRecord(source).name) === payload.name.trim();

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
