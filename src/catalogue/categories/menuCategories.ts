/*
 * Walks a menu of nested categories into one flat list of items and finds a picture for a
 * category. The walk keeps the first occurrence of each item and adds the texts of the place where
 * it was met. These enriched copies are held in a module-wide weak map keyed by the server's item
 * object, so that repeated walks over unchanged data give back the same objects. The picture
 * search reads server records directly and needs no walk.
 */
import { firstListAt, isRecord, sourceOf } from '@/core/api/values';
import type { MenuCategory, MenuItem } from '@/core/records/menuItem';
import type { ServerRecord } from '@/core/records/serverRecord';
import type { AppLanguage } from '@/i18n/languages';

import { readMenuItem } from '../items/readMenuItem';
import { getItemIdentity, isHiddenMenuItem } from '../items/renderableItems';
import { getCategoryFallbackItemImageUri } from '../pictures/imageAddresses';
import { belongsTo, getCategorySearchNames } from './categoryMatching';

/** All items of a menu, each once, as its category shows them. */
export const listMenuItems = (categories: readonly MenuCategory[], language: AppLanguage) =>
  flattenMenuCategories(categories.map(sourceOf), language).map(readMenuItem);

/** The same as the server sent them, with the names of their category. */
export function flattenMenuCategories(
  categories: readonly ServerRecord[] | null | undefined,
  lang = 'en',
) {
  // A map keeps the order in which keys were first set, so this is also the order of the list.
  const items = new Map<string, ServerRecord>();

  // Goes depth first, a category's own items before its children. Only the direct parent is passed
  // on, so in a third level the middle category counts as the category and the innermost as the
  // subcategory.
  function visit(category: ServerRecord, parent?: ServerRecord, parentName = '') {
    const name = getCategorySearchNames(category, lang).display || parentName;
    const texts = parent
      ? categoryTexts(parent, parentName, category, name)
      : categoryTexts(category, name);
    getCategoryItems(category).forEach((item, position) => {
      if (isHiddenMenuItem(item)) return;
      // Without an identity the key is made of category, position and name, such as "10-0-Tea".
      // The position also counts hidden items, as they are skipped only inside the loop.
      const id =
        getItemIdentity(item) ||
        `${category.id ?? 'category'}-${position}-${item.name || item.title || ''}`;
      // The check has to come before the copy is made. Otherwise an item listed in two categories
      // would have its stored copy replaced by that of the second place, and each walk would build
      // new ones.
      if (!items.has(id)) items.set(id, withCategory(item, texts));
    });
    for (const child of getMenuSubCategories(category)) visit(child, category, name);
  }

  for (const category of Array.isArray(categories) ? categories : []) visit(category);
  return [...items.values()];
}

/**
 * Entries that aren't records are dropped, so callers can read fields of each child without
 * checking it.
 */
export const getMenuSubCategories = (category: ServerRecord) =>
  firstListAt(category, ['sub_categories', 'children', 'subCategories']).filter(isRecord);

export const getCategoryItems = (category: ServerRecord) =>
  firstListAt(category, ['items', 'menu_items', 'products']).filter(isRecord);

/**
 * Without a subcategory its id is null and its name empty. Both are falsy, so withCategory can go
 * on to its next source.
 */
function categoryTexts(category: ServerRecord, name: string, sub?: ServerRecord, subName = '') {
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
function withCategory(item: ServerRecord, texts: ReturnType<typeof categoryTexts>): ServerRecord {
  // Joined with ||, so an empty text or a 0 counts as missing. Juice with its own "Fresh" keeps it
  // inside Drinks, while tea, which has none, gets "Drinks".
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
  // The lookup goes by the object itself: an item that arrives as a new object gets a new copy
  // even if its fields are equal.
  const known = copies.get(item);
  if (known && ADDED_FIELDS.every((field) => known[field] === added[field])) return known;
  const copy = { ...item, ...added };
  copies.set(item, copy);
  return copy;
}

/**
 * These must match the keys of the added texts. A key left out here would not be compared, and a
 * change in it alone would leave the old copy in use.
 */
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
const copies = new WeakMap<ServerRecord, ServerRecord>();

/** The picture of a category: its own, else that of its first item with one. */
export function getMenuCategoryThumbImageUris(
  category: MenuCategory,
  items: readonly MenuItem[] = [],
  lang = 'en',
) {
  const uri = category.image ?? findPicture(getCategoryItems(sourceOf(category)));
  if (uri) return [uri];
  const belongs = belongsTo(category, lang);
  // The picture is looked for only in items that belong to the category, and the search ends at
  // the first that has one.
  const lender = items.find((item) => belongs(item) && findPicture([sourceOf(item)]));
  return lender ? [findPicture([sourceOf(lender)])!] : [];
}

function findPicture(items: ServerRecord[]) {
  for (const item of items) {
    const uri = getCategoryFallbackItemImageUri(item);
    if (uri) return uri;
  }
  return null;
}
