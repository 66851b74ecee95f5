import { readEach, readWord, sourceOf } from '@/core/api/records';
import { isExplicitTrue } from '@/core/records/explicitFlags';

import { resolveOwnerItemSelection } from '../records/identity';
import type { OwnCategory, OwnItem } from '../records/ownMenu';
import { amountText, isTypedAmount, readTypedAmount } from '../records/typedAmount';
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

/** What keeps an item from being saved: a field, or a row of its variants. */
export type DraftProblem =
  | { field: 'name' | 'price' | 'category' | 'discount' }
  | { field: 'variant'; client_id: string; part: 'price' | 'stock' };

export function findProblems(draft: ItemDraft, isFashion: boolean): DraftProblem[] {
  const problems: DraftProblem[] = [];
  if (!draft.name.trim()) problems.push({ field: 'name' });
  if (!isTypedAmount(draft.price)) problems.push({ field: 'price' });
  if (!draft.global_category_id) problems.push({ field: 'category' });
  if (draft.discount_type !== 'none' && Number.isNaN(readTypedAmount(draft.discount_value))) {
    problems.push({ field: 'discount' });
  }
  if (!isFashion && !draft.has_variants) return problems;
  for (const row of draft.variants) {
    const { client_id, price, stock } = row;
    if (isBlank(row)) continue;
    // Without a price of its own, a variant would be sold for nothing.
    if (!isTypedAmount(price)) problems.push({ field: 'variant', client_id, part: 'price' });
    if (Number.isNaN(readTypedAmount(stock))) {
      problems.push({ field: 'variant', client_id, part: 'stock' });
    }
  }
  return problems;
}

export const PROBLEM_TEXTS = {
  name: 'menuManagement.itemNameRequired',
  price: 'menuManagement.itemPriceRequired',
  category: 'menuManagement.itemCategoryRequired',
  discount: 'menuManagement.discountRequired',
  variant: 'menuManagement.itemPriceRequired',
} as const;
