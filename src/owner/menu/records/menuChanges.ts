import type { Id } from '@/core/records/serverRecord';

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
