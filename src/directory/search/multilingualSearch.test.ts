/*
 * Pins down which spellings the directory search treats as equal, how it ranks records, and which
 * texts it suggests. Ranking and suggestions rest on the same folded texts, where a text that
 * starts with the query beats one that only contains it. The last test guards the cache of those
 * texts.
 */
import {
  filterAndRankSearch,
  getNameSuggestionFields,
  getSearchSuggestions,
  rankSearchItem,
} from './multilingualSearch';

/**
 * Keeps the given object itself as `source`; a later test compares by identity.
 */
const read = (...rows: { name: string }[]) => rows.map((source) => ({ source }));
const named = (...names: string[]) => read(...names.map((name) => ({ name })));

test.each([
  ['مكتبه', ['مكتبة']],
  ['كتاب', ['کتاب']],
  ['علي', ['على', 'علی']],
  ['احمد', ['أحمد']],
  ['اسلام', ['إسلام']],
  ['grill  house', ['Grill House']],
])('%s finds %j', (query, names) => {
  // Bakery stands first and must drop out, while the rest keep their order.
  const records = named('Bakery', ...names);
  expect(filterAndRankSearch(records, query)).toEqual(records.slice(1));
});

// Folding leaves Arabic digits and vowel marks as they are, and a blank query is trimmed to
// nothing, which scores 0.
test.each([
  ['٣', '3 Brothers'],
  ['كِتاب', 'كتاب'],
  ['   ', 'Grill'],
])('%j does not find %s', (query, name) => {
  expect(rankSearchItem({ source: { name } }, query)).toBe(0);
});

test('records that start with the query come first, in their order', () => {
  const kebab = { name: 'Kebab', description: 'no pizza' };
  const records = read({ name: 'Grand pizza' }, { name: 'Pizza one' }, kebab, { name: 'Tea' });
  const names = (query: string) =>
    filterAndRankSearch(records, query).map(({ source }) => source.name);
  // Only "Pizza one" starts with the query and scores 2. The other two contain it, Kebab through
  // its description, and keep the order of the list.
  expect(names(' PIZZA ')).toEqual(['Pizza one', 'Grand pizza', 'Kebab']);
  expect(names(' ')).toEqual(['Grand pizza', 'Pizza one', 'Kebab', 'Tea']);
  const extraFields = ({ source }: { source: unknown }) => (source === kebab ? ['Tea'] : []);
  // The extra text lifts Kebab to 2, level with Tea, so the order of the list decides.
  expect(filterAndRankSearch(records, 'tea', extraFields)).toEqual([records[2], records[3]]);
});

// Numbers are searched as text, so 626123 starts with 626. In the fourth row `category` hides
// `categories`: "at-626" gives 1, where the hidden name would have given 2.
test.each([
  [{ barcode: 626123 }, 2],
  [{ name_translations: { ckb: '626' } }, 2],
  [{ cats: [{ categories: { name: 'Route 626' } }] }, 1],
  [{ category: { slug: 'at-626' }, categories: { name: '626' } }, 1],
  // A business's own list of categories is found through `cats`.
  [{ categories: [{ name: '626' }] }, 0],
  [null, 0],
])('the fields of %j score %d', (record, score) => {
  expect(rankSearchItem({ source: record }, '626')).toBe(score);
});

test('suggestions come once each, as first written, those that complete the query first', () => {
  const records = [
    { name: 'Big pizza', description: 'A pizza place' },
    { name: 'Pizza ' },
    { name: 'Kebab' },
    { name: 'pizza', category: { name: 'Pizzerias' } },
  ].map((source) => ({ source }));
  const options = { getSuggestionFields: getNameSuggestionFields };
  // "Pizza " and "pizza" fold to one key, so the first is kept, trimmed. The description isn't
  // offered, as only name fields are read here.
  expect(getSearchSuggestions('PIZZ', records, options)).toEqual([
    'Pizza',
    'Pizzerias',
    'Big pizza',
  ]);
  // The limit cuts after ranking, so both places go to texts that start with the query.
  expect(getSearchSuggestions('pizz', records, { limit: 2 })).toEqual(['Pizza', 'Pizzerias']);
  // Each record yields Kitchen, but its key counts once. It comes before Kebab because the first
  // record already brings it.
  expect(getSearchSuggestions('k', records, { getExtraFields: () => ['Kitchen'] })).toEqual([
    'Kitchen',
    'Kebab',
  ]);
  expect(getSearchSuggestions(' ', records)).toEqual([]);
});

test('typing on reads no record again', () => {
  const readName = jest.fn(() => 'Pizza');
  const source = Object.defineProperty({}, 'name', { get: readName, enumerable: true });
  rankSearchItem({ source }, 'p');
  readName.mockClear();
  // The wrapper object is new but `source` is the same, and the folded texts are kept by source.
  // The longer query is therefore answered without the getter.
  expect(rankSearchItem({ source }, 'pi')).toBe(2);
  expect(readName).not.toHaveBeenCalled();
});
