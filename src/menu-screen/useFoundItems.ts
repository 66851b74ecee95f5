import { belongsTo } from '@/catalogue/categories/categoryMatching';
import { listMenuItems } from '@/catalogue/categories/menuCategories';
import { isDiscountedMenuItem } from '@/catalogue/items/discounts';
import { isFoundByName, searchMenuItems } from '@/catalogue/search/menuSearch';
import { mergeSearchableItems } from '@/catalogue/search/searchIndex';
import type { MenuCategory, MenuItem } from '@/core/records/menuItem';
import { useLocale } from '@/i18n/LocaleProvider';

import { isSameId, type MenuBrowsing, type Selection } from './useMenuBrowsing';
import type { MenuFeed } from './useMenuFeed';

/**
 * While something is searched for, what is called so comes first: at once what the app itself knows,
 * and then what the server finds on its first page; those behind it find their places taken. Whatever
 * was suggested stands there as well, but nothing that only shares a category of that name, or milk
 * would come before eggs.
 */
export function useFoundItems(
  feed: MenuFeed,
  { search, selection }: MenuBrowsing,
  categories: readonly MenuCategory[],
): MenuFeed {
  const { locale } = useLocale();
  const { query, found = [] } = search;
  if (!query) return feed;
  const known = mergeSearchableItems([found, listMenuItems(categories, locale), feed.firstItems]);
  const own = searchMenuItems(known, query).filter(createFilter(selection, categories));
  const named = own.filter((item) => found.includes(item) || isFoundByName(item, query));
  const isAllThereIs = !named.length && !feed.items.length && !feed.isPending;
  // The server's records are newer.
  const newest = new Map(feed.items.map((item) => [String(item.id), item]));
  const first = (isAllThereIs ? own : named).map((item) => newest.get(String(item.id)) ?? item);
  const items = mergeSearchableItems([first, feed.items]);
  return { ...feed, items, total: Math.max(feed.total, items.length) };
}

function createFilter(
  { categoryId, discounted }: Selection,
  categories: readonly MenuCategory[],
): (item: MenuItem) => boolean {
  const category = categories.find(({ id }) => isSameId(id, categoryId));
  const isInCategory = category ? belongsTo(category) : () => true;
  return (item) => isInCategory(item) && (!discounted || isDiscountedMenuItem(item));
}
