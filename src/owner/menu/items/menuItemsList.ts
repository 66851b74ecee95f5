/*
 * Turns the menu, an open place and a search into the rows that ItemsTab draws. listMenuEntries
 * chooses by the level that is open, and matchesIn makes the test for the items of a category.
 * Both look for the lowercased query in one long text per record, which wordsOf joins from the
 * fields of the server's record. So a search also finds names in other languages, and codes that
 * the list doesn't show.
 */
import { firstText, readEach, sourceOf, valueAt } from '@/core/api/values';
import { perRecord } from '@/core/records/perRecord';
import type { ServerRecord } from '@/core/records/serverRecord';
import type { AppLanguage } from '@/i18n/languages';

import { menuItemMatchesSubCategory } from '../records/identity';
import type { OwnCategory, OwnItem, OwnSubCategory } from '../records/ownMenu';

/** A row of the owner's list. */
export type MenuItemsListEntry =
  | { type: 'category'; id: string; category: OwnCategory }
  | { type: 'subcategory'; id: string; subCategory: OwnSubCategory; itemCount: number }
  | { type: 'item'; id: string; item: OwnItem; category: OwnCategory };

/** Where in the menu the owner looks. */
export interface Place {
  category?: OwnCategory;
  subCategory?: OwnSubCategory;
}

/** The categories; in one of them its items, then its parts; in a part only its items. */
export function listMenuEntries(
  categories: readonly OwnCategory[],
  { category, subCategory }: Place,
  search: string,
  language: AppLanguage,
): MenuItemsListEntry[] {
  // '  Tea ' becomes 'tea'. An empty search needs no case of its own, because any text includes
  // the empty string.
  const query = search.trim().toLowerCase();
  if (!category) {
    return categories
      .filter(
        (one) =>
          getCategorySearchText(one).includes(query) ||
          one.items.some(matchesIn(one, query, language)),
      )
      .map((one) => ({ type: 'category', id: `items-category-${one.key}`, category: one }));
  }
  const matches = matchesIn(category, query, language);
  // Takes the prefix first and gives back the function for map. Item 5 becomes 'items-item-5' or
  // 'items-category-item-5', depending on the kind of list.
  const toRow = (prefix: string) => (item: OwnItem) => ({
    type: 'item' as const,
    id: `${prefix}-${item.id}`,
    item,
    category,
  });
  // A category without parts is listed like a part: its items and nothing else.
  if (subCategory || !category.sub_categories.length) {
    const items = subCategory ? itemsOf(category, subCategory) : category.items;
    return items.filter(matches).map(toRow('items-item'));
  }
  // A part without items is left out even when nothing is searched. itemCount is taken before the
  // search: a part with 8 items of which one matches still says 8.
  const parts = category.sub_categories.flatMap((sub): MenuItemsListEntry[] => {
    const items = itemsOf(category, sub);
    const found = getCategorySearchText(sub).includes(query) || items.some(matches);
    const row = { type: 'subcategory' as const, subCategory: sub, itemCount: items.length };
    return items.length && found ? [{ ...row, id: `items-subcategory-${sub.key}` }] : [];
  });
  // itemsOf picks from this same category.items, so an item of a part is listed here and also
  // counted on the card of its part.
  return [...category.items.filter(matches).map(toRow('items-category-item')), ...parts];
}

const itemsOf = (category: OwnCategory, subCategory: OwnSubCategory) =>
  category.items.filter((item) =>
    menuItemMatchesSubCategory(sourceOf(item), sourceOf(subCategory)),
  );

/** Also finds the items of a category by its name. */
function matchesIn({ name }: OwnCategory, query: string, language: AppLanguage) {
  // Worked out once per category, not once per item. If the name holds the query, all its items
  // pass without a look at their own words.
  const categoryMatches = name[language].toLowerCase().includes(query);
  return (item: OwnItem) =>
    categoryMatches || getMenuItemSearchText(sourceOf(item)).includes(query);
}

const NAMES = ['name', 'name_ar', 'name_ku'];

export const getMenuItemSearchText = perRecord((item: ServerRecord) =>
  wordsOf(item, [
    ...NAMES,
    ...['title', 'title_ar', 'title_ku', 'barcode', 'sku'],
    ...['category_name', 'sub_category_name', 'subCategoryName'],
  ]),
);

export const getCategorySearchText = perRecord((category: OwnSubCategory) => {
  const record = sourceOf(category);
  // The words of the parts are in here too, so a search for the name of a part finds its category
  // at the top of the menu.
  return [
    wordsOf(record, [...NAMES, 'slug', 'icon', 'parent.name', 'group.name', 'menu_group']),
    ...readEach(record.sub_categories, (sub) => wordsOf(sub, [...NAMES, 'slug', 'icon'])),
  ].join(' ');
});

/**
 * A code can come as a number: 12345 is made into '12345' first, so that '234' finds it. Fields
 * without a text are dropped before joining.
 */
const wordsOf = (record: ServerRecord, paths: readonly string[]) =>
  paths
    .map((path) => valueAt(record, path))
    .map((word) => (typeof word === 'number' ? String(word) : firstText(word)))
    .filter(Boolean)
    .join(' ')
    .toLowerCase();
