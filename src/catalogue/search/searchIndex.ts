import { sourceOf } from '@/core/api/values';
import type { MenuItem } from '@/core/records/menuItem';
import { inPortions } from '@/core/records/inPortions';
import { perRecord } from '@/core/records/perRecord';
import { foldTexts, type FoldedTexts } from '@/i18n/foldedTexts';

import { getItemIdentity, isHiddenMenuItem } from '../items/renderableItems';
import { getItemSearchFieldGroups } from './searchFields';
import { normalizeSearchText } from './searchText';

export type Items = readonly MenuItem[];

/** One list of several: without hidden items, and with each item once. */
export function mergeSearchableItems(lists: readonly Items[]) {
  const byId = new Map<string, MenuItem>();
  lists.flat().forEach((item, position) => {
    const source = sourceOf(item);
    if (isHiddenMenuItem(source)) return;
    const id = getItemIdentity(source) || `${item.name.en || 'item'}-${position}`;
    if (!byId.has(id)) byId.set(id, item);
  });
  const merged = [...byId.values()];
  mergedLists.add(merged);
  return merged;
}

/** Reads the texts of a menu beside other work, so that the first key press finds them ready. */
export const prepareMenuSearch = (items: Items) =>
  inPortions(items, prepareItem, () => prepareList(items));

/** An item, ready to be searched. */
export interface PreparedItem {
  item: MenuItem;
  names: FoldedTexts;
  barcodes: FoldedTexts;
  categories: FoldedTexts;
  others: FoldedTexts;
  /** The lines of all. Most items of a menu are left aside after one look at them. */
  all: string;
}

export interface PreparedList {
  items: PreparedItem[];
  /** What was found last. Whoever types on looks no further than this. */
  last?: { query: string; found: PreparedItem[]; ranked: MenuItem[] };
}

const mergedLists = new WeakSet<Items>();

export const prepareList = perRecord((items: Items): PreparedList => {
  const merged = mergedLists.has(items) ? items : mergeSearchableItems([items]);
  return { items: merged.map(prepareItem) };
});

export const prepareItem = perRecord((item: MenuItem): PreparedItem => {
  const groups = getItemSearchFieldGroups(item);
  const names = fold(groups.names);
  const barcodes = fold(groups.barcodes);
  const categories = foldCategories(groups.categories);
  const others = fold([...groups.descriptions, ...groups.variants]);
  const all = [names, barcodes, categories, others].map(({ lines }) => lines).join('');
  return { item, names, barcodes, categories, others, all };
});

/** Many items have one name in two fields. */
const fold = (texts: string[]) => foldTexts([...new Set(texts)], normalizeSearchText);

/** Neighbours in a menu share their category, whose texts are then read once. */
function foldCategories(texts: string[]) {
  const key = texts.join('\n');
  if (key !== lastCategory.key) lastCategory = { key, folded: fold(texts) };
  return lastCategory.folded;
}

let lastCategory = { key: '', folded: fold([]) };
