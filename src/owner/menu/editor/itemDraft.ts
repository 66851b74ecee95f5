import { getItemChoices } from '@/catalogue/items/itemChoices';
import { isRequiredOptionGroup, setsPrice } from '@/catalogue/options/itemOptions';
import { readEach, readRecord, readWord, sourceOf } from '@/core/api/values';
import { isExplicitTrue } from '@/core/records/explicitFlags';

import { resolveOwnerItemSelection } from '../records/identity';
import type { OwnCategory, OwnItem } from '../records/ownMenu';
import { amountText, readTypedAmount } from '../records/typedAmount';
import {
  dedupeFashionVariants,
  emptyVariant,
  hydrateVariant,
  isBlank,
  type VariantDraft,
} from '../variants/variantDraft';
import { NO_PICTURES, picturesOf, type PicturesDraft } from './itemPictures';

/** What the form of an item holds, with its texts as they were typed. */
export interface ItemDraft {
  name: string;
  name_ar: string;
  name_ku: string;
  price: string;
  description: string;
  description_ar: string;
  description_ku: string;
  /** Ids of the menu's own categories; "" for none. */
  global_category_id: string;
  sub_category_id: string;
  discount_type: 'none' | 'percent' | 'fixed';
  discount_value: string;
  is_featured: boolean;
  is_hidden: boolean;
  has_variants: boolean;
  sort_order: string;
  barcode: string;
  variants: VariantDraft[];
  pictures: PicturesDraft;
}

export const newItemDraft = (isFashion: boolean): ItemDraft => ({
  name: '',
  name_ar: '',
  name_ku: '',
  price: '',
  description: '',
  description_ar: '',
  description_ku: '',
  global_category_id: '',
  sub_category_id: '',
  discount_type: 'none',
  discount_value: '',
  is_featured: false,
  is_hidden: false,
  has_variants: isFashion,
  sort_order: '1',
  barcode: '',
  variants: [emptyVariant()],
  pictures: NO_PICTURES,
});

/** The item as it is now, listed in one of the categories. */
export function draftOf(
  item: OwnItem,
  category: OwnCategory | undefined,
  categories: readonly OwnCategory[],
  isFashion: boolean,
): ItemDraft {
  const source = sourceOf(item);
  const listed = { ...source, _catId: category && sourceOf(category).id };
  const { parentId, subId } = resolveOwnerItemSelection(listed, categories.map(sourceOf));
  const variants = isFashion
    ? dedupeFashionVariants(readEach(source.variants, (variant) => variant))
    : readEach(source.variants, hydrateVariant);
  const text = (field: string) => (typeof source[field] === 'string' ? source[field] : '');
  return {
    name: text('name'),
    name_ar: text('name_ar'),
    name_ku: text('name_ku') || text('name_ckb'),
    price: amountText(source.price ?? 0),
    description: text('description'),
    description_ar: text('description_ar'),
    description_ku: text('description_ku') || text('description_ckb'),
    global_category_id: parentId,
    sub_category_id: subId,
    discount_type:
      item.discount_type === 'fixed' ? 'fixed' : item.discount_type ? 'percent' : 'none',
    discount_value: amountText(source.discount_value ?? 0),
    is_featured: isExplicitTrue(source.is_featured),
    is_hidden: item.is_hidden,
    has_variants: isFashion || isExplicitTrue(source.has_variants),
    sort_order: String(Number(source.sort_order) || 1),
    barcode: readWord(source.barcode),
    variants: variants.length ? variants : [emptyVariant()],
    pictures: picturesOf(source),
  };
}

/** Whether a new item is what was typed, as its name and price tell: the server has given it an id. */
export const isDraftOf = ({ source, price }: OwnItem, typed: Partial<ItemDraft> | null) =>
  price === (findLowestPrice(typed ?? {}) ?? readTypedAmount(typed?.price ?? '')) &&
  readWord(readRecord(source).name) === typed?.name?.trim();

/** Customers choose what is in a combo, or options, and are asked for no variant there. */
export const takesVariants = (item?: OwnItem) =>
  !item ||
  (!item.is_combo && !item.has_option_groups && !getItemChoices(item).option_groups.length);

/**
 * The lowest price of what customers choose from, and have to. Nothing where somebody pays the
 * item's own price: for a combo, without variants, or for one that has no price of its own.
 */
export function findLowestPrice(draft: Partial<ItemDraft>, item?: OwnItem) {
  const prices = takesVariants(item) ? variantPrices(draft) : portionPrices(item!);
  return prices.length && !prices.includes(0) ? Math.min(...prices) : undefined;
}

const variantPrices = ({ has_variants, variants = [] }: Partial<ItemDraft>) =>
  (has_variants === false ? [] : variants)
    .filter((row) => !isBlank(row))
    .map(({ price }) => readTypedAmount(price) ?? NaN)
    .filter(Number.isFinite);

function portionPrices(item: OwnItem) {
  const portions = getItemChoices(item).option_groups.find(
    (group) => setsPrice(group) && isRequiredOptionGroup(group),
  );
  return item.is_combo || !portions ? [] : portions.options.map(({ price }) => price);
}

/** Lists, cards and "Add to Cart" show the item's price, so it has to be one that can be paid. */
export function withLowestPrice(draft: ItemDraft, item?: OwnItem): ItemDraft {
  const lowest = findLowestPrice(draft, item);
  return lowest === undefined ? draft : { ...draft, price: String(lowest) };
}
