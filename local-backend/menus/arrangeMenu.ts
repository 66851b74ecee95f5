/*
 * Derives the lists of a menu from its items: what customers see, what each category and
 * sub-category holds, and the lookup by id. Sorting comes first, and both filtering and grouping
 * keep that order, so every list follows the items' positions.
 */
import type { Menu, MenuCategory, MenuItem } from './menu';

/** What the categories hold follows from the items, which know where they belong. */
export function arrangeMenu(menu: Omit<Menu, 'items' | 'find'>): Menu {
  // Sorts a copy, since sort would otherwise reorder the given menu in place.
  const allItems = [...menu.allItems].sort((one, other) => one.position - other.position);
  const items = allItems.filter(({ isHidden, isDeleted }) => !isHidden && !isDeleted);
  const byCategory = groupBy(items, ({ categoryId }) => categoryId);
  const bySubCategory = groupBy(items, ({ subCategoryId }) => subCategoryId);
  // Holds all items, so find also returns hidden and deleted ones.
  const byId = new Map(allItems.map((item) => [item.id, item]));
  const fill = (category: MenuCategory): MenuCategory => ({
    ...category,
    items: byCategory.get(category.id) ?? [],
    subCategories: category.subCategories.map((sub) => ({
      ...sub,
      items: bySubCategory.get(sub.id) ?? [],
    })),
  });
  return {
    ...menu,
    categories: menu.categories.map(fill),
    items,
    allItems,
    find: (id) => byId.get(id),
  };
}

function groupBy<Key>(items: MenuItem[], keyOf: (item: MenuItem) => Key) {
  const groups = new Map<Key, MenuItem[]>();
  for (const item of items) {
    const group = groups.get(keyOf(item));
    if (group) group.push(item);
    else groups.set(keyOf(item), [item]);
  }
  return groups;
}
