/*
 * Checks how option groups are sorted, priced, judged and handed to the cart. The groups are built
 * with readOptionGroup from sparse records, so its defaults for missing fields are part of what is
 * tested. Choices are ids listed under the id of their group.
 */
import { readMenuItem } from '../items/readMenuItem';
import {
  buildItemOptionSelections,
  computeItemOptionPrice,
  itemOptionSelectionsAreValid,
  sortItemOptionGroups,
} from './itemOptions';
import { readOptionGroup } from './readOptionGroup';

const size = readOptionGroup({
  id: 1,
  sort_order: 5,
  pricing_mode: 'override',
  options: [{ id: 11, price: 120 }],
});
const extras = readOptionGroup({ id: 2, sort_order: 1, options: [{ id: 21, price: '10' }] });
const bread = readOptionGroup({ id: 3, options: [{ id: 31, price: 5 }] });

test('sorts the groups that set the price before all others', () => {
  // Size comes first despite its sort order of 5, because it overrides the price. Bread has no
  // sort order, which reads as 0 and puts it before extras with 1.
  expect(sortItemOptionGroups([extras, size, bread])).toEqual([size, bread, extras]);
});

// In the first case size replaces 100 with 120, or 108 after 10 percent; the extra adds its full
// 10, giving 130 and 118. Once required, the extra adds 9 and gives 117. In the fixed case 500
// comes off the item and off the required option: 7500 + 1000 + 250 = 8750.
test.each([
  ['with an extra', 'percent', 10, 100, [size, extras], 130, 118],
  ['with a required option', 'percent', 10, 100, [size, { ...extras, required: true }], 130, 117],
  [
    'with a fixed discount on its required options, too',
    'fixed',
    500,
    8000,
    [
      readOptionGroup({ id: 2, min_select: 1, options: [{ id: 21, price: 1500 }] }),
      readOptionGroup({ id: 3, options: [{ id: 31, price: 250 }] }),
    ],
    9750,
    8750,
  ],
])('prices an item %s', (_case, discount_type, discount_value, price, groups, list, final) => {
  const item = readMenuItem({ price, discount_type, discount_value });
  // The choices name all three groups in each case. Only groups that are passed in are priced, so
  // the others add nothing.
  expect(computeItemOptionPrice(item, groups, { 1: [11], 2: [21], 3: [31] })).toEqual({
    listPrice: list,
    finalPrice: final,
  });
});

/**
 * Only the last one is sold out. A stock that is missing, null or no number counts as unknown, and
 * unknown can be ordered.
 */
const options = [{ id: 1 }, { id: 2, stock: null }, { id: 3, stock: 'abc' }, { id: 4, stock: '0' }];

// A single group needs one choice at most, so a minimum of 3 is met by one. An empty max_select
// reads as no limit. Option 9 fails because it isn't found among the group's options.
test.each([
  ['one of a required single group', { selection_type: 'single', required: true }, [1], true],
  ['two of a single group', { selection_type: 'single' }, [1, 2], false],
  [
    'one of a single group that wants three',
    { selection_type: 'single', min_select: 3 },
    [1],
    true,
  ],
  ['three without an upper limit', { min_select: 2, max_select: '' }, [1, 2, 3], true],
  ['three where two are allowed', { min_select: 2, max_select: 2 }, [1, 2, 3], false],
  ['none of a group that wants one', { min_select: '1' }, [], false],
  ['an option that is sold out', {}, [4], false],
  ['an option of another group', {}, [9], false],
])('judges a choice: %s', (_case, rules: object, ids, valid) => {
  expect(
    itemOptionSelectionsAreValid([readOptionGroup({ id: 5, options, ...rules })], { 5: ids }),
  ).toBe(valid);
});

test('cannot complete an item whose groups are not there yet', () => {
  // A check of every group would pass on an empty list, so the length has to be tested as well.
  expect(itemOptionSelectionsAreValid([], {})).toBe(false);
});

test('hands the cart only groups with a choice', () => {
  // Group 1 has an empty choice and drops out. The ids come back in ascending order, so the order
  // of tapping doesn't make a different line.
  expect(buildItemOptionSelections([extras, size], { 1: [], 2: [22, 21] })).toEqual([
    { option_group_id: 2, option_ids: [21, 22] },
  ]);
});
