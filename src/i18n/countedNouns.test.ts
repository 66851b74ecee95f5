/*
 * Checks which form of a noun follows a number, and when a form replaces the number too.
 * `countNouns` fills in nouns only, so a `{count}` that isn't swallowed stays in the result.
 */
import { countNouns } from './countedNouns';

// The last two digits decide: 1,005 leaves 5 and takes the first form, 111 leaves 11 and takes the
// second, 100 leaves 0 and takes the third.
test.each([
  [undefined, 'طلبات'],
  [0, 'طلب'],
  [1, 'طلب'],
  [3, 'طلبات'],
  [10, 'طلبات'],
  [11, 'طلباً'],
  [99, 'طلباً'],
  [100, 'طلب'],
  ['3,000', 'طلب'],
  ['1,005', 'طلبات'],
  [111, 'طلباً'],
])('%p is followed by %p', (count, noun) => {
  expect(countNouns('{count|طلبات|طلباً|طلب}', { count })).toBe(noun);
});

test('with two forms, the second serves for large and small numbers', () => {
  const text = '{count|نقاط|نقطة}';
  expect([2, 7, 15, 3000].map((count) => countNouns(text, { count }))).toEqual([
    'نقطة',
    'نقاط',
    'نقطة',
    'نقطة',
  ]);
});

test('one of a thing has a form of its own, where its number stands in the text', () => {
  // "1+" means more than one, so it gets the plural and keeps its number.
  const text = '{count} {count|=صنف واحد|=صنفان|أصناف|صنفاً|صنف}';
  expect([1, 2, 3, 101, '1+'].map((count) => countNouns(text, { count }))).toEqual([
    'صنف واحد',
    'صنفان',
    '{count} أصناف',
    '{count} صنف',
    '{count} أصناف',
  ]);
  expect(countNouns('{count} {count|=1 item|=2 items|items}', { count: 101 })).toBe(
    '{count} items',
  );
});

test('two of a thing are one word, where their number stands in the text', () => {
  // A single form with an equals sign is for two, never for one. The number before it may stand in
  // double braces.
  const text = 'بقيت {{count}} {count|=غرفتان|غرف|غرفة} فقط';
  expect([2, '2+', 3, '12'].map((count) => countNouns(text, { count }))).toEqual([
    'بقيت غرفتان فقط',
    'بقيت {{count}} غرف فقط',
    'بقيت {{count}} غرف فقط',
    'بقيت {{count}} غرفة فقط',
  ]);
});
