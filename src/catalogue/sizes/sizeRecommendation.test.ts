/*
 * Checks the recommendation from typed inputs to result, and separately the detection of whom an
 * item is for. The recommendation cases go through the real size charts and the steps for shape,
 * fit and stretch, so a change to a chart row or to the order of sizes can show up here. The
 * detection cases build items, categories and shops from raw records with the same readers that
 * the catalogue has.
 */
import { readMenuCategory } from '../categories/readMenuCategory';
import { readMenuItem } from '../items/readMenuItem';
import { detectWearerType } from './detectWearerType';
import { recommendFashionSize } from './sizeRecommendation';

const ADULT = ['XS', 'S', 'M', 'L', 'XL'];
const AGES = ['2Y', '3Y', '4Y', '5Y', '6Y', '7Y', '8Y', '9Y', '10Y'];

// Three measures start at "Best match", a single one at "Close match", and height with weight at
// "Guidance only". A size other than the wanted one costs one grade: three measures with nothing
// but a free size end at "Close match". The bust of 108 with a loose fit wants 0XL, gets XL and so
// falls to "Guidance only".
test.each([
  [{ bodyShape: 'Hourglass', bust: '92', waist: '74', hips: '100' }, ADULT, 'M', 'Best match', 'S'],
  [{ bodyShape: 'Pear', hips: '102' }, ADULT, 'L', 'Close match', 'M'],
  [{ bodyShape: 'Pear', hips: '١٠١' }, ADULT, 'M', 'Close match', 'S'],
  [{ bodyShape: 'Pear', waist: '79', stretch: 'Non' }, ADULT, 'L', 'Close match', 'M'],
  [
    { bodyShape: 'Rectangle', bust: '85', waist: '67', hips: '91', fit: 'Slim' },
    ADULT,
    'XS',
    'Best match',
    'S',
  ],
  [
    { bust: '80', fit: 'Slim', stretch: 'High' },
    ['free size', 'XXS', 'XS', 'S'],
    'free_size',
    'Close match',
    '',
  ],
  [{ bust: '108', fit: 'Loose' }, ['L', 'XL', '2XL'], 'XL', 'Guidance only', 'L'],
  [{ bust: '92', waist: '74', hips: '100' }, ['one size'], 'free_size', 'Close match', ''],
  [{ height: '160', weight: '50' }, ADULT, 'S', 'Guidance only', 'XS'],
  [
    { bodyShape: 'Apple', height: '190', weight: '120' },
    ['XL', '2XL', '3XL'],
    '3XL',
    'Guidance only',
    '2XL',
  ],
])('women: %j of %j is %s, "%s"', (inputs, sizes, size, confidence, alternative) => {
  expect(recommendFashionSize(inputs, sizes)).toMatchObject({ size, confidence, alternative });
});

// An age decides before any height does. 1.2 years is 0.2 from 9-12M, which counts as 1 year, and
// 0.3 from 12-18M, which counts as 1.5. At age 2, 18-24M and 2Y are equally near and the earlier
// chart row wins. Ages above 15 count as 15.
test.each([
  [{ wearerType: 'Men', height: '180', weight: '85' }, ['M', 'L', 'XL'], 'L', 'M'],
  [{ wearerType: 'Men', height: '190', weight: '95' }, ['L', 'XL', '2XL'], 'XL', 'L'],
  [{ wearerType: 'Kids', height: '130', weight: '28' }, ['6Y', '7Y', '8Y', '9Y'], '8Y', ''],
  [{ wearerType: 'Kids', bodyShape: 'Tall', height: '133' }, AGES, '9Y', ''],
  [{ wearerType: 'Kids', height: '130', weight: '28' }, ['XS', 'S', 'M', 'L'], 'S', 'XS'],
  [{ wearerType: 'Kids', age: '7', height: '90' }, AGES, '7Y', undefined],
  [{ wearerType: 'Kids', age: '2' }, ['18-24M', '2Y', '3Y'], '18-24M', undefined],
  [{ wearerType: 'Kids', age: '1.2' }, ['9-12M', '12-18M'], '9-12M', undefined],
  [{ wearerType: 'Kids', age: '40' }, ['14Y', '15Y'], '15Y', undefined],
] as const)('%j of %j is %s', (inputs, sizes, size, alternative) => {
  const result = recommendFashionSize(inputs, sizes);
  expect(result).toMatchObject({ size, confidence: 'Guidance only' });
  // A result by age leaves the alternative out, while one by height and weight holds '' when no
  // letter size is next to it. `toBe` tells the two apart.
  expect(result.alternative).toBe(alternative);
});

test("a child's measures find the row furthest down, and a step moves one row", () => {
  const child = { wearerType: 'Kids', bodyShape: 'Regular', bust: '62', waist: '50' } as const;
  // With the 2 cm added to each, the bust needs 7Y and the waist 3Y.
  expect(recommendFashionSize(child, AGES)).toMatchObject({
    size: '7Y',
    confidence: 'Close match',
  });
  // A loose fit adds one step, and for children a step is a row of their chart, so 7Y becomes 8Y.
  expect(recommendFashionSize({ ...child, fit: 'Loose' }, AGES).size).toBe('8Y');
});

test('the result says what it is based on', () => {
  const men = { wearerType: 'Men', bodyShape: 'Regular', height: '180', weight: '85' } as const;
  // The frame is the weight over the squared height: 85 / 1.8² = 26.23, shown with one decimal.
  expect(recommendFashionSize(men, ['M', 'L']).usedInputs).toBe(
    'Height 180 cm · Weight 85 kg · BMI frame 26.2 · Height/weight estimate · Men / Regular · Regular fit · Medium stretch',
  );
  // Without a body shape, the first option for the wearer is taken, and the summary names it like
  // a chosen one.
  expect(recommendFashionSize({ bust: '92' }, ADULT).usedInputs).toBe(
    'Body measurements · Women / Hourglass · Regular fit · Medium stretch',
  );
});

test.each([
  [{ height: '170' }, ['M'], 'Enter height and weight, or body measurements'],
  [{ height: '170', weight: '60' }, ['38', '40'], 'Size recommendation is not available'],
])('%j of %j finds nothing', (inputs, sizes, reason) => {
  expect(recommendFashionSize(inputs, sizes)).toEqual({
    size: '',
    confidence: 'Guidance only',
    reason: expect.stringContaining(reason),
  });
});

// In these cases the nearest available size is too far away and there is no free size to fall back
// on. A bust of 200 is refused earlier, since it lies more than one further size beyond the
// largest chart row.
test.each([
  [{ bust: '124' }, ['XS', 'S', 'M'], 'your size is about 3XL'],
  [{ bust: '200' }, ['4XL', '5XL'], 'your size is above 5XL'],
  [{ wearerType: 'Men', height: '195', weight: '130' }, ['S', 'M'], 'your size is about'],
  [{ wearerType: 'Kids', age: '10' }, ['2Y', '3Y'], 'your size is about 10Y'],
  [{ wearerType: 'Kids', height: '60' }, ['2Y', 'S'], 'your size is about 0-3M'],
] as const)('%j of %j finds nothing that fits', (inputs, sizes, reason) => {
  const result = recommendFashionSize(inputs, sizes);
  expect([result.size, result.reason]).toEqual(['', expect.stringContaining(reason)]);
});

// These sit just within reach: 2XL is one step from 3XL, 9Y one row from 10Y, and the letter S
// counts as 7.5 years, exactly the permitted 2.5 from 5Y.
test.each([
  [{ bust: '124' }, '2XL'],
  [{ bust: '124' }, 'one size'],
  [{ wearerType: 'Kids', age: '10' }, '9Y'],
  [{ wearerType: 'Kids', age: '5' }, 'S'],
] as const)('%j can still wear %s', (inputs, size) => {
  expect(recommendFashionSize(inputs, [size]).size).not.toBe('');
});

// "garment" and "recommended" contain the letters of "men", and "Female" those of "male"; none of
// them may turn the item into one for men. A name that tells nothing counts as Women.
test.each([
  ['Women summer dress', 'Women'],
  ['Women linen garment', 'Women'],
  ['Dress, recommended for evenings', 'Women'],
  ['Mens shirt', 'Men'],
  ['Female jacket', 'Women'],
  ['قميص رجالي', 'Men'],
  ['Girls dress', 'Kids'],
  ['ملابس أطفال', 'Kids'],
  ['Scarf', 'Women'],
])('%s is for %s', (name, wearer) => {
  expect(detectWearerType(readMenuItem({ name }))).toBe(wearer);
});

const shirts = { id: 5, name: 'Shirts for men' };

// The item's own words come first, then its category, then its shop. In the first case another
// category of the shop is for women, but the item points to number 5. Where a shop names both men
// and women, the result is the default, Women.
test.each([
  [
    'its category',
    { category_id: 5 },
    { name: 'Zin' },
    [shirts, { id: 6, name: 'Dresses for women' }],
    'Men',
  ],
  ['its shop', {}, { name: 'Rafidain', category: { name: "Men's clothing" } }, [], 'Men'],
  [
    'all categories of its shop',
    {},
    { name: 'Rafidain' },
    [shirts, { id: 6, name: 'Shoes' }],
    'Men',
  ],
  [
    'itself, whatever its shop is called',
    { name_ar: 'فستان نسائي' },
    { name: 'Menswear' },
    [],
    'Women',
  ],
  ['nothing, where a shop is for all', {}, { name: 'Men and women' }, [], 'Women'],
])('an item is for whom is told by %s', (_case, item, business, categories, wearer) => {
  const shop = { business: { source: business }, categories: categories.map(readMenuCategory) };
  // "Classic" says nothing about a wearer, so the answer has to come from the part that the case
  // adds.
  expect(detectWearerType(readMenuItem({ id: 1, name: 'Classic', ...item }), shop)).toBe(wearer);
});
