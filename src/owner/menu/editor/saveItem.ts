import { findNew } from '@/core/api/changes';
import { NotSent } from '@/core/api/failureReason';
import type { Sender } from '@/core/api/sender';
import { readId, readWord, sourceOf } from '@/core/api/values';
import { isSame } from '@/core/forms/changedFields';
import type { Id, ServerRecord } from '@/core/records/serverRecord';
import type { Currency } from '@/i18n/money';

import { inTurnOf } from '../itemTurns';
import { loadOwnCategories } from '../loadOwnMenu';
import { addMenuItem, changeMenuItem, sendMenuItemForm, itemIn } from '../ownMenuApi';
import { isItem } from '../records/menuChanges';
import { findMissing, saveVariants } from '../variants/saveVariants';
import { fillItem, openItem, variantsIn } from './filledItem';
import { draftOf, leftOf, newItemDraft, type ItemDraft } from './itemDraft';
import { writeItem, writeItemForm, type MenuItemPayload } from './itemPayload';
import { hasPictureChanges } from './itemPictures';

export interface SentItem {
  businessId: Id;
  isFashion: boolean;
  currency: Currency;
  /** What the server doesn't have like this. */
  typed: Partial<ItemDraft>;
}

interface Progress {
  /** The item is hidden until its variants are saved, although its owner wants it shown. */
  onHeldBack: () => void;
  /** The server has the item like this now, but for its variants. */
  onStored: (item: ServerRecord, id: Id) => void;
  onVariants: (progress: { done: number; total: number }) => void;
}

/**
 * Saves what was typed of an item, over what the server has by then, since others may change it too.
 * That takes several requests, and any of them can fail: the next try sends only what is missing.
 */
export async function saveItem(by: Sender, sent: SentItem, progress: Progress) {
  const { itemId } = sent.typed;
  if (itemId !== undefined) return inTurnOf(itemId, () => changeItem(by, sent, itemId, progress));
  const { id, isWhole } = await addItem(by, sent, progress);
  if (isWhole) return;
  const typed = { ...leftOf(sent.typed), is_awaited: !sent.typed.is_hidden };
  await inTurnOf(id, () => changeItem(by, { ...sent, typed }, id, progress));
}

/** A new item, without its variants: they need its id. */
async function addItem(by: Sender, { businessId, typed, ...menu }: SentItem, progress: Progress) {
  const item = fillItem(openItem(menu), { ...newItemDraft(menu.isFashion), ...typed });
  const { pictures, is_hidden } = item.draft;
  const isWhole = !variantsIn(item).length;
  const payload = { ...writeItem(item, businessId), is_hidden: is_hidden || !isWhole };
  const load = async (): Promise<(ServerRecord & { id?: Id })[]> =>
    (await loadOwnCategories(businessId)).flatMap(({ items }) =>
      items.map((one) => ({ ...sourceOf(one), id: one.id })),
    );
  const known = await load();
  if (!isWhole && !is_hidden) progress.onHeldBack();
  const answer = await addMenuItem(
    by,
    hasPictureChanges(pictures) ? writeItemForm(payload, pictures, false) : payload,
    findNew(load, known, ({ name }) => readWord(name).trim() === payload.name.trim()),
  );
  const id = readId(itemIn(answer).id)!;
  progress.onStored(describe(payload, answer), id);
  return { id, isWhole };
}

async function changeItem(
  by: Sender,
  { businessId, typed, ...menu }: SentItem,
  id: Id,
  progress: Progress,
) {
  const load = async () => {
    const categories = await loadOwnCategories(businessId);
    const item = categories.flatMap(({ items }) => items).find((one) => isItem(one, id));
    if (!item) throw new NotSent('menuManagement.itemGone');
    const { variants } = sourceOf(item);
    // Taken for none, they would be taken off the item.
    if (variants && !Array.isArray(variants)) throw new NotSent('menuManagement.loadError');
    return { opened: openItem(menu, item), now: draftOf(item, categories, menu.isFashion) };
  };
  const { opened, now } = await load();
  const before = fillItem(opened, now);
  const stored = writeItem({ ...before, price: now.price }, businessId);
  const after = fillItem(opened, { ...now, ...(typed.is_awaited && SHOWN), ...typed });
  const missing = findMissing(opened.normalize(opened.stored), variantsIn(after));
  const wanted = writeItem(after, businessId);
  // Without its variants, customers would buy it for the price of the cheapest.
  const isHeldBack = missing.length > 0 && (now.is_hidden || !variantsIn(before).length);
  // Who gives them up has the price from before.
  const { price, discount_type, discount_value } = stored;
  const payload = isHeldBack
    ? { ...wanted, is_hidden: true, price, discount_type, discount_value }
    : wanted;
  if (payload.is_hidden !== wanted.is_hidden) progress.onHeldBack();

  if (!isSame(payload, stored)) await changeMenuItem(by, id, payload);
  const { pictures } = after.draft;
  let answer: unknown;
  if (hasPictureChanges(pictures)) {
    const loadPictures = async () => (await load()).now.pictures.existing;
    const findPictures = findNew(loadPictures, now.pictures.existing);
    answer = await sendMenuItemForm(
      by,
      id,
      writeItemForm(payload, pictures, true),
      pictures.added.length ? async () => (await findPictures()) && {} : 'sendAgain',
    );
  }
  progress.onStored(describe(payload, answer), id);

  await saveVariants(
    by,
    id,
    { ...after, missing, load: async () => (await load()).opened.stored },
    progress.onVariants,
  );
  if (isSame(payload, wanted)) return;
  await changeMenuItem(by, id, wanted);
  progress.onStored(describe(wanted), id);
}

const SHOWN = { is_hidden: false };

/** What the server has of an item after a request, as far as it told. */
const describe = (payload: MenuItemPayload, answer?: unknown): ServerRecord => ({
  ...payload,
  category_id: payload.global_category_id,
  ...itemIn(answer),
});
