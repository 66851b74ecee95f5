import { isRecord, readEach, toList } from '@/core/api/values';
import type { ServerRecord } from '@/core/records/serverRecord';

import { getAnyName } from '../items/itemNames';
import { getItemIdentity } from '../items/renderableItems';

const BUSINESS_IDS = ['id', 'business_id', 'slug'];
const CATEGORY_IDS = ['id', 'category_id', 'categoryId'];
const ITEM_LISTS = ['items', 'menu_items', 'products'];
const CATEGORY_LISTS = ['children', 'sub_categories', 'subCategories'];

/** Marks categories that the app made up until the server's arrive. */
const MADE_UP = ['_isFallbackCategory', '_isHomeCategoryFallback', '_temporary'];

/** Whether an answer is a menu that can be shown, and kept for the next time. */
export function isValidMenuOverview(value: unknown): value is ServerRecord {
  if (!isRecord(value)) return false;
  const { business, settings } = value;
  const categories = toList(value.categories);
  return (
    (!business || isNamed(business, BUSINESS_IDS)) &&
    categories.every(isValidCategory) &&
    (!!business || !!settings || categories.length > 0)
  );
}

/**
 * The menu in an answer, without the items and categories that lack a name or an id: nobody could
 * order them, and one of them must not close the whole menu.
 */
export function takeMenuOverview(answer: ServerRecord): ServerRecord {
  const menu = isRecord(answer) ? keepNamed(answer, ['categories']) : answer;
  if (!isValidMenuOverview(menu)) throw new Error('Invalid menu overview cache shape');
  return menu;
}

function keepNamed<T extends ServerRecord>(record: T, categoryLists: string[]): T {
  const lists: ServerRecord = {};
  for (const name of ITEM_LISTS) {
    if (Array.isArray(record[name])) lists[name] = record[name].filter(isValidItem);
  }
  for (const name of categoryLists) {
    if (!Array.isArray(record[name])) continue;
    lists[name] = readEach(record[name], (category) => category)
      .filter((category) => isNamed(category, CATEGORY_IDS))
      .map((category) => keepNamed(category, CATEGORY_LISTS));
  }
  return { ...record, ...lists };
}

/** Every category below some, each before its own sub-categories. */
export const listCategories = (categories: unknown): ServerRecord[] =>
  readEach(categories, (category) => [
    category,
    ...CATEGORY_LISTS.flatMap((name) => listCategories(category[name])),
  ]).flat();

const isValidCategory = (category: unknown): boolean =>
  isRecord(category) &&
  isNamed(category, CATEGORY_IDS) &&
  !MADE_UP.some((flag) => category[flag]) &&
  ITEM_LISTS.every((name) => toList(category[name]).every(isValidItem)) &&
  CATEGORY_LISTS.every((name) => toList(category[name]).every(isValidCategory));

const isValidItem = (item: unknown) =>
  isRecord(item) && !!getItemIdentity(item) && !!getAnyName(item);

const isNamed = (record: unknown, ids: string[]) =>
  isRecord(record) && ids.some((name) => record[name]) && !!getAnyName(record);
