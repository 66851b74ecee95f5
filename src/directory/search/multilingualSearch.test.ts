import {
  filterAndRankSearch,
  getNameSuggestionFields,
  getSearchSuggestions,
  rankSearchItem,
} from './multilingualSearch';

const named = (...names: string[]) => names.map((name) => ({ name }));

test.each([
  ['مكتبه', ['مكتبة']],
  ['كتاب', ['کتاب']],
  ['علي', ['على', 'علی']],
  ['احمد', ['أحمد']],
  ['اسلام', ['إسلام']],
  ['grill  house', ['Grill House']],
])('%s finds %j', (query, names) => {
  const records = named('Bakery', ...names);
  expect(filterAndRankSearch(records, query)).toEqual(records.slice(1));
});

test.each([
  ['٣', '3 Brothers'],
  ['كِتاب', 'كتاب'],
  ['   ', 'Grill'],
])('%j does not find %s', (query, name) => {
  expect(rankSearchItem({ name }, query)).toBe(0);
});

test('records that start with the query come first, in their order', () => {
  const [grand, one, kebab, tea] = named('Grand pizza', 'Pizza one', 'Kebab', 'Tea');
  const records = [grand!, one!, { ...kebab!, description: 'no pizza' }, tea!];
  const names = (query: string) => filterAndRankSearch(records, query).map(({ name }) => name);
  expect(names(' PIZZA ')).toEqual(['Pizza one', 'Grand pizza', 'Kebab']);
  expect(names(' ')).toEqual(['Grand pizza', 'Pizza one', 'Kebab', 'Tea']);
  expect(
    filterAndRankSearch(records, 'tea', ({ name }) => (name === 'Kebab' ? ['Tea'] : [])),
  ).toEqual([records[2], records[3]]);
});

test.each([
  [{ barcode: 626123 }, 2],
  [{ name_translations: { ckb: '626' } }, 2],
  [{ cats: [{ categories: { name: 'Route 626' } }] }, 1],
  [{ category: { slug: 'at-626' }, categories: { name: '626' } }, 1],
  // A business's own list of categories is found through `cats`.
  [{ categories: [{ name: '626' }] }, 0],
  [null, 0],
])('the fields of %j score %d', (record, score) => {
  expect(rankSearchItem(record, '626')).toBe(score);
});

test('suggestions come once each, as first written, those that complete the query first', () => {
  const records = [
    { name: 'Big pizza', description: 'A pizza place' },
    { name: 'Pizza ' },
    { name: 'Kebab' },
    { name: 'pizza', category: { name: 'Pizzerias' } },
  ];
  const options = { getSuggestionFields: getNameSuggestionFields };
  expect(getSearchSuggestions('PIZZ', records, options)).toEqual([
    'Pizza',
    'Pizzerias',
    'Big pizza',
  ]);
  expect(getSearchSuggestions('pizz', records, { limit: 2 })).toEqual(['Pizza', 'Pizzerias']);
  expect(getSearchSuggestions('k', records, { getExtraFields: () => ['Kitchen'] })).toEqual([
    'Kitchen',
    'Kebab',
  ]);
  expect(getSearchSuggestions(' ', records)).toEqual([]);
});

test('typing on reads no record again', () => {
  const read = jest.fn(() => 'Pizza');
  const record = Object.defineProperty({}, 'name', { get: read, enumerable: true });
  rankSearchItem(record, 'p');
  read.mockClear();
  expect(rankSearchItem(record, 'pi')).toBe(2);
  expect(read).not.toHaveBeenCalled();
});
