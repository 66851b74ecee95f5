/*
 * Checks the search from the score of a single item up to ranked lists, suggestions and preparing
 * ahead. Items go through readMenuItem first, as the search reads their texts from the record
 * behind them. Some tests search the same array several times on purpose, because a list remembers
 * its last query and what that found.
 */
import { readMenuItem } from '../items/readMenuItem';
import { getMenuSearchSuggestions, rankMenuSearchItem, searchMenuItems } from './menuSearch';
import { mergeSearchableItems, prepareMenuSearch } from './searchIndex';

// The best group that matches sets the score: barcode, name, category, then the rest. A barcode
// counts only from its start, so 26 misses 6261, while 626 scores 110 there and beats the exact
// name's 100. A query with a space can't score as the start of a word, so "n burg" gets 70, like
// "urge" inside a word.
test.each([
  ['٧up', { name: '7UP' }, 100],
  ['Coca-Cola', { name: 'Coca Cola' }, 100],
  ['chicken', { name: 'Chicken Burger' }, 90],
  ['burg', { name: 'Chicken Burger' }, 80],
  ['n burg', { name: 'Chicken Burger' }, 70],
  ['urge', { name: 'Chicken Burger' }, 70],
  ['أرز', { name_ar: 'ارز' }, 100],
  ['شكولاتة', { name: 'شکولاته' }, 100],
  ['عـــلي', { name: 'على' }, 100],
  ['كِتاب', { name: 'كتاب' }, 100],
  ['برنجي كوردي', { name_ku: 'برنجی کوردی' }, 100],
  ['گوشتي مريشك', { name_ku: 'گۆشتی مریشک' }, 100],
  ['هيلكه', { name_ku: 'هێلکە' }, 100],
  ['۶۲۶۱', { barcode: 6261 }, 120],
  ['626', { sku: '6261', name: '626' }, 110],
  ['26', { barcode: '6261' }, 0],
  ['26', { barcode: '6261', name: 'No 26' }, 80],
  ['drink', { categoryName: 'Drinks' }, 50],
  ['hot', { name: 'Tea', sub_category: { name: 'Very hot' } }, 40],
  ['zagros', { brand: 'Zagros' }, 30],
  ['red', { variants: [{ options: [{ value: 'Dark red' }] }] }, 20],
  ['tea', { name: 'Coffee' }, 0],
  [' -!', { name: 'Tea - hot!' }, 0],
])('%s scores %j with %d', (query, item, score) => {
  expect(rankMenuSearchItem(readMenuItem({ ...item }), query)).toBe(score);
});

const burger = readMenuItem({ id: 1, name: 'Chicken Burger', categoryName: 'Chicken' });
const wrap = readMenuItem({ id: 2, name: 'Chicken Wrap', categoryName: 'Chicken' });

test('a barcode beats a name, and equals keep their order', () => {
  const items = [
    readMenuItem({ id: 5, name: '7' }),
    wrap,
    burger,
    readMenuItem({ id: 6, barcode: '7' }),
  ];
  expect(searchMenuItems(items, '7').map(({ id }) => id)).toEqual([6, 5]);
  // Both names start with the word and score 90, so the order of the list decides.
  expect(searchMenuItems(items, 'chicken').map(({ id }) => id)).toEqual([2, 1]);
  expect(searchMenuItems(items, 'chicken', 1)).toEqual([wrap]);
  expect(searchMenuItems(items, '?!')).toEqual([]);
});

test('typing on and deleting find the same as a new search', () => {
  const items = [
    burger,
    wrap,
    readMenuItem({ id: 3, name: 'Chips' }),
    readMenuItem({ id: 4, name: 'Fish', sku: 'chi' }),
  ];
  // Each longer query may search only what the last one found. Going back from "chic" to "chi"
  // must start from the whole list again, or Chips and the sku of Fish would stay lost. The copied
  // array has no last query to build on.
  for (const query of ['c', 'ch', 'chi', 'chic', 'chi', 'chicken w', 'wrap', 'h', 'ch']) {
    expect(searchMenuItems(items, query)).toEqual(searchMenuItems([...items], query));
  }
});

test('lists become one, without what is hidden or there already', () => {
  // Items without an id can't be told to be the same, so both stay. Of two with one id, the first
  // stays.
  const nameless = [readMenuItem({ name: 'Tea' }), readMenuItem({ name: 'Tea' })];
  const copy = readMenuItem({ id: 1, name: 'Copy' });
  const hidden = readMenuItem({ id: 1, name: 'Chicken', is_hidden: true });
  expect(mergeSearchableItems([[burger], [copy, wrap], nameless])).toEqual([
    burger,
    wrap,
    ...nameless,
  ]);
  expect(searchMenuItems([hidden, wrap, wrap], 'chicken')).toEqual([wrap]);
});

test('suggestions are texts of the items found', () => {
  // Texts come item by item, names before categories, and the Chicken that both items share is
  // listed once.
  expect(getMenuSearchSuggestions([burger, wrap], 'chi')).toEqual([
    'Chicken Burger',
    'Chicken',
    'Chicken Wrap',
  ]);
  expect(getMenuSearchSuggestions([burger, wrap], 'CHICKEN', 2)).toHaveLength(2);
  expect(getMenuSearchSuggestions([burger], '...')).toEqual([]);
});

test('a prepared menu is not read again by the first key press', () => {
  jest.useFakeTimers();
  const read = jest.fn(() => 'Tea');
  // The getter counts how often name_ar is read from a record.
  const items = Array.from({ length: 120 }, (_, id) =>
    readMenuItem(Object.defineProperty({ id }, 'name_ar', { get: read, enumerable: true })),
  );
  read.mockClear();
  // Calling what prepareMenuSearch returns stops the work before its timers have read anything.
  prepareMenuSearch(items)();
  jest.runAllTimers();
  expect(read).not.toHaveBeenCalled();

  prepareMenuSearch(items);
  jest.runAllTimers();
  read.mockClear();
  // The limit is raised because the default of 80 would cut the 120 items.
  expect(searchMenuItems(items, 'tea', 200)).toHaveLength(120);
  expect(read).not.toHaveBeenCalled();
  jest.useRealTimers();
});
