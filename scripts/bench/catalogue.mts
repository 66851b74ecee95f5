/**
 * What the rules of a menu cost in Node, over a supermarket of 3,000 items: each key press in its
 * search box, beside two search libraries on the same texts; a poll that brings nothing new; and
 * all that is made ready when the menu comes.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { setFlagsFromString } from 'node:v8';
import { runInNewContext } from 'node:vm';

import Fuse from 'fuse.js';
import MiniSearch from 'minisearch';

import { grocery } from '../../local-backend/data/menus/grocery';
import type { CategorySeed, ItemSeed } from '../../local-backend/data/menus/seed';
import { inAllLanguages } from '../../local-backend/translations';
import type { MenuItem } from '../../src/core/records/menuItem';
import type { ServerRecord } from '../../src/core/records/serverRecord';
import { median, printTable } from '../figures';

// Read when the catalogue is imported; no picture is fetched here.
process.env.EXPO_PUBLIC_API_HOST = 'http://localhost';
const { mergeMenuAvailabilityOverview } = await import('../../src/catalogue/hours/availability');
const { buildCategoryOrderMap, orderMenuItemsForDisplay } =
  await import('../../src/catalogue/categories/displayOrder');
const { readMenuCategory } = await import('../../src/catalogue/categories/readMenuCategory');
const { listMenuItems } = await import('../../src/catalogue/categories/menuCategories');
const { getMenuSearchSuggestions, searchMenuItems } =
  await import('../../src/catalogue/search/menuSearch');
const { prepareMenuSearch } = await import('../../src/catalogue/search/searchIndex');
const { getItemSearchFieldGroups } = await import('../../src/catalogue/search/searchFields');
const { normalizeSearchText } = await import('../../src/catalogue/search/searchText');

/** Typed letter by letter, each into an empty box. */
const WORDS = ['milk', 'zagros tea', 'rice 5', 'حليب', 'شاي', 'شیر', 'نان', '626', 'anar', 'soap'];
const ROUNDS = 9;
/** How much a text of each kind counts in the libraries. */
const WEIGHTS = { names: 3, barcodes: 4, categories: 1 };

// What an earlier run left behind is none of the next one's cost.
setFlagsFromString('--expose-gc');
const collectGarbage = runInNewContext('gc') as () => void;

const menu = buildMenu();
const items = listMenuItems(menu.categories.map(readMenuCategory), 'en');
const documents = items.map(toDocument);
const availability = items.map(({ id, is_available_now, available_again_at }) => ({
  id,
  is_available_now,
  available_again_at,
}));

prepareMenuSearch(items);
await wait(1000);
printTable([
  timeKeyPresses('Ziruzi, with suggestions', (query) => {
    searchMenuItems(items, query);
    getMenuSearchSuggestions(items, query);
  }),
  timeKeyPresses('minisearch, with suggestions', createMiniSearch()),
  timeKeyPresses('fuse.js, without', createFuse()),
]);

console.log();
printTable([
  time('A poll that brings nothing new', () => {
    const reply = structuredClone({ settings: menu.settings, availability });
    return () => {
      if (mergeMenuAvailabilityOverview(menu, reply) !== menu) throw new Error('The menu changed');
    };
  }),
  time('All that is made ready for a menu', () => {
    const sent = structuredClone(menu);
    return () => {
      const categories = sent.categories.map(readMenuCategory);
      const order = buildCategoryOrderMap(categories);
      searchMenuItems(orderMenuItemsForDisplay(listMenuItems(categories, 'en'), order), 'a');
    };
  }),
]);

/** As the server sends it, with all items of each category. */
function buildMenu() {
  let id = 0;
  const toItem = ({ name, price, picture }: ItemSeed) => ({
    id: ++id,
    ...inAllLanguages('name', name),
    price,
    final_price: price,
    barcode: `626${String(id).padStart(10, '0')}`,
    image_url: `pictures/item/${picture}.svg`,
    is_available_now: true,
    available_again_at: null,
  });
  const toCategory = ({
    name,
    items,
    subCategories = [],
  }: Omit<CategorySeed, 'icon'>): ServerRecord => ({
    id: ++id,
    ...inAllLanguages('name', name),
    items: items.map(toItem),
    sub_categories: subCategories.map(toCategory),
  });
  return {
    business: { id: 1 },
    settings: { currency: 'IQD', is_open_now: true },
    categories: grocery(3000).categories.map(toCategory),
  };
}

/** The texts by which the app finds an item, in the same normalised form, for the libraries. */
function toDocument(item: MenuItem, id: number) {
  const { names, barcodes, categories } = getItemSearchFieldGroups(item);
  const fold = (texts: string[]) => [...new Set(texts.map(normalizeSearchText))].join(' ');
  return { id, names: fold(names), barcodes: fold(barcodes), categories: fold(categories) };
}

function createMiniSearch() {
  const index = new MiniSearch({ fields: Object.keys(WEIGHTS) });
  index.addAll(documents);
  const options = { prefix: true, boost: WEIGHTS, combineWith: 'AND' } as const;
  return (query: string) => {
    index.search(normalizeSearchText(query), options).slice(0, 80);
    index.autoSuggest(normalizeSearchText(query), options).slice(0, 6);
  };
}

function createFuse() {
  const keys = Object.entries(WEIGHTS).map(([name, weight]) => ({ name, weight }));
  const index = new Fuse(documents, { keys, ignoreLocation: true, threshold: 0.2 });
  return (query: string) => index.search(normalizeSearchText(query), { limit: 80 });
}

/** Each key press counts with its middle time of several rounds, the very first one apart. */
function timeKeyPresses(name: string, press: (query: string) => unknown) {
  const queries = WORDS.flatMap((word) => Array.from(word, (_, i) => word.slice(0, i + 1)));
  const first = timeOnce(() => press(queries[0]!));
  const rounds = Array.from({ length: ROUNDS }, () =>
    queries.map((query) => timeOnce(() => press(query))),
  );
  const times = queries.map((_, i) => median(rounds.map((round) => round[i]!)));
  return { 'a key press': name, ...describe(times), first: inMilliseconds(first) };
}

/** Each run gets data of its own, as if it had just come. */
function time(name: string, prepare: () => () => void) {
  const times = Array.from({ length: 15 }, () => {
    const run = prepare();
    collectGarbage();
    return timeOnce(run);
  });
  return { '': name, ...describe(times) };
}

function timeOnce(run: () => unknown) {
  const start = performance.now();
  run();
  return performance.now() - start;
}

function describe(times: number[]) {
  return { median: inMilliseconds(median(times)), worst: inMilliseconds(Math.max(...times)) };
}

function inMilliseconds(time: number) {
  return `${time.toFixed(2)} ms`;
}
