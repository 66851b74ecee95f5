import { isFilled, sourceOf } from '@/core/api/values';
import type { MenuCategory, MenuItem } from '@/core/records/menuItem';
import { perRecord } from '@/core/records/perRecord';

import { isDiscountedMenuItem } from '../items/discounts';
import { mergeSearchableItems } from '../search/searchIndex';
import { filledValues, getCategoryIdCandidates } from './categoryMatching';

/** From the ids of the categories, as texts, to their places in the menu. */
type CategoryOrderMap = ReadonlyMap<string, number>;

interface DisplayOrderOptions {
  categoryOrderFirst?: boolean;
  /** Those without a discount stand by category. */
  sortRegularByCategory?: boolean;
}

/** What a page of items was asked for. */
interface FeedSelection {
  categoryId?: unknown;
  subCategoryId?: unknown;
  discounted?: boolean;
  hasQuery?: boolean;
}

export function buildCategoryOrderMap(categories: readonly MenuCategory[]) {
  const order = new Map<string, number>();
  categories.forEach((category, position) => {
    for (const id of getCategoryIdCandidates(sourceOf(category)).map(String)) {
      if (!order.has(id)) order.set(id, position);
    }
  });
  return order;
}

/** Items of categories that the menu doesn't have come last. */
export function getItemCategoryDisplayOrder(item: MenuItem, order: CategoryOrderMap) {
  const id = getPrimaryItemCategoryIdCandidates(sourceOf(item)).find((each) =>
    order.has(String(each)),
  );
  return order.get(String(id)) ?? Number.MAX_SAFE_INTEGER;
}

/** Discounted items first, each half in its order unless the options say otherwise. */
export function orderMenuItemsForDisplay(
  items: readonly MenuItem[],
  order: CategoryOrderMap,
  { categoryOrderFirst = false, sortRegularByCategory = false }: DisplayOrderOptions = {},
) {
  return items
    .map((item) => {
      const discounted = isDiscounted(item);
      const byCategory = categoryOrderFirst || (sortRegularByCategory && !discounted);
      const place = byCategory ? getItemCategoryDisplayOrder(item, order) : 0;
      return { item, discounted, place };
    })
    .sort((a, b) => {
      const byDiscount = Number(b.discounted) - Number(a.discounted);
      return categoryOrderFirst ? a.place - b.place || byDiscount : byDiscount || a.place - b.place;
    })
    .map(({ item }) => item);
}

/** Lists are put in order again with each page that arrives. */
const isDiscounted = perRecord((item: MenuItem) => isDiscountedMenuItem(item));

/** Makes a page ready to follow those before it: each item once, and a selection's offers first. */
export function prepareAllFeedPageForStableMerge(
  items: readonly MenuItem[],
  order: CategoryOrderMap,
  { categoryId, subCategoryId, discounted, hasQuery }: FeedSelection = {},
) {
  const merged = mergeSearchableItems([items]);
  const isSelection = isFilled(categoryId) || isFilled(subCategoryId) || discounted;
  return hasQuery || !isSelection ? merged : orderMenuItemsForDisplay(merged, order);
}

export const getPrimaryItemCategoryIdCandidates = filledValues(`
  category_id business_category_id menu_category_id business_menu_category_id
  categoryId businessCategoryId menuCategoryId businessMenuCategoryId
  category.id business_category.id businessCategory.id menu_category.id menuCategory.id
  business_menu_category.id businessMenuCategory.id
  global_category_id globalCategoryId global_category.id globalCategory.id
`);
