import type { MenuItem } from '@/core/records/menuItem';

import {
  type Items,
  prepareItem,
  type PreparedItem,
  type PreparedList,
  prepareList,
} from './searchIndex';
import { normalizeSearchText } from './searchText';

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

/**
 * Whether an item is called so, or has that barcode. In the middle of a word it is another one: the
 * Arabic for "eggs" is a part of "white".
 */
export const isFoundByName = (item: MenuItem, query: string) =>
  rankMenuSearchItem(item, query) >= (normalizeSearchText(query).includes(' ') ? IN_NAME : AT_WORD);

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

const AT_WORD = 80;
const IN_NAME = 70;
const SCORES = [120, 110, 100, 90, AT_WORD, IN_NAME, 50, 40, 30, 20];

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
  if (atWord && names.lines.includes(atWord)) return AT_WORD;
  if (names.lines.includes(query)) return IN_NAME;
  if (categories.lines.includes(query)) return categories.lines.includes(atStart) ? 50 : 40;
  if (others.lines.includes(query)) return others.lines.includes(atStart) ? 30 : 20;
  return 0;
}
