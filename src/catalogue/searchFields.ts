/*
 * Reads the searchable texts off a menu item and sorts them into groups, with case and letters
 * left as they were written. Lists of field names say what belongs to a group, and one reader
 * takes those fields from the item, its nested category records and its variants. Those lists are
 * declared below the arrow function that uses them, which works because they are read when it is
 * called, after the module has loaded.
 */
import { isRecord } from '@/core/api/records';
import type { MenuItem } from '@/core/records/menuItem';
import { ensureArray } from '@/i18n/utilities';

/** The texts by which an item can be found, as they are written. */
export interface SearchFieldGroups {
  names: string[];
  barcodes: string[];
  categories: string[];
  /**
   * The brand fields are read into this group too.
   */
  descriptions: string[];
  variants: string[];
}

export const getItemSearchFieldGroups = (item: MenuItem): SearchFieldGroups => ({
  names: textsOf(item, NAMES),
  barcodes: textsOf(item, CODES),
  categories: [
    ...textsOf(item, CATEGORY_NAMES),
    ...textsOf(item.category, ['name', 'name_ar', 'name_ku', 'title']),
    ...textsOf(item, SUB_CATEGORY_NAMES),
    ...textsOf(item.sub_category, ['name', 'name_ar', 'name_ku']),
    ...textsOf(item.subCategory, ['name', 'name_ar', 'name_ku']),
  ],
  descriptions: textsOf(item, DESCRIPTIONS),
  variants: ensureArray(item.variants).flatMap((variant) =>
    [
      ...textsOf(variant, VARIANT_TEXTS),
      ...ensureArray(isRecord(variant) && variant.options).flatMap((option) =>
        textsOf(option, ['value', 'label', 'name']),
      ),
    ].flatMap((text) => text.trim() || []),
  ),
});

/** All of them in one list, the names first. */
export function getItemSearchFields(item: MenuItem) {
  const { names, barcodes, categories, descriptions, variants } = getItemSearchFieldGroups(item);
  return [...names, ...barcodes, ...categories, ...descriptions, ...variants];
}

/**
 * Called while the module loads, so it has to stand above the lists built with it. The field
 * 'name' gives name, name_en, name_ar and name_ku.
 */
const inAllLanguages = (field: string) => [field, `${field}_en`, `${field}_ar`, `${field}_ku`];

const NAMES = [...inAllLanguages('name'), ...inAllLanguages('title')];
/**
 * Record keys are case-sensitive, so both spellings of sku are listed; an item that has both
 * yields both texts.
 */
const CODES = ['barcode', 'sku', 'SKU', 'code'];
const CATEGORY_NAMES = ['categoryName', 'categoryNameEn', 'categoryNameAr', 'categoryNameKu'];
const SUB_CATEGORY_NAMES = [
  'subCategoryName',
  'subCategoryNameEn',
  'subCategoryNameAr',
  'subCategoryNameKu',
];
const DESCRIPTIONS = [...inAllLanguages('description'), 'brand', 'brand_name', 'brandName'];
const VARIANT_TEXTS = [
  'label',
  'label_ar',
  'label_ku',
  'name',
  'name_ar',
  'name_ku',
  'size',
  'color',
];

function textsOf(record: unknown, names: readonly string[]) {
  const texts: string[] = [];
  // A category that is missing or is no record adds no texts, so callers can spread the result
  // without a check.
  if (!isRecord(record)) return texts;
  for (const name of names) {
    const value = record[name];
    // Numbers are turned into text, so a barcode stored as 12345 can be found as '12345'. The
    // number 0 and an empty string are falsy and dropped, while the text '0' stays.
    if (value && (typeof value === 'string' || typeof value === 'number'))
      texts.push(String(value));
  }
  return texts;
}
