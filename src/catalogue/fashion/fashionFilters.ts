/*
 * Narrows and orders a list of clothes by what the customer chose, and tells which choices there
 * are. The controls become one test and one score, and the items that pass are sorted by that
 * score. Sizes and colours come from the item's variant summary, both for the test and for the
 * list of available filters. The fixed size lists serve to check a size against a wearer.
 */
import { firstOf, sourceOf } from '@/core/api/values';
import type { MenuItem } from '@/core/records/menuItem';

import { uniqueValues } from '../options/variants';
import type { WearerType } from '../sizes/fitTerms';
import { FREE_SIZE_VALUE } from '../sizes/freeSize';
import { fashionFilterSizeKey, sizeKey } from '../sizes/sizeLabels';
import { sortFashionSizes } from '../sizes/sizeOrder';
import { toNumber } from '../sizes/typedNumber';
import { getFashionVariantSummary } from './fashionVariants';

/** How a customer wants to see a catalogue of clothes. */
export interface FashionCatalogControls {
  /**
   * Left out, it acts as 'recommend'.
   */
  sort?: 'recommend' | 'popular' | 'price';
  priceDir?: 'asc' | 'desc';
  /** Any of these. */
  sizes?: readonly string[];
  /** Any of these. */
  colors?: readonly string[];
  /** As typed. */
  minPrice?: string | number;
  maxPrice?: string | number;
}

export interface FashionFilterOptions {
  sizes: string[];
  colors: string[];
}

/** The items that pass, in the order that was asked for. */
export function applyFashionCatalogControls(
  items: readonly MenuItem[] = [],
  controls: FashionCatalogControls = {},
) {
  const { score, direction } = orderOf(controls);
  // Each score is worked out once, not in every comparison. The filter gives a new array, so the
  // caller's list keeps its order, and items with equal scores stay in the order they came in.
  return items
    .filter(createFilter(controls))
    .map((item) => ({ item, score: score(item) }))
    .sort((a, b) => direction * (a.score - b.score))
    .map(({ item }) => item);
}

function orderOf({ sort, priceDir }: FashionCatalogControls) {
  if (sort === 'price') {
    return { score: getFashionItemPrice, direction: priceDir === 'desc' ? -1 : 1 };
  }
  // A popularity of 0 falls back to the flags, so a featured item without counts scores 300 here.
  const byPopularity = (item: MenuItem) =>
    getFashionPopularityScore(item) || getFashionRecommendScore(item);
  return { score: sort === 'popular' ? byPopularity : getFashionRecommendScore, direction: -1 };
}

/** Reads the controls once for all items. An item without a readable price passes its bounds. */
function createFilter({ sizes = [], colors = [], minPrice, maxPrice }: FashionCatalogControls) {
  // Chosen sizes go through fashionFilterSizeKey and the item's through sizeKey, so a match needs
  // both to give the same key.
  const sizeKeys = new Set(sizes.map(fashionFilterSizeKey));
  const colorNames = new Set(colors.map((color) => color.toLowerCase()));
  const min = toNumber(minPrice);
  // A maximum of 0 or NaN becomes Infinity, which means no upper bound.
  const max = toNumber(maxPrice) || Infinity;
  return (item: MenuItem) => {
    const price = getFashionItemPrice(item);
    // The bounds are negated because a comparison with NaN is false, so a NaN minimum excludes
    // nothing. An empty choice of sizes or colours lets items through; with both set, an item must
    // match one of each.
    return (
      !(price < min || price > max) &&
      (!sizeKeys.size || getFashionItemSizes(item).some((size) => sizeKeys.has(sizeKey(size)))) &&
      (!colorNames.size ||
        getFashionItemColors(item).some((color) => colorNames.has(color.toLowerCase())))
    );
  };
}

export const getFashionItemSizes = (item: MenuItem) =>
  getFashionVariantSummary(item).sizes.map(({ value }) => value);

export const getFashionItemColors = (item: MenuItem) =>
  getFashionVariantSummary(item).colors.map(({ name }) => name);

export const getFashionItemPrice = (item: MenuItem) => item.final_price ?? 0;

export const getFashionPopularityScore = (item: MenuItem) =>
  Number(firstOf(sourceOf(item), POPULARITY) ?? 0) || 0;

/**
 * The order counts: one field gives the score, and the counts are not added up.
 */
const POPULARITY = [
  'order_count',
  'orders_count',
  'view_count',
  'views_count',
  'reviews_count',
  'rating_count',
  'popularity',
];

/**
 * A featured item with a discount and 40 orders scores 300 + 100 + 40 = 440. The count has no cap,
 * so 350 orders alone outrank a featured item that has none.
 */
export const getFashionRecommendScore = (item: MenuItem) =>
  (item.is_featured ? 300 : 0) +
  (item.is_popular ? 200 : 0) +
  (item.discount_type || item.discount_percent! > 0 ? 100 : 0) +
  getFashionPopularityScore(item);

/** The sizes and colours that some item has. */
export const getAvailableFashionFilters = (
  items: readonly MenuItem[] = [],
): FashionFilterOptions => ({
  sizes: sortFashionSizes(uniqueValues(items.flatMap(getFashionItemSizes))),
  colors: uniqueValues(items.flatMap(getFashionItemColors)),
});

export const WOMEN_FILTER_SIZES = [FREE_SIZE_VALUE, ...'XS S M L XL 2XL 3XL 4XL 5XL'.split(' ')];

export const KIDS_FILTER_SIZES = [
  FREE_SIZE_VALUE,
  ...'NB 0-3M 3-6M 6-9M 9-12M 12-18M 18-24M'.split(' '),
  ...'2Y 3Y 4Y 5Y 6Y 7Y 8Y 9Y 10Y 11Y 12Y 13Y 14Y 15Y 2T 3T 4T 5T'.split(' '),
  ...['Youth XS', 'Youth S', 'Youth M', 'Youth L', 'Youth XL'],
];

/**
 * Adds the 41 whole numbers from 20 to 60.
 */
export const PANTS_FILTER_SIZES = [
  ...KIDS_FILTER_SIZES,
  ...Array.from({ length: 41 }, (_, i) => String(20 + i)),
];

const ALL_FILTER_SIZES = uniqueValues([...WOMEN_FILTER_SIZES, ...PANTS_FILTER_SIZES]);

/** The sizes to choose from. Grown-ups also wear what is cut for children. */
export const getFashionSizesForWearer = (_sizes: readonly string[], wearer: WearerType | '') =>
  wearer === 'Kids' ? KIDS_FILTER_SIZES : ALL_FILTER_SIZES;

/**
 * Without a wearer every size belongs. "32" is in the list for grown-ups but not in the one for
 * children.
 */
export const fashionSizeBelongsToWearer = (size: string, wearer: WearerType | '' = '') =>
  !wearer || fashionSizeIsAvailable(size, getFashionSizesForWearer([], wearer));

/**
 * Both sides go through the same key, so spellings that share a key match. An empty list has no
 * size available.
 */
export const fashionSizeIsAvailable = (size: string, sizes: readonly string[] = []) =>
  sizes.some((other) => fashionFilterSizeKey(other) === fashionFilterSizeKey(size));

// No screen calls what follows yet.

export const itemMatchesFashionFilters = (item: MenuItem, controls: FashionCatalogControls = {}) =>
  createFilter(controls)(item);
