/*
 * Collects the texts by which an item is found from its server record, in groups, so that a match
 * in a name can count for more than one in a description. Every group passes through toTexts,
 * which drops what is neither text nor number. Nothing is normalised here, so the texts can still
 * be shown as suggestions.
 */
import { readEach, readRecord, sourceOf } from '@/core/api/values';
import type { MenuItem } from '@/core/records/menuItem';
import type { ServerRecord } from '@/core/records/serverRecord';

/** The texts by which an item can be found, as they are written. */
interface SearchFieldGroups {
  names: string[];
  /**
   * Stock codes count as barcodes too, and numbers become texts: 6261 gives "6261".
   */
  barcodes: string[];
  categories: string[];
  /**
   * Brands are among them.
   */
  descriptions: string[];
  variants: string[];
}

/** Each field is named in full: reading them by their names in a list takes ten times as long. */
export function getItemSearchFieldGroups(menuItem: MenuItem): SearchFieldGroups {
  const item = sourceOf(menuItem);
  const category = readRecord(item.category);
  // The record may use either spelling. Both are read, so a name sent under both appears twice.
  const subCategories = [readRecord(item.sub_category), readRecord(item.subCategory)];
  return {
    names: toTexts([
      item.name,
      item.name_en,
      item.name_ar,
      item.name_ku,
      item.title,
      item.title_en,
      item.title_ar,
      item.title_ku,
    ]),
    barcodes: toTexts([item.barcode, item.sku, item.SKU, item.code]),
    categories: toTexts([
      item.categoryName,
      item.categoryNameEn,
      item.categoryNameAr,
      item.categoryNameKu,
      category.name,
      category.name_ar,
      category.name_ku,
      category.title,
      item.subCategoryName,
      item.subCategoryNameEn,
      item.subCategoryNameAr,
      item.subCategoryNameKu,
      ...subCategories.flatMap(({ name, name_ar, name_ku }) => [name, name_ar, name_ku]),
    ]),
    descriptions: toTexts([
      item.description,
      item.description_en,
      item.description_ar,
      item.description_ku,
      item.brand,
      item.brand_name,
      item.brandName,
    ]),
    variants: readEach(item.variants, variantTexts)
      .flat()
      .flatMap((text) => text.trim() || []),
  };
}

/**
 * A variant's options add their own texts after its own: an option with the value "Dark red" gives
 * just that. Blank texts are dropped later, by the caller.
 */
const variantTexts = (variant: ServerRecord) =>
  toTexts([
    variant.label,
    variant.label_ar,
    variant.label_ku,
    variant.name,
    variant.name_ar,
    variant.name_ku,
    variant.size,
    variant.color,
    ...readEach(variant.options, ({ value, label, name }) => [value, label, name]).flat(),
  ]);

/** All of them in one list, the names first. */
export function getItemSearchFields(item: MenuItem) {
  const { names, barcodes, categories, descriptions, variants } = getItemSearchFieldGroups(item);
  return [...names, ...barcodes, ...categories, ...descriptions, ...variants];
}

/**
 * Keeps order and duplicates. Zero and empty values fall out, but a text of mere spaces stays.
 */
function toTexts(values: unknown[]) {
  const texts: string[] = [];
  for (const value of values) {
    if (value && (typeof value === 'string' || typeof value === 'number'))
      texts.push(String(value));
  }
  return texts;
}
