import { firstListAt, isRecord } from '@/core/api/records';
import type { MenuCategory, MenuItem } from '@/core/records/menuItem';

import { toList } from '../items/fields';
import { getItemIdentity, isHiddenMenuItem } from '../items/renderableItems';
import {
  getCategoryFallbackItemImageUri,
  getMenuCategoryDirectImageUri,
} from '../pictures/imageAddresses';
import { belongsTo, getCategorySearchNames } from './categoryMatching';

export const getMenuSubCategories = (category: MenuCategory | null | undefined) =>
  firstListAt(category, ['sub_categories', 'children']) as MenuCategory[];

/** All items of a menu, each once, with the names of its category. */
export function flattenMenuCategories(
  categories: readonly MenuCategory[] | null | undefined,
  lang = 'en',
) {
  const items = new Map<string, MenuItem>();

  function visit(category: MenuCategory, parent?: MenuCategory, parentName = '') {
    const name = getCategorySearchNames(category, lang).display || parentName;
    const texts = parent
      ? categoryTexts(parent, parentName, category, name)
      : categoryTexts(category, name);
    getCategoryItems(category).forEach((item, position) => {
      if (!item || isHiddenMenuItem(item)) return;
      const id =
        getItemIdentity(item) ||
        `${category.id ?? 'category'}-${position}-${item.name || item.title || ''}`;
      if (!items.has(id)) items.set(id, withCategory(item, texts));
    });
    for (const child of getMenuSubCategories(category)) visit(child, category, name);
  }

  for (const category of Array.isArray(categories) ? categories : []) visit(category);
  return [...items.values()];
}

const getCategoryItems = (category: MenuCategory) =>
  firstListAt(category, ['items', 'menu_items', 'products']) as (MenuItem | null)[];

function categoryTexts(category: MenuCategory, name: string, sub?: MenuCategory, subName = '') {
  return {
    categoryId: category.id,
    categoryName: name,
    categoryNameEn: category.name_en || category.name,
    categoryNameAr: category.name_ar,
    categoryNameKu: category.name_ku,
    subCategoryId: sub?.id ?? null,
    subCategoryName: subName,
    subCategoryNameEn: sub?.name_en || sub?.name,
    subCategoryNameAr: sub?.name_ar,
    subCategoryNameKu: sub?.name_ku,
  };
}

/** What an item says of itself holds over what its place in the menu says. */
function withCategory(item: MenuItem, texts: ReturnType<typeof categoryTexts>): MenuItem {
  const added = {
    categoryId: item.category_id || item.global_category_id || texts.categoryId,
    categoryName: item.categoryName || texts.categoryName,
    categoryNameEn: item.categoryNameEn || texts.categoryNameEn,
    categoryNameAr: item.categoryNameAr || texts.categoryNameAr,
    categoryNameKu: item.categoryNameKu || texts.categoryNameKu,
    subCategoryId: item.sub_category_id || item.subCategoryId || texts.subCategoryId,
    subCategoryName:
      item.subCategoryName ||
      texts.subCategoryName ||
      nameOf(item.sub_category) ||
      nameOf(item.subCategory) ||
      '',
    subCategoryNameEn: item.subCategoryNameEn || texts.subCategoryNameEn,
    subCategoryNameAr: item.subCategoryNameAr || texts.subCategoryNameAr,
    subCategoryNameKu: item.subCategoryNameKu || texts.subCategoryNameKu,
  };
  const known = copies.get(item);
  if (known && ADDED_FIELDS.every((field) => known[field] === added[field])) return known;
  const copy = { ...item, ...added };
  copies.set(item, copy);
  return copy;
}

const ADDED_FIELDS = [
  'categoryId',
  'categoryName',
  'categoryNameEn',
  'categoryNameAr',
  'categoryNameKu',
  'subCategoryId',
  'subCategoryName',
  'subCategoryNameEn',
  'subCategoryNameAr',
  'subCategoryNameKu',
] as const;

const nameOf = (record: unknown) => (isRecord(record) ? record.name : undefined);

// An item that didn't change keeps its copy, with all that was prepared for it, and isn't drawn anew.
const copies = new WeakMap<MenuItem, MenuItem>();

/** The picture of a category: its own, else that of its first item with one. */
export function getMenuCategoryThumbImageUris(
  category: MenuCategory,
  items: readonly MenuItem[] = [],
  lang = 'en',
) {
  const uri =
    getMenuCategoryDirectImageUri(category) ??
    firstPicture(toList(category.items)) ??
    firstPicture(items, belongsTo(category, lang));
  return uri ? [uri] : [];
}

function firstPicture(items: readonly MenuItem[], counts: (item: MenuItem) => boolean = Boolean) {
  for (const item of items) {
    const uri = counts(item) && getCategoryFallbackItemImageUri(item);
    if (uri) return uri;
  }
  return null;
}
