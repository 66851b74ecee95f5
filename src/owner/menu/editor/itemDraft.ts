import { readWord, sourceOf } from '@/core/api/values';
import { isExplicitTrue } from '@/core/records/explicitFlags';
import type { Id } from '@/core/records/serverRecord';

import { findOwnCategory, resolveOwnerItemSelection } from '../records/identity';
import { isItem } from '../records/menuChanges';
import type { OwnCategory, OwnItem } from '../records/ownMenu';
import { amountText } from '../records/typedAmount';
import type { VariantChanges } from '../variants/variantChanges';
import { NO_PICTURES, picturesOf, type PicturesDraft } from './itemPictures';

/** What the form of an item holds, with its texts as they were typed. */
export interface ItemDraft {
  /** None before the server has the item. */
  itemId?: Id;
  /** It is hidden until all of it is saved, and to be shown then. */
  is_awaited?: boolean;
  name: string;
  name_ar: string;
  name_ku: string;
  price: string;
  description: string;
  description_ar: string;
  description_ku: string;
  /** Ids of the menu's own category, and of its part; "" for none. */
  place: { category: string; part: string };
  discount: { type: 'none' | 'percent' | 'fixed'; value: string };
  is_featured: boolean;
  is_hidden: boolean;
  has_variants: boolean;
  sort_order: string;
  barcode: string;
  /** Over those that are stored. */
  variants: VariantChanges;
  pictures: PicturesDraft;
}

/** What is left of it once the server has the item itself: its variants, and what waits for them. */
export const leftOf = (typed: Partial<ItemDraft>): Partial<ItemDraft> =>
  Object.fromEntries(Object.entries(typed).filter(([field]) => FOLLOWING.includes(field)));

const FOLLOWING = ['is_awaited', 'has_variants', 'variants', 'discount'];

export const newItemDraft = (isFashion: boolean): ItemDraft => ({
  name: '',
  name_ar: '',
  name_ku: '',
  price: '',
  description: '',
  description_ar: '',
  description_ku: '',
  place: { category: '', part: '' },
  discount: { type: 'none', value: '' },
  is_featured: false,
  is_hidden: false,
  has_variants: isFashion,
  sort_order: '1',
  barcode: '',
  variants: {},
  pictures: NO_PICTURES,
});

/** An item as it is stored. */
export function draftOf(
  item: OwnItem,
  categories: readonly OwnCategory[],
  isFashion: boolean,
): ItemDraft {
  const source = sourceOf(item);
  const text = (field: string) => (typeof source[field] === 'string' ? source[field] : '');
  return {
    name: text('name'),
    name_ar: text('name_ar'),
    name_ku: text('name_ku') || text('name_ckb'),
    price: amountText(source.price ?? 0),
    description: text('description'),
    description_ar: text('description_ar'),
    description_ku: text('description_ku') || text('description_ckb'),
    place: findPlace(item, categories),
    discount: {
      type: item.discount_type === 'fixed' ? 'fixed' : item.discount_type ? 'percent' : 'none',
      value: amountText(source.discount_value ?? 0),
    },
    is_featured: isExplicitTrue(source.is_featured),
    is_hidden: item.is_hidden,
    has_variants: isFashion || isExplicitTrue(source.has_variants),
    sort_order: String(Number(source.sort_order) || 1),
    barcode: readWord(source.barcode),
    variants: {},
    pictures: picturesOf(source),
  };
}

/** Some items name no category that the menu has, and are listed in one all the same. */
function findPlace(item: OwnItem, categories: readonly OwnCategory[]): ItemDraft['place'] {
  const home = categories.find(({ items }) => items.some((one) => isItem(one, item.id!)));
  const { parentId, subId } = resolveOwnerItemSelection(sourceOf(item), categories.map(sourceOf));
  const category = findOwnCategory(categories, parentId) ? parentId : home?.id;
  return { category: category ?? parentId, part: subId };
}
