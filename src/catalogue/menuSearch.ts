import type { MenuItem } from '@/core/records/menuItem';
import { foldTexts, type FoldedTexts } from '@/i18n/foldedTexts';

import { getItemIdentity, isHiddenMenuItem } from './renderableItems';
import { getItemSearchFieldGroups } from './searchFields';
import { normalizeSearchText } from './searchText';

type Items = readonly (MenuItem | null | undefined)[];

/** The items that a query finds, the best first. */
export function searchMenuItems(items: Items = [], query = '', limit = 80) {
  const wanted = normalizeSearchText(query);
  return wanted ? rankItems(prepareList(items), wanted).slice(0, limit) : [];
}

/** Texts of the items found that continue or contain the query. */
export function getMenuSearchSuggestions(items: Items = [], query = '', limit = 6) {
  const wanted = normalizeSearchText(query);
  const suggestions = new Map<string, string>();
  for (const item of searchMenuItems(items, wanted, 40)) {
    const { names, barcodes, categories, others } = prepareItem(item);
    for (const { texts, keys } of [names, barcodes, categories, others]) {
      for (let i = 0; i < keys.length; i++) {
        if (suggestions.size >= limit) return [...suggestions.values()];
        const key = keys[i]!;
        if (key.includes(wanted) && !suggestions.has(key)) suggestions.set(key, texts[i]!.trim());
      }
    }
  }
  return [...suggestions.values()];
}

/** How well a query finds an item: 120 at best, and 0 when it doesn't. */
export function rankMenuSearchItem(item: MenuItem, query: string) {
  const wanted = normalizeSearchText(query);
  return wanted ? scoreOf(prepareItem(item), describeQuery(wanted)) : 0;
}

/** One list of several: without hidden items, and with each item once. */
export function mergeSearchableItems(lists: readonly Items[]) {
  const byId = new Map<string, MenuItem>();
  lists.flat().forEach((item, position) => {
    if (!item || isHiddenMenuItem(item)) return;
    const id = getItemIdentity(item) || `${item.name || item.title || 'item'}-${position}`;
    if (!byId.has(id)) byId.set(id, item);
  });
  const merged = [...byId.values()];
  mergedLists.add(merged);
  return merged;
}

/**
 * Reads the texts of a menu in small portions beside other work, so that the first key press finds
 * them ready. What it returns stops it.
 */
export function prepareMenuSearch(items: readonly MenuItem[]) {
  let next = 0;
  const prepareSome = () => {
    for (const end = next + PORTION; next < end && next < items.length; next++) {
      prepareItem(items[next]!);
    }
    if (next < items.length) timer = setTimeout(prepareSome);
    else prepareList(items);
  };
  let timer = setTimeout(prepareSome);
  return () => clearTimeout(timer);
}

// A few milliseconds on a cheap phone.
const PORTION = 50;

interface PreparedItem {
  item: MenuItem;
  names: FoldedTexts;
  barcodes: FoldedTexts;
  categories: FoldedTexts;
  others: FoldedTexts;
  /** The lines of all. Most items of a menu are left aside after one look at them. */
  all: string;
}

interface PreparedList {
  items: PreparedItem[];
  /** What was found last. Whoever types on looks no further than this. */
  last?: { query: string; found: PreparedItem[]; ranked: MenuItem[] };
}

// Kept for as long as the items and the lists themselves, which nobody changes.
const preparedItems = new WeakMap<MenuItem, PreparedItem>();
const preparedLists = new WeakMap<Items, PreparedList>();
const mergedLists = new WeakSet<Items>();

function prepareList(items: Items) {
  let prepared = preparedLists.get(items);
  if (!prepared) {
    const merged = mergedLists.has(items) ? (items as MenuItem[]) : mergeSearchableItems([items]);
    prepared = { items: merged.map(prepareItem) };
    preparedLists.set(items, prepared);
  }
  return prepared;
}

function prepareItem(item: MenuItem) {
  let prepared = preparedItems.get(item);
  if (!prepared) {
    const groups = getItemSearchFieldGroups(item);
    const names = fold(groups.names);
    const barcodes = fold(groups.barcodes);
    const categories = foldCategories(groups.categories);
    const others = fold([...groups.descriptions, ...groups.variants]);
    const all = [names, barcodes, categories, others].map(({ lines }) => lines).join('');
    prepared = { item, names, barcodes, categories, others, all };
    preparedItems.set(item, prepared);
  }
  return prepared;
}

/** Many items have one name in two fields. */
const fold = (texts: string[]) => foldTexts([...new Set(texts)], normalizeSearchText);

/** Neighbours in a menu share their category, whose texts are then read once. */
function foldCategories(texts: string[]) {
  const key = texts.join('\n');
  if (key !== lastCategory.key) lastCategory = { key, folded: fold(texts) };
  return lastCategory.folded;
}

let lastCategory = { key: '', folded: fold([]) };

function rankItems(list: PreparedList, query: string) {
  const { last } = list;
  if (last?.query === query) return last.ranked;
  const candidates = last && query.startsWith(last.query) ? last.found : list.items;
  const found: PreparedItem[] = [];
  const byScore = new Map(SCORES.map((score) => [score, [] as MenuItem[]]));
  const wanted = describeQuery(query);
  for (const candidate of candidates) {
    const score = scoreOf(candidate, wanted);
    if (!score) continue;
    found.push(candidate);
    byScore.get(score)!.push(candidate.item);
  }
  const ranked = [...byScore.values()].flat();
  list.last = { query, found, ranked };
  return ranked;
}

const SCORES = [120, 110, 100, 90, 80, 70, 50, 40, 30, 20];

const describeQuery = (query: string) => ({
  query,
  atStart: `\n${query}`,
  asWhole: `\n${query}\n`,
  // Several words never count as one.
  atWord: query.includes(' ') ? null : ` ${query}`,
});

function scoreOf(
  { names, barcodes, categories, others, all }: PreparedItem,
  { query, atStart, asWhole, atWord }: ReturnType<typeof describeQuery>,
) {
  if (!all.includes(query)) return 0;
  if (barcodes.lines.includes(atStart)) return barcodes.lines.includes(asWhole) ? 120 : 110;
  if (names.lines.includes(atStart)) return names.lines.includes(asWhole) ? 100 : 90;
  if (atWord && names.lines.includes(atWord)) return 80;
  if (names.lines.includes(query)) return 70;
  if (categories.lines.includes(query)) return categories.lines.includes(atStart) ? 50 : 40;
  if (others.lines.includes(query)) return others.lines.includes(atStart) ? 30 : 20;
  return 0;
}
