import { readEach, sourceOf, valueAt } from '@/core/api/values';
import type { ServerRecord } from '@/core/records/serverRecord';
import type { AppLanguage } from '@/i18n/languages';

import type { OwnCategory } from './ownMenu';

// The server names the category of an item in many ways, and a category itself by several ids. They
// belong together when any two of them are the same, as number or as text.

type Source = ServerRecord | null | undefined;

/** All values that say something, as texts; lists among them are opened. */
export const getIdentityValues = (...values: unknown[]) =>
  values
    .flat()
    .filter((value) => value !== null && value !== undefined && value !== '')
    .map(String);

export const hasSharedIdentity = (one: readonly string[], other: readonly string[]) =>
  one.some((value) => other.includes(value));

export const getCategoryIdentityValues = (category: Source) => valuesAt(category, CATEGORY_IDS);

export const getSubCategoryIdentityValues = (subCategory: Source) =>
  valuesAt(subCategory, SUB_CATEGORY_IDS);

export const getItemCategoryIdentityValues = (item: Source) =>
  valuesAt(item, [
    ...OWNER_CATEGORY_IDS,
    'global_category_id',
    'globalCategoryId',
    'global_category.id',
    'previewCategoryIds',
  ]);

export const getItemSubCategoryIdentityValues = (item: Source) =>
  valuesAt(item, ITEM_SUB_CATEGORY_IDS);

export const getOwnerItemCategoryId = (item: Source): string | undefined =>
  valuesAt(item, OWNER_CATEGORY_IDS)[0];

export const getOwnerItemSubCategoryId = (item: Source): string | undefined =>
  valuesAt(item, ITEM_SUB_CATEGORY_IDS)[0];

export function findCategoryByIdentity(
  categories: readonly ServerRecord[] | null | undefined,
  value: unknown,
) {
  const wanted = getIdentityValues(value);
  return (
    categories?.find((category) =>
      hasSharedIdentity(getCategoryIdentityValues(category), wanted),
    ) ?? null
  );
}

/** The category of a menu that has one of some ids. */
export function findOwnCategory(categories: readonly OwnCategory[], ids: unknown) {
  const found = findCategoryByIdentity(categories.map(sourceOf), ids);
  return categories.find((category) => sourceOf(category) === found);
}

/** How a category and its part are called, such as "Drinks · Juices". */
export function nameOfPlace(
  categories: readonly OwnCategory[],
  [category, part]: readonly (string | undefined)[],
  language: AppLanguage,
) {
  const found = findOwnCategory(categories, category);
  const sub = found?.sub_categories.find(({ id }) => id === part);
  return [found, sub].flatMap((one) => one?.name[language] ?? []).join(' · ');
}

/** The parts of a category, wherever the server puts them. */
export function getMenuSubCategories(category: Source): ServerRecord[] {
  const names = ['sub_categories', 'subcategories', 'subCategories', 'children'];
  return readEach(
    names.map((name) => category?.[name]).find((list) => list != null),
    (sub) => sub,
  );
}

/** The ids of the category and of its part to which an item belongs; "" for none. */
export function resolveOwnerItemSelection(item: Source, categories: readonly ServerRecord[] = []) {
  if (!item) return { parentId: '', subId: '' };
  const subIds = getItemSubCategoryIdentityValues(item);
  for (const category of categories) {
    const sub = getMenuSubCategories(category).find((one) =>
      hasSharedIdentity(getSubCategoryIdentityValues(one), subIds),
    );
    if (sub) return { parentId: idText(category.id), subId: idText(sub.id) };
  }
  const category = findCategoryByIdentity(categories, getItemCategoryIdentityValues(item));
  if (category) return { parentId: idText(category.id), subId: '' };
  return {
    parentId: getOwnerItemCategoryId(item) ?? idText(item.global_category_id),
    subId: getOwnerItemSubCategoryId(item) ?? '',
  };
}

/** Whether an item belongs to a part of its category: by an id, else by the part's name. */
export function menuItemMatchesSubCategory(item: ServerRecord, subCategory: ServerRecord) {
  const ids = valuesAt(subCategory, ['id', 'sub_category_id', 'category_id', 'global_category_id']);
  if (hasSharedIdentity(ids, getItemSubCategoryIdentityValues(item))) return true;
  const [name] = valuesAt(item, ITEM_SUB_CATEGORY_NAMES);
  const [own] = valuesAt(subCategory, ['name_en', 'name']);
  return !!name?.trim() && fold(name) === fold(own ?? '');
}

const OWNER_CATEGORY_IDS = [
  '_catId',
  '_categoryId',
  '_business_category_id',
  'resolved_business_category_id',
  'resolved_category_id',
  'business_category_id',
  'category_id',
  'category.id',
  'business_category.id',
];
const ITEM_SUB_CATEGORY_IDS = [
  'resolved_sub_category_id',
  'sub_category_id',
  'subCategoryId',
  'sub_category.id',
  'subCategory.id',
];
const ITEM_SUB_CATEGORY_NAMES = [
  'sub_category_name',
  'subCategoryName',
  'sub_category.name',
  'subCategory.name',
];
const CATEGORY_IDS = [
  'id',
  'category_id',
  'business_category_id',
  'resolved_business_category_id',
  'global_category_id',
  'globalCategoryId',
  'global_category.id',
  'mapped_global_category_ids',
];
const SUB_CATEGORY_IDS = [
  'id',
  'sub_category_id',
  'resolved_sub_category_id',
  'subCategoryId',
  'mapped_sub_category_ids',
  'mapped_global_category_ids',
  'global_category_id',
];

const valuesAt = (record: Source, paths: readonly string[]) =>
  getIdentityValues(...paths.map((path) => valueAt(record, path)));

const idText = (id: unknown) => String(id ?? '');
const fold = (name: string) => name.trim().toLowerCase();
