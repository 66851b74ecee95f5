/*
 * Turns a filled-in item into what is sent to the server. writeItem makes the plain fields from
 * the texts as typed, with null for what is empty. Where pictures have to go along, writeItemForm
 * puts those same fields into a form and adds the files and removals. Texts are read here but not
 * judged, so problems have to be looked for beforehand.
 */
import type { Id } from '@/core/records/serverRecord';
import { appendFile } from '@/platform/formFile';

import { readTypedAmount, type ReadPrice } from '../records/typedAmount';
import { variantsIn, type FilledItem } from './filledItem';
import type { ItemDraft } from './itemDraft';
import type { PicturesDraft } from './itemPictures';

/** An item as it is sent. Null empties a field. */
export interface MenuItemPayload {
  business_id: Id;
  name: string;
  name_ar: string | null;
  name_ku: string | null;
  price: number;
  /**
   * A number where the id reads as one, so "3" goes out as 3; another id stays text.
   */
  global_category_id: number | string;
  sub_category_id: number | string | null;
  description: string | null;
  description_ar: string | null;
  description_ku: string | null;
  /**
   * A typed 0, or a text that can't be read, becomes 1.
   */
  sort_order: number;
  is_featured: boolean;
  is_hidden: boolean;
  /**
   * For clothes it follows from the rows that are left to save, and for other items from the
   * switch in the form.
   */
  has_variants: boolean;
  barcode: string | null;
  discount_type: 'percent' | 'fixed' | null;
  discount_value: number | null;
}

export function writeItem(item: FilledItem, businessId: Id): MenuItemPayload {
  const { draft, readPrice } = item;
  const { place, discount } = draft;
  return {
    business_id: businessId,
    name: draft.name,
    name_ar: draft.name_ar || null,
    name_ku: draft.name_ku || null,
    price: readPrice(item.price) ?? 0,
    global_category_id: numberOf(place.category),
    sub_category_id: place.part ? numberOf(place.part) : null,
    description: draft.description || null,
    description_ar: draft.description_ar || null,
    description_ku: draft.description_ku || null,
    sort_order: readTypedAmount(draft.sort_order) || 1,
    is_featured: draft.is_featured,
    is_hidden: draft.is_hidden,
    has_variants: item.isFashion ? variantsIn(item).length > 0 : draft.has_variants,
    barcode: draft.barcode || null,
    discount_type: discount.type === 'none' ? null : discount.type,
    discount_value: discount.type === 'none' ? null : (readDiscount(discount, readPrice) ?? 0),
  };
}

/** A share is no price. */
export const readDiscount = ({ type, value }: ItemDraft['discount'], readPrice: ReadPrice) =>
  type === 'percent' ? readTypedAmount(value) : readPrice(value);

/** Pictures go in a form, and the other fields with them: it can't empty one, so it leaves those out. */
export function writeItemForm(
  payload: MenuItemPayload,
  pictures: PicturesDraft,
  isChange: boolean,
): FormData {
  const form = new FormData();
  // The form itself goes out as a POST, and this field makes it a change.
  if (isChange) form.append('_method', 'PUT');
  for (const [field, value] of Object.entries(payload)) {
    // String(null) would be sent as the word "null".
    if (value === null) continue;
    form.append(field, typeof value === 'boolean' ? (value ? '1' : '0') : String(value));
  }
  const { file, removed, added, removedIds, main, mainChanged } = pictures;
  const now = Date.now();
  // A new file replaces the old picture by itself, so no removal is told beside it.
  if (removed && !file) {
    form.append('remove_image', '1');
    form.append('image_removed', '1');
  }
  if (file) appendFile(form, 'image', file, `menu-item-${now}.jpg`);
  // Their order counts: primary_image_index below is a place in this same list.
  added.forEach((picture, i) =>
    appendFile(form, 'images[]', picture, `menu-item-gallery-${now}-${i}.jpg`),
  );
  for (const id of removedIds) form.append('removed_image_ids[]', String(id));
  // If the main one was taken away and no other chosen, neither field is sent.
  if (mainChanged && main) {
    // A new picture has no id yet and is named by its place, so the second of three gives "1". One
    // that isn't among the new ones is stored, and `main` is its id.
    const place = added.findIndex(({ uri }) => uri === main);
    if (place < 0) form.append('primary_image_id', main);
    else form.append('primary_image_index', String(place));
  }
  return form;
}

/** Ids that are no numbers stay as they are. */
const numberOf = (id: string) => (Number.isFinite(Number(id)) ? Number(id) : id);
