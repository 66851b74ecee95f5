/*
 * Decides whether an item belongs to a category, or two items share one, although the server names
 * categories by ids or texts under many fields. Both sides are reduced to ids compared as text and
 * to names folded by matchKey, and one common id or name is enough. belongsTo and
 * sharesCategoryWith prepare one side and return a test for many items, and an item's keys and the
 * folded texts are remembered between calls.
 */
import { isFilled, isRecord, sourceOf } from '@/core/api/values';
import type { MenuCategory, MenuItem } from '@/core/records/menuItem';
import { perRecord } from '@/core/records/perRecord';
import type { ServerRecord } from '@/core/records/serverRecord';

import { getName, stripEmoji } from '../items/itemNames';
import { normalizeSearchText } from '../search/searchText';

/** The names of a category: one to show, and all by which items may call it. */
export interface CategorySearchNames {
  /**
   * Stripped of emoji and in the asked language. It is also one of the texts that items are
   * matched by.
   */
  display: string;
  name?: unknown;
  name_en?: unknown;
  name_ar?: unknown;
  name_ku?: unknown;
  title?: unknown;
  title_en?: unknown;
  title_ar?: unknown;
  title_ku?: unknown;
  slug?: unknown;
}

export const getCategorySearchNames = (
  category: ServerRecord,
  lang = 'en',
): CategorySearchNames => ({
  display: stripEmoji(getName(category, lang)),
  name: category.name,
  name_en: category.name_en,
  name_ar: category.name_ar,
  name_ku: category.name_ku,
  title: category.title,
  title_en: category.title_en,
  title_ar: category.title_ar,
  title_ku: category.title_ku,
  slug: category.slug,
});

/** The same for many items of one category. */
export function belongsTo(category: MenuCategory, lang = 'en') {
  // Kept as text, since 12 on one side may be '12' on the other.
  const ids = new Set(getCategoryIdCandidates(sourceOf(category)).map(String));
  const texts = new Set(getCategoryTextKeys(sourceOf(category), lang));
  // The sets above are built once per category, so call belongsTo outside a loop over items and
  // reuse what it returns.
  return (menuItem: MenuItem) => {
    const item = sourceOf(menuItem);
    return (
      getItemCategoryIdCandidates(item).some((id) => ids.has(String(id))) ||
      (texts.size > 0 && getItemCategoryTextKeys(item, lang).some((text) => texts.has(text)))
    );
  };
}

/** The same for many items beside one. */
export function sharesCategoryWith(item: MenuItem, lang = 'en') {
  // Read once here; the other item's keys come from the cache after their first use.
  const keys = getMenuItemCategoryKeys(item, lang);
  return (other: MenuItem) =>
    [...getMenuItemCategoryKeys(other, lang)].some((key) => keys.has(key));
}

/**
 * The prefixes keep the two kinds apart, so a category that is named "5" doesn't match the id 5.
 */
export function getMenuItemCategoryKeys(menuItem: MenuItem, lang = 'en') {
  const item = sourceOf(menuItem);
  // Kept for each language because the names depend on it. A record that is changed after its
  // first use here would keep its old keys.
  return (categoryKeysOf(item)[lang] ??= new Set([
    ...getItemCategoryIdCandidates(item).map((id) => `id:${id}`),
    ...getItemCategoryTextKeys(item, lang).map((text) => `text:${text}`),
  ]));
}

/**
 * Starts empty and is filled by getMenuItemCategoryKeys, which relies on getting the same object
 * again for the same record.
 */
const categoryKeysOf = perRecord((_item: ServerRecord): Record<string, Set<string>> => ({}));

/** Reads the values that are there under several names; "category.id" is one inside a record. */
export function filledValues(names: string) {
  // The names are split once, when the reader is made, and not for each record. The trim matters
  // for the lists over several lines: without it their outer line breaks would add empty names.
  const paths = names
    .trim()
    .split(/\s+/)
    .map((name) => name.split('.') as [string, string?]);
  return (record: ServerRecord) => {
    const values: unknown[] = [];
    for (const [name, inner] of paths) {
      const outer = record[name];
      // With "category.id", a category that is plain text or null gives nothing instead of being
      // looked into.
      const value = inner === undefined ? outer : isRecord(outer) ? outer[inner] : undefined;
      if (isFilled(value)) values.push(value);
    }
    return values;
  };
}

export const getCategoryIdCandidates = filledValues(
  'id category_id categoryId global_category_id globalCategoryId',
);

/**
 * The plain id is missing here on purpose of the match: on an item it is the item's own and could
 * equal some category's by chance.
 */
export const getItemCategoryIdCandidates = filledValues(`
  category_id global_category_id categoryId globalCategoryId
  category.id global_category.id globalCategory.id
  sub_category_id subCategoryId sub_category.id subCategory.id
`);

export const getCategoryTextKeys = (category: ServerRecord, lang = 'en') =>
  matchKeys([...Object.values(getCategorySearchNames(category, lang)), ...linkedTexts(category)]);

/**
 * Besides the listed fields, getName reads each nested category record in the asked language,
 * which is how a name that is only among its translations gets matched.
 */
export const getItemCategoryTextKeys = (item: ServerRecord, lang = 'en') =>
  matchKeys([
    ...itemTexts(item),
    ...CATEGORY_RECORDS.flatMap((name) => (isRecord(item[name]) ? getName(item[name], lang) : [])),
  ]);

const linkedTexts = filledValues(
  'category.slug category.name global_category.slug global_category.name',
);

const itemTexts = filledValues(`
  category_slug categorySlug category_name categoryName
  categoryNameEn categoryNameAr categoryNameKu
  category.slug category.name category.name_en category.name_ar category.name_ku
  global_category.slug global_category.name
  global_category.name_en global_category.name_ar global_category.name_ku
  globalCategory.slug globalCategory.name
  sub_category_slug subCategorySlug sub_category_name subCategoryName
  subCategoryNameEn subCategoryNameAr subCategoryNameKu
  sub_category.slug sub_category.name subCategory.slug subCategory.name
`);

const CATEGORY_RECORDS = [
  'category',
  'global_category',
  'globalCategory',
  'sub_category',
  'subCategory',
];

/**
 * Texts that fold to "" are dropped, otherwise an item and a category without names would match
 * each other.
 */
const matchKeys = (texts: unknown[]) => texts.map(matchKey).filter(Boolean);

/** A menu has thousands of items and few categories, so each of their texts is folded once. */
function matchKey(text: unknown) {
  const written = String(text ?? '');
  let key = knownKeys.get(written);
  // Compared with undefined because "" is a valid remembered result, for example of a text that is
  // only emoji.
  if (key === undefined) {
    // Bounds the memory by starting over at 1000 texts; those still in use are just folded again.
    if (knownKeys.size >= 1000) knownKeys.clear();
    knownKeys.set(written, (key = normalizeSearchText(stripEmoji(written))));
  }
  return key;
}

const knownKeys = new Map<string, string>();

// No screen calls what follows yet.

/** Items name their category by an id or by a text, under many names. */
export function itemBelongsToMenuCategory(
  item: MenuItem | null | undefined,
  category: MenuCategory | null | undefined,
  lang = 'en',
) {
  // Builds the category's sets anew at each call, so belongsTo is the better choice for a whole
  // list.
  return !!item && !!category && belongsTo(category, lang)(item);
}

export const itemSharesMenuCategory = (item: MenuItem, other: MenuItem, lang = 'en') =>
  sharesCategoryWith(item, lang)(other);
