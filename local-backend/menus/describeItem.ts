/*
 * Turns menu items into the objects that the menu's answers carry. The short form for lists is the
 * base, and the whole form spreads it and adds pictures, option groups, variants and combo slots.
 * The state is only read, for sold-out items, opening hours and the menu in which a combo's
 * choices are looked up. Most details that an item lacks go out as null, so the keys stay the same
 * from item to item.
 */
import { COLOURS } from '../data/menus/fashion';
import { pictureAddress } from '../files/uploads';
import type { Texts } from '../records';
import type { State } from '../state';
import { inAllLanguages } from '../translations';
import { describeAvailability } from './availability';
import { findMenu } from './catalogue';
import { describeHours } from './hours';
import type { ItemImage, MenuItem, OptionGroup, Variant } from './menu';
import { afterDiscount } from './prices';

/** An item as lists show it: what is needed to choose it is only announced. */
export function describeItem(item: MenuItem, state: State) {
  const { price, discount } = item;
  // Makes up a steady order count from 0 to 399 out of the id alone. 7919 shares no factor with
  // 400, so 400 ids in a row all get different counts. Id 1 gives 319, which is popular (over 300)
  // but not featured (over 370); id 2 gives 238, which is neither.
  const popularity = (item.id * 7919) % 400;
  return {
    id: item.id,
    business_id: item.businessId,
    ...inAllLanguages('name', item.name),
    ...(item.about && inAllLanguages('description', item.about)),
    price,
    final_price: afterDiscount(price, item),
    discount_type: discount?.type ?? null,
    discount_value: discount?.value ?? null,
    discount_percent: discount?.type === 'percent' ? discount.value : null,
    ...describePictures(item.picture),
    category_id: item.categoryId,
    sub_category_id: item.subCategoryId ?? null,
    sort_order: item.position,
    is_hidden: item.isHidden ?? false,
    status: 'active',
    ...describeAvailability(item, state),
    schedule_mode: item.offered ? 'custom' : null,
    schedule: item.offered ? describeHours(item.offered, state).schedule : null,
    order_count: popularity,
    is_popular: popularity > 300,
    is_featured: item.isFeatured ?? popularity > 370,
    is_combo: item.comboSlots.length > 0,
    has_option_groups: item.optionGroups.length > 0,
    has_variants: item.variants.length > 0,
    ...(item.variants.length > 0 && { variant_summary: summarizeVariants(item.variants) }),
  };
}

/** All about one item, as its own page shows it. */
export function describeWholeItem(item: MenuItem, state: State) {
  return {
    ...describeItem(item, state),
    barcode: item.barcode,
    images: imagesOf(item).map(({ id, picture }, index) => ({
      id,
      ...describePictures(picture),
      sort_order: index,
      is_primary: picture === item.picture,
    })),
    option_groups: item.optionGroups.map(describeOptionGroup),
    variants: item.variants.map(describeVariant),
    combo_slots: item.comboSlots.map((slot, index) => ({
      id: slot.id,
      ...labelled(slot.name),
      required: !slot.optional,
      sort_order: index,
      choices: slot.choiceIds.map((id) => describeChoice(id, item.businessId, state)),
    })),
  };
}

/**
 * The owner's own list wins even when it is empty, because ?? only gives way to a missing one.
 * Otherwise the variants' pictures count once each, without empty ones, and get ids from the
 * item's: the second picture of item 42 is 421.
 */
export function imagesOf({ id, images, variants }: MenuItem): ItemImage[] {
  const pictures = new Set(variants.flatMap(({ picture }) => picture || []));
  return images ?? [...pictures].map((picture, index) => ({ id: id * 10 + index, picture }));
}

/**
 * Central Kurdish, kept as ckb, goes out under the key name_ku.
 */
const labelled = ({ en, ar, ckb }: Texts) => ({
  name: en,
  name_ar: ar,
  name_ku: ckb,
});

/** Cards and thumbnails share a drawing, so that a phone keeps one of each. */
function describePictures(picture: string) {
  // An item without a picture still gets all four keys.
  if (!picture) return { image_url: null, thumbnail_url: null, card_url: null, detail_url: null };
  const card = pictureAddress('item', picture);
  return {
    image_url: card,
    thumbnail_url: card,
    card_url: card,
    detail_url: pictureAddress('detail', picture),
  };
}

/**
 * Whether upTo is set decides the kind of choice: without it, one option at most; with 3, a
 * multiple choice of up to three. Being required is separate and only lifts the minimum from 0 to
 * 1.
 */
function describeOptionGroup(group: OptionGroup, index: number) {
  return {
    id: group.id,
    ...labelled(group.name),
    pricing_mode: group.replacesPrice ? 'override' : 'additive',
    selection_type: group.upTo ? 'multiple' : 'single',
    required: group.required ?? false,
    min_select: group.required ? 1 : 0,
    max_select: group.upTo ?? 1,
    sort_order: index,
    options: group.options.map((option) => ({
      id: option.id,
      ...labelled(option.name),
      price: option.price,
      stock: option.stock ?? null,
    })),
  };
}

/**
 * Empty strings become null here, but the stock passes through untouched: 0 means none left, while
 * null means nobody counts it.
 */
export function describeVariant(variant: Variant) {
  const { id, size, color, hex, price, stock, picture, options = [] } = variant;
  return {
    id,
    ...labelVariant(variant),
    label_tr: variant.turkishLabel || null,
    price,
    stock,
    size: size || null,
    color: color || null,
    color_hex: hex || null,
    image: picture ? pictureAddress('item', picture) : null,
    options: options.map((option) => ({ ...option, unit: option.unit || null })),
  };
}

function labelVariant({ label, size, color }: Variant) {
  // A label counts as soon as it exists, even with every text empty. It then yields nulls instead
  // of falling back to size and colour.
  if (label) {
    const { en, ar, ckb } = label;
    return { label: en || null, label_ar: ar || null, label_ku: ckb || null };
  }
  // A colour that the list doesn't know keeps its own spelling in all three languages.
  const colour = COLOURS[color]?.name ?? { en: color, ar: color, ckb: color };
  // Dropping empty parts first avoids a stray slash: size M without a colour reads "M".
  const join = (name: string) => [name, size].filter(Boolean).join(' / ');
  return { label: join(colour.en), label_ar: join(colour.ar), label_ku: join(colour.ckb) };
}

function summarizeVariants(variants: Variant[]) {
  // Keyed by colour, so a colour sold in five sizes appears once. It keeps the place of its first
  // variant and the hex of its last.
  const colours = new Map(variants.flatMap(({ color, hex }) => (color ? [[color, hex]] : [])));
  return {
    colors: [...colours].map(([name, hex]) => ({ name, hex })),
    sizes: [...new Set(variants.flatMap(({ size }) => size || []))],
  };
}

function describeChoice(itemId: number, businessId: number, state: State) {
  const menu = findMenu(state, businessId);
  // If the menu or the item isn't found, the choice keeps only its ids, and image and category
  // stay undefined.
  const item = menu?.find(itemId);
  const category = menu?.categories.find(({ id }) => id === item?.categoryId);
  return {
    id: itemId,
    choice_item_id: itemId,
    ...(item && labelled(item.name)),
    image: item && pictureAddress('item', item.picture),
    global_category: category && { id: category.id, ...labelled(category.name) },
  };
}
