import { sourceOf } from '@/core/api/values';
import type { Id } from '@/core/records/serverRecord';

import { findOwnCategory, getItemCategoryIdentityValues } from './identity';
import type { OwnCategory, OwnItem } from './ownMenu';

/**
 * Changes an item in every category that lists it. Whatever doesn't change stays the same record, so
 * that only the rows of this item are drawn anew.
 */
export const updateMenuCategoriesItem = (
  categories: OwnCategory[],
  itemId: Id,
  update: (item: OwnItem) => OwnItem,
) =>
  changeItems(categories, itemId, (items) =>
    items.map((item) => (isItem(item, itemId) ? update(item) : item)),
  );

export const removeMenuCategoriesItem = (categories: OwnCategory[], itemId: Id) =>
  changeItems(categories, itemId, (items) => items.filter((item) => !isItem(item, itemId)));

/** Puts an item that was saved in its place: where it is listed, or at the end of its category. */
export function putMenuCategoriesItem(categories: OwnCategory[], item: OwnItem) {
  const ids = getItemCategoryIdentityValues(sourceOf(item));
  const target = findOwnCategory(categories, ids);
  const isAtHome = target?.items.some((one) => isItem(one, item.id!));
  if (isAtHome || !target) return updateMenuCategoriesItem(categories, item.id!, () => item);
  return removeMenuCategoriesItem(categories, item.id!).map((category) =>
    category.key === target.key ? { ...category, items: [...category.items, item] } : category,
  );
}

function changeItems(
  categories: OwnCategory[],
  itemId: Id,
  change: (items: OwnItem[]) => OwnItem[],
) {
  const lists = ({ items }: OwnCategory) => items.some((item) => isItem(item, itemId));
  if (!categories.some(lists)) return categories;
  return categories.map((category) =>
    lists(category) ? { ...category, items: change(category.items) } : category,
  );
}

export const isItem = ({ id }: OwnItem, itemId: Id) => String(id) === String(itemId);
