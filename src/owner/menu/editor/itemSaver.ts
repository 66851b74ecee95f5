import { BackendError } from '@/core/api/http';
import { readId, readRecord } from '@/core/api/records';
import type { Id, ServerRecord } from '@/core/records/serverRecord';

import { addMenuItem, changeMenuItem, sendMenuItemForm } from '../ownMenuApi';
import {
  normalizeFashionVariantsForSave,
  normalizeVariantsForSave,
} from '../variants/savedVariants';
import { createVariantSync, type OnSynced } from '../variants/variantSync';
import type { ItemDraft } from './itemDraft';
import { hasPictureChanges, picturesOf, type PicturesDraft } from './itemPictures';
import { writeItem, writeItemForm, type MenuItemPayload } from './itemPayload';

interface Opened {
  businessId: string;
  isFashion: boolean;
  /** None for a new item. */
  itemId?: Id;
  /** The form as it was opened. */
  draft: ItemDraft;
}

interface Progress {
  /** The pictures have arrived; these are left, for the next try. */
  onPictures: (pictures: PicturesDraft) => void;
  onVariants: OnSynced;
}

/**
 * Saves one form. It takes several requests, and any of them can fail: the next try goes on where
 * this one stopped, so that nothing is there twice.
 */
export function createItemSaver({ businessId, isFashion, itemId, draft: opened }: Opened) {
  let id = itemId;
  let last = id === undefined ? null : writeItem(opened, businessId, opened.has_variants);
  const normalize = isFashion ? normalizeFashionVariantsForSave : normalizeVariantsForSave;
  const syncVariants = createVariantSync(
    id === undefined ? [] : opened.variants,
    normalize(opened.variants),
  );

  return async function save(draft: ItemDraft, { onPictures, onVariants }: Progress) {
    const variants = isFashion || draft.has_variants ? normalize(draft.variants) : [];
    const payload = writeItem(
      draft,
      businessId,
      isFashion ? variants.length > 0 : draft.has_variants,
    );
    const { pictures } = draft;
    if (!hasPictureChanges(pictures)) {
      const answer = id === undefined ? addMenuItem(payload) : changeMenuItem(id, payload);
      id = idOf(await answer, id);
    } else {
      // A form can't empty a field.
      if (id !== undefined && last && empties(last, payload)) await changeMenuItem(id, payload);
      const form = writeItemForm(payload, pictures, id !== undefined);
      const item = itemOf(await sendMenuItemForm(id, form));
      id = idOf(item, id);
      onPictures('images' in item ? picturesOf(item) : settled(pictures));
    }
    last = payload;
    await syncVariants(id, draft.variants, variants, onVariants);
  };
}

const itemOf = (answer: unknown): ServerRecord => readRecord(readRecord(answer).data || answer);

/** Whoever answers without an id has saved no new item. */
function idOf(answer: unknown, known: Id | undefined): Id {
  const id = known ?? readId(itemOf(answer).id);
  if (id === undefined) throw new BackendError('A new item came back without an id');
  return id;
}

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
