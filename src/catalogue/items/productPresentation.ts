/*
 * Decides how an item's sheet is styled by looking for known words in what the item, its business
 * and the menu's settings say of themselves. The texts are joined, normalized and split into
 * words, which are compared with two sets normalized in the same way. The kind that comes out
 * picks a card style. A fashion menu skips the search, and where no word is known the kind is
 * "default", which has no style.
 */
import { sourceOf, valueAt } from '@/core/api/values';
import type { MenuItem } from '@/core/records/menuItem';
import type { ReadRecord } from '@/core/records/serverRecord';

import { normalizeSearchText } from '../search/searchText';

export type ProductPresentationType = 'fashion' | 'food' | 'market' | 'default';

/** How the sheet of an item is dressed for its kind of business. */
export interface ProductPresentationProfile {
  key: ProductPresentationType;
  /** Of the card that holds the item's texts and choices. */
  contentCardStyle?: { borderRadius?: number; marginHorizontal?: number; paddingVertical?: number };
}

/**
 * Either may be null or absent; the kind is then told from the rest.
 */
interface MenuContext {
  business?: ReadRecord | null;
  settings?: ReadRecord | null;
}

export function getProductPresentationProfile(
  item: MenuItem,
  isFashion = false,
  { business, settings }: MenuContext = {},
): ProductPresentationProfile {
  const key = detectProductPresentationType(item, business, settings, isFashion);
  return { key, contentCardStyle: CARD_STYLES[key] };
}

const CARD_STYLES = {
  fashion: { borderRadius: 0, marginHorizontal: 0 },
  food: { paddingVertical: 16 },
  market: { paddingVertical: 16 },
  default: undefined,
};

/** Tells from words of the item, the business and the menu what is sold. */
export function detectProductPresentationType(
  item: MenuItem,
  business?: ReadRecord | null,
  settings?: ReadRecord | null,
  isFashion = false,
): ProductPresentationType {
  if (isFashion) return 'fashion';
  // Paths with a dot reach into the business inside the item's record, while the names for the
  // business and the settings are looked up directly on theirs.
  const texts = [
    ...ITEM_TYPES.map((path) => valueAt(item.source, path)),
    ...BUSINESS_TYPES.map((name) => sourceOf(business)[name]),
    ...SETTINGS_TYPES.map((name) => sourceOf(settings)[name]),
  ];
  // Splits at whatever is neither a letter nor a digit, in any script, so that whole words are
  // compared: "Smart" doesn't count as "mart".
  const words = normalizeProductTypeText(texts.filter(Boolean).join(' ')).split(/[^\p{L}\p{N}]+/u);
  // The order decides when both sets match: a "Coffee shop" is food, although "shop" is a market
  // word.
  if (words.some((word) => FOOD_WORDS.has(word))) return 'food';
  return words.some((word) => MARKET_WORDS.has(word)) ? 'market' : 'default';
}

/** The words of a type, such as "fast food" for "Fast-Food". */
export const normalizeProductTypeText = normalizeSearchText;

/**
 * Names count as much as types do, so a single known word in a business name settles the kind.
 */
const ITEM_TYPES = [
  'business_type',
  'businessType',
  'menu_type',
  'menuType',
  'template',
  'business_template',
  'category_slug',
  'categorySlug',
  'category_name',
  'categoryName',
  'global_category_slug',
  'globalCategorySlug',
  'global_category_name',
  'globalCategoryName',
  'business.category',
  'business.category_slug',
  'business.name',
];
const BUSINESS_TYPES = ['business_type', 'category', 'category_slug', 'category_name', 'name'];
const SETTINGS_TYPES = ['template', 'menu_type', 'business_type'];

/**
 * Runs while the module loads, so it has to stay below normalizeProductTypeText. Lists are split
 * at single spaces, and an entry is one word: a phrase would be taken apart.
 */
const wordSet = (words: string) => new Set(words.split(' ').map(normalizeProductTypeText));

const FOOD_WORDS = wordSet(
  'restaurant food meal burger pizza sandwich cafe coffee drink juice kitchen ' +
    'مطعم مقهى كافيه کافێ خواردن ڕێستۆرانت رێستۆرانت',
);
const MARKET_WORDS = wordSet(
  'market mart palvo grocery supermarket shop store ماركت مارکت مارکێت بازار',
);

/**
 * An empty or null preference gives "cover".
 */
export const getSmartImageResizeMode = <Mode extends string>({
  preferredMode,
}: {
  presentationType?: ProductPresentationType;
  mode?: string;
  preferredMode?: Mode | null;
}) => preferredMode || 'cover';
