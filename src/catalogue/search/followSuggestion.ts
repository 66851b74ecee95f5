import { sourceOf } from '@/core/api/values';
import type { MenuCategory, MenuItem } from '@/core/records/menuItem';
import type { Id } from '@/core/records/serverRecord';

import { getCategoryTextKeys } from '../categories/categoryMatching';
import { rankMenuSearchItem, searchMenuItems } from './menuSearch';
import { normalizeSearchText } from './searchText';

/** Where a suggestion leads. */
export type Suggested =
  | { categoryId: Id; subCategoryId: Id | null }
  /** The items that it was made from, the best first. */
  | { query: string; found: MenuItem[] };

/** A suggestion is the name of a category, or one of the texts of the known items. */
export function followSuggestion(
  suggestion: string,
  known: readonly MenuItem[],
  categories: readonly MenuCategory[],
): Suggested {
  const found = searchMenuItems(known, suggestion);
  // What an item itself is called leads to that item.
  const isOfItem = !!found[0] && rankMenuSearchItem(found[0], suggestion) >= OWN_NAME;
  const category = isOfItem ? null : findCategory(normalizeSearchText(suggestion), categories);
  return category ?? { query: suggestion, found };
}

const OWN_NAME = 100;

function findCategory(name: string, categories: readonly MenuCategory[]) {
  const isCalledSo = (category: MenuCategory) =>
    !!category.id && getCategoryTextKeys(sourceOf(category)).includes(name);
  const whole = categories.find(isCalledSo);
  if (whole) return { categoryId: whole.id!, subCategoryId: null };
  for (const { id, sub_categories } of categories) {
    const part = sub_categories.find(isCalledSo);
    if (id && part) return { categoryId: id, subCategoryId: part.id! };
  }
  return null;
}
