import type { MenuItem } from '@/core/records/menuItem';

import { getItemIdentity, isHiddenMenuItem } from './renderableItems';
import { getItemSearchFieldGroups, getItemSearchFields } from './searchFields';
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
    for (const field of getItemSearchFields(item)) {
      if (suggestions.size >= limit) return [...suggestions.values()];
      const key = normalizeSearchText(field);
      if (key.includes(wanted) && !suggestions.has(key)) suggestions.set(key, field.trim());
    }
  }
  return [...suggestions.values()];
}

/** How well a query finds an item: 120 at best, and 0 when it doesn't. */
export function rankMenuSearchItem(item: MenuItem, query: string) {
  const wanted = normalizeSearchText(query);
  return wanted ? scoreOf(prepareItem(item), wanted) : 0;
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
  };
  let timer = setTimeout(prepareSome);
  return () => clearTimeout(timer);
}

// A few milliseconds on a cheap phone.
const PORTION = 50;

/** The texts of an item in their normalised form, each between two line breaks. */
interface PreparedItem {
  item: MenuItem;
  names: string;
  barcodes: string;
  categories: string;
  others: string;
  /** All of these. Most items of a menu are left aside after one look at it. */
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
    const names = toLines(groups.names);
    const barcodes = toLines(groups.barcodes);
    const categories = categoryLines(groups.categories);
    const others = toLines([...groups.descriptions, ...groups.variants]);
    const all = [names, barcodes, categories, others].join('');
    prepared = { item, names, barcodes, categories, others, all };
    preparedItems.set(item, prepared);
  }
  return prepared;
}

const toLines = (texts: string[]) =>
  texts.length ? `\n${[...new Set(texts)].map(normalizeSearchText).join('\n')}\n` : '';

/** Neighbours in a menu share their category, whose texts are then read once. */
function categoryLines(texts: string[]) {
  const key = texts.join('\n');
  if (key !== lastCategory.key) lastCategory = { key, lines: toLines(texts) };
  return lastCategory.lines;
}

let lastCategory = { key: '', lines: '' };

function rankItems(list: PreparedList, query: string) {
  const { last } = list;
  if (last?.query === query) return last.ranked;
  const candidates = last && query.includes(last.query) ? last.found : list.items;
  const found: PreparedItem[] = [];
  const byScore = new Map(SCORES.map((score) => [score, [] as MenuItem[]]));
  for (const candidate of candidates) {
    const score = scoreOf(candidate, query);
    if (!score) continue;
    found.push(candidate);
    byScore.get(score)!.push(candidate.item);
  }
  const ranked = [...byScore.values()].flat();
  list.last = { query, found, ranked };
  return ranked;
}

const SCORES = [120, 110, 100, 90, 80, 70, 50, 40, 30, 20];

/** A text that starts with the query follows a line break, and one that equals it ends with one. */
function scoreOf({ names, barcodes, categories, others, all }: PreparedItem, query: string) {
  if (!all.includes(query)) return 0;
  const start = `\n${query}`;
  const whole = `\n${query}\n`;
  if (barcodes.includes(start)) return barcodes.includes(whole) ? 120 : 110;
  if (names.includes(start)) return names.includes(whole) ? 100 : 90;
  if (names.includes(query)) return !query.includes(' ') && names.includes(` ${query}`) ? 80 : 70;
  if (categories.includes(query)) return categories.includes(start) ? 50 : 40;
  if (others.includes(query)) return others.includes(start) ? 30 : 20;
  return 0;
}
