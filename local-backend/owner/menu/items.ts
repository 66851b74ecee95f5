/*
 * Adds, changes and deletes the items on an owner's menu. Adding and changing share save: it lays
 * the form over the item as it was, checks the merged result, then reads the pictures and stores
 * the item with keepItem. Values that can't be read travel as NaN or 0 until findErrors turns them
 * into messages for their fields.
 */
import { keepFile } from '../../files/uploads';
import { imagesOf } from '../../menus/describeItem';
import type { ItemImage, Menu, MenuItem } from '../../menus/menu';
import { ok, refuseFields, type Reply, wholeNumber } from '../../protocol';
import type { Texts } from '../../records';
import type { State } from '../../state';
import { describeOwnItem } from './menus';
import { forOwnItem, forOwnMenu, keepItem } from './ownMenu';
import { amountOf, isOn } from './readValues';

type Form = Record<string, unknown>;

/**
 * The starting values are chosen to fail: a price of NaN and a category of 0 are refused by
 * findErrors unless the form replaces them. The id is taken before that check, so a refused item
 * leaves a gap in the numbers.
 */
export const addItem = forOwnMenu((menu, { body }, state) => {
  const id = state.nextId++;
  const item: MenuItem = {
    id,
    businessId: menu.businessId,
    name: { en: '', ar: '', ckb: '' },
    price: NaN,
    picture: '',
    categoryId: 0,
    position: 1,
    barcode: '',
    optionGroups: [],
    variants: [],
    comboSlots: [],
    images: [],
    isHidden: false,
    isFeatured: false,
  };
  return save(item, body, state, menu, 201);
});

/** What a change leaves out stays as it was. */
export const changeItem = forOwnItem((item, { body }, state, menu) =>
  save(item, body, state, menu, 200),
);

/**
 * The item stays in allItems with a mark, so an order can still be read with its name. forOwnItem
 * passes over marked items, and a second deletion gets a 404.
 */
export const deleteItem = forOwnItem((item, _request, state, menu) => {
  keepItem(state, menu, { ...item, isDeleted: true });
  return ok({ message: 'The item was deleted.' });
});

function save(before: MenuItem, form: Form, state: State, menu: Menu, status: number): Reply {
  const item = { ...before, ...readTexts(before, form), ...readTerms(before, form) };
  const errors = findErrors(item, form, menu);
  if (Object.keys(errors).length > 0) return refuseFields(errors);
  // Uploads are kept after the other fields have passed, so a form refused for its price stores no
  // files.
  const pictures = readPictures(before, form, state);
  if (!pictures) return refuseFields({ image: 'Please choose a picture.' });
  const saved = { ...item, ...pictures };
  keepItem(state, menu, saved);
  return { status, body: describeOwnItem(saved, state) };
}

function readTexts({ name, about }: MenuItem, form: Form): Pick<MenuItem, 'name' | 'about'> {
  const read = (field: string, before: Texts): Texts => {
    // A missing key keeps the old text, while a key sent as null or blanks empties it.
    const textOf = (key: string, old: string) =>
      key in form ? String(form[key] ?? '').trim() : old;
    return {
      en: textOf(field, before.en),
      ar: textOf(`${field}_ar`, before.ar),
      ckb: textOf(`${field}_ku`, before.ckb),
    };
  };
  return {
    name: read('name', name),
    about: read('description', about ?? { en: '', ar: '', ckb: '' }),
  };
}

function readTerms(before: MenuItem, form: Form): Partial<MenuItem> {
  // When both names are sent, global_category_id wins.
  const category = form.global_category_id ?? form.category_id;
  const { variants, idleVariants = [] } = before;
  const hasVariants = 'has_variants' in form ? isOn(form.has_variants) : variants.length > 0;
  // Switching variants off moves them to idleVariants, and switching them on brings them back: two
  // variants and none idle become none and two idle. Without has_variants in the form, an item
  // that has variants keeps them on.
  return {
    ...('price' in form && { price: amountOf(form.price) ?? NaN }),
    ...(category !== undefined && { categoryId: wholeNumber(category) ?? 0 }),
    ...('sub_category_id' in form && { subCategoryId: wholeNumber(form.sub_category_id) }),
    ...('sort_order' in form && { position: amountOf(form.sort_order) ?? NaN }),
    ...('is_featured' in form && { isFeatured: isOn(form.is_featured) }),
    ...('is_hidden' in form && { isHidden: isOn(form.is_hidden) }),
    ...('barcode' in form && { barcode: String(form.barcode ?? '') }),
    ...('discount_type' in form && { discount: readDiscount(form) }),
    variants: hasVariants ? [...variants, ...idleVariants] : [],
    idleVariants: hasVariants ? [] : [...variants, ...idleVariants],
  };
}

/**
 * An unknown type is read as percent here, but findErrors looks at the raw type and refuses it.
 */
function readDiscount({ discount_type: type, discount_value: value }: Form): MenuItem['discount'] {
  if (!type || type === 'none') return undefined;
  return { type: type === 'fixed' ? 'fixed' : 'percent', value: amountOf(value) ?? NaN };
}

/**
 * The merged item is checked, not just the fields sent: with a fixed discount of 5000, lowering
 * the price to 4000 alone is refused.
 */
function findErrors(item: MenuItem, form: Form, { categories }: Menu): Record<string, string> {
  const { name, price, position, discount } = item;
  const category = categories.find(({ id }) => id === item.categoryId);
  const isInCategory =
    !item.subCategoryId || category?.subCategories.some(({ id }) => id === item.subCategoryId);
  // The comparison is written as not (value <= mostOff), because NaN fails every comparison and so
  // is refused too.
  const mostOff = discount?.type === 'fixed' ? price : 100;
  const isKnownDiscount = [undefined, null, '', 'none', 'percent', 'fixed'].includes(
    form.discount_type as string,
  );
  return {
    ...(!name.en && { name: 'The name is missing.' }),
    ...(Number.isNaN(price) && { price: 'The price is a number from 0 on.' }),
    ...(Number.isNaN(position) && { sort_order: 'The place in the menu is a number.' }),
    ...(!category && { global_category_id: 'This menu has no such category.' }),
    ...(category && !isInCategory && { sub_category_id: 'This category has no such part.' }),
    ...((!isKnownDiscount || (discount && !(discount.value <= mostOff))) && {
      discount_value: 'The discount is larger than the price, or no number.',
    }),
  };
}

/** The main picture is sent as such, or chosen among the others; nothing when a file is no picture. */
function readPictures(before: MenuItem, form: Form, state: State) {
  const removed = listOf(form.removed_image_ids).map(Number);
  const sent = listOf(form.images).map((file) => keepFile(state, file, 'image'));
  const main = keepFile(state, form.image, 'image');
  // One file that is no picture refuses the whole form; a form without a main picture is fine.
  if (sent.includes(undefined) || (form.image && !main)) return undefined;
  const added = sent.map((picture): ItemImage => ({ id: state.nextId++, picture: picture! }));
  const kept = imagesOf(before).filter(({ id }) => !removed.includes(id));
  // The main picture can be chosen by id among kept and new images, or else by its index among the
  // new ones. A removed image is no longer in this list and can't be chosen.
  const images = [...kept, ...added];
  const chosen =
    images.find(({ id }) => id === wholeNumber(form.primary_image_id)) ??
    added[Number(form.primary_image_index ?? NaN)];
  const isRemoved = isOn(form.remove_image) || isOn(form.image_removed);
  const picture = main ?? chosen?.picture ?? (isRemoved ? '' : before.picture);
  // Without any main picture the first image steps in, unless the form asked for removal. The
  // images are written only when some were added or removed.
  return {
    picture: picture || (isRemoved ? '' : (images[0]?.picture ?? '')),
    ...((removed.length > 0 || added.length > 0) && { images }),
  };
}

const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);
