/*
 * Checks how sizes are sorted, placed on the two scales, filtered for a wearer and matched to the
 * nearest available one. The cases write their sizes as one text, which `list` splits.
 */
import {
  getClosestAvailableSize,
  getSizeByIndex,
  kidsSizeRank,
  normalizeUsableSizes,
  sizeCompareIndex,
  sizeOrderIndex,
  sortFashionSizes,
} from './sizeOrder';

/**
 * Splitting an empty text gives one empty entry; the filter drops it, so '' stands for no sizes at
 * all.
 */
const list = (sizes: string) => sizes.split(', ').filter(Boolean);

test.each([
  [
    'XL, free_size, S, 38, 2Y, M, YOUTH XL, 12-18M, 36, ONE',
    '12-18M, 2Y, free_size, S, M, XL, 36, 38, ONE, YOUTH XL',
  ],
  ['free_size, 3Y, 2Y', '2Y, 3Y, free_size'],
  // Equally old.
  ['2Y, 18-24M', '2Y, 18-24M'],
  ['18-24M, 2Y', '18-24M, 2Y'],
  // As texts alone, 100 would come before 38-40, which comes before 39, which comes before 100.
  ['100, 39, 38-40', '38-40, 39, 100'],
])('%s are listed as %s', (sizes, sorted) => {
  expect(sortFashionSizes(list(sizes))).toEqual(list(sorted));
});

test('positions of sizes', () => {
  expect(['0XL', '1XL', '2XL', 'free_size', '8Y', '38'].map(sizeCompareIndex)).toEqual([
    6, 6, 6, -1, -1, -1,
  ]);
  expect(sizeOrderIndex('0XL')).toBe(7);
  expect([-3, 20].map(getSizeByIndex)).toEqual(['FREE_SIZE', '5XL']);
  expect(['0-3M', 'Youth M', '1XL', 'YOUTH XL'].map(kidsSizeRank)).toEqual([0.25, 10, 14, null]);
});

test.each([
  ['S, M, free size, 38, 2Y', 'Women', 'free_size, S, M'],
  ['S, M, free size, 38, 2Y', 'Kids', '2Y, free_size'],
  ['S, Medium, free size, m', 'Kids', 'free_size, S, M'],
  ['38, 40', 'Men', ''],
] as const)('of %s, %s can use %j', (sizes, wearer, usable) => {
  expect(normalizeUsableSizes(list(sizes), wearer)).toEqual(list(usable));
});

// Ages are compared before letter steps. XL counts as 13 years, L as 11.5 and 2XL as 14, so 2XL
// wins, although both are one step away. M at 9.5 is equally far from S and L, and the first, S,
// is kept.
test.each([
  ['XL', 'L, 2XL, 3XL', '2XL'],
  ['M', 'S, L, XL', 'S'],
  ['0XL', 'S, M, L, XL, 2XL', 'XL'],
  ['3XL', 'S, L, XL', 'XL'],
  ['xxl', 'M, 2XL', '2XL'],
  ['ONE', 'L, M', 'M'],
  ['', 'M', ''],
  ['M', '', ''],
])('the nearest to %s among %s is %j', (target, sizes, closest) => {
  expect(getClosestAvailableSize(target, list(sizes))).toBe(closest);
});
