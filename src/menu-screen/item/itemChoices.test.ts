/*
 * Sends raw server records down the path that the sheet takes: the item is read, its lists are
 * drawn up, impossible choices are dropped, and the rest is configured and made into a cart line.
 * `configure` does all of this in one call, so a test states only a record and some choices. The
 * tap functions and `isOffered` are tested directly.
 */
import { readMenuItem } from '@/catalogue/items/readMenuItem';
import { readComboChoice, readComboSlot } from '@/catalogue/combos/readComboSlot';
import { readOption, readOptionGroup } from '@/catalogue/options/readOptionGroup';
import type { ServerRecord } from '@/core/records/serverRecord';

import { configureItem } from './configureItem';
import { buildItemCartLine } from './itemCartLine';
import {
  isOffered,
  keepPossible,
  NOTHING_CHOSEN,
  readChoiceLists,
  toggleComboChoice,
  toggleOption,
  type ItemChoices,
} from './itemChoices';

/**
 * Stands for an item that isn't a garment and whose full record has come, unless a test says
 * otherwise. The quantity of 2 and the language are the same for all tests.
 */
function configure(
  sent: ServerRecord,
  chosen: Partial<ItemChoices> = {},
  { isFashion = false, isWhole = true } = {},
) {
  const item = readMenuItem(sent);
  const lists = readChoiceLists(item, isFashion);
  // Choices are cleared before the item is configured, as `useItemOrder` does it. That is why a
  // choice that is gone shows up as missing in these tests.
  const choices = keepPossible({ ...NOTHING_CHOSEN, ...chosen }, lists);
  const configured = configureItem(item, lists, choices, isWhole);
  const line = buildItemCartLine({ item, lists, choices, configured }, 2, 'en');
  return { choices, configured, line };
}

/**
 * The groups are sent in the order 3, 2, 1, so that a label and a key in the order 1, 2, 3 prove
 * that they were sorted.
 */
const kebab: ServerRecord = {
  id: 5,
  price: 10000,
  final_price: 9000,
  discount_type: 'percent',
  discount_percent: 10,
  has_option_groups: true,
  option_groups: [
    {
      id: 3,
      selection_type: 'multiple',
      options: [
        { id: 31, name: 'Extra cheese', price: 1000 },
        { id: 32, name: 'Sumac', price: 250, stock: '0' },
      ],
    },
    { id: 2, required: true, options: [{ id: 21, name: 'Tannour bread', price: 1000 }] },
    {
      id: 1,
      pricing_mode: 'override',
      required: true,
      options: [{ id: 11, name: 'Large', price: 5000 }],
    },
  ],
};

test('a portion sets the price, and extras are added to it', () => {
  // The portion's 5000 takes the place of the item's 10000, and bread and cheese add 1000 each,
  // which makes the old price of 7000.
  const { configured, line } = configure(kebab, { options: { 1: [11], 2: [21], 3: [31] } });
  expect(configured).toMatchObject({ oldPrice: 7000, unitPrice: 6400, missing: null });
  expect(line).toMatchObject({
    price: 6400,
    qty: 2,
    variant_id: null,
    label: 'Large · Tannour bread · Extra cheese',
    option_selection_key:
      '[{"option_group_id":1,"option_ids":[11]},{"option_group_id":2,"option_ids":[21]},{"option_group_id":3,"option_ids":[31]}]',
  });
});

/**
 * Variants 2 and 3 have the same colour in two spellings, and only the second of them is in stock.
 * With a price for each variant, a test can tell which one was taken.
 */
const dress: ServerRecord = {
  id: 6,
  price: 15000,
  discount_type: 'fixed',
  discount_value: 3000,
  has_variants: 1,
  variants: [
    { id: 1, color: 'Red', size: 'M', stock: 2, price: 15000 },
    { id: 2, color: 'Blue', size: 'L', stock: 0, price: 15000 },
    { id: 3, color: 'blue', size: 'XXL', stock: 5, price: 18000 },
  ],
};
const inFashion = { isFashion: true };

test('a colour and a size make a variant with a price of its own', () => {
  // The choice says "Blue" and "2XL" where the record says "blue" and "XXL", so both have to be
  // matched across spellings. Variant 3 costs 18000, less the fixed 3000: 15000.
  const { configured, line } = configure(dress, { color: 'Blue', size: '2XL' }, inFashion);
  expect(configured).toMatchObject({ oldPrice: 18000, missing: null });
  expect(line).toMatchObject({ variant_id: 3, price: 15000, size: '2XL', label: 'blue / 2XL' });
});

// Without a choice the red M counts, at 15000 - 3000 = 12000. In blue the L is sold out, which
// leaves the XXL at 18000 - 3000 = 15000.
test.each([
  ['of what is there', {}, 12000],
  ['in the chosen colour', { color: 'Blue' }, 15000],
])('before all is chosen, it costs as little as the cheapest %s', (_case, chosen, unitPrice) => {
  // The cheapest of all, but sold out. The item's own price is set to the same 9000 below, so a
  // price taken from either would fail the test.
  const small = { id: 4, color: 'Red', size: 'S', stock: 0, price: 9000 };
  const variants = [small, ...(dress.variants as ServerRecord[])];
  const { configured } = configure({ ...dress, price: 9000, variants }, chosen, inFashion);
  expect(configured.unitPrice).toBe(unitPrice);
});

// A price of 0 counts as none here, not as free. The variant falls back on the item's 15000, and
// 10 percent off leaves 13500.
test.each([undefined, null, '', 0])('a variant priced %j costs what its item costs', (price) => {
  const scarf = { ...dress, discount_type: 'percent', discount_value: 10 };
  const variants = [{ id: 1, color: 'Red', price }];
  const { configured } = configure({ ...scarf, variants }, { color: 'Red' }, inFashion);
  expect(configured).toMatchObject({ variant: { id: 1 }, oldPrice: 15000, unitPrice: 13500 });
});

// The M comes only in red and the blue L is sold out, so 2XL alone is left for blue. The two
// spellings of blue give one colour.
test('sizes that the chosen colour does not come in are off', () => {
  const lists = readChoiceLists(readMenuItem(dress), true);
  expect(lists.colors).toEqual(['Red', 'Blue']);
  expect(lists.sizes.filter((size) => isOffered(lists, 'Blue', size))).toEqual(['2XL']);
});

// Goes through both stages: first only the summary is known, then the choices that came out of it
// meet the full record.
test('a choice made from what the list tells stays, as far as there is one', () => {
  const listed = {
    ...dress,
    variants: undefined,
    variant_summary: { colors: ['Red', 'Blue'], sizes: ['L'] },
  };
  const { choices, configured } = configure(
    listed,
    { color: 'Blue', size: 'L' },
    { isFashion: true, isWhole: false },
  );
  // With no variants to check against, `isOffered` lets everything pass, and `absent` keeps the
  // item from being ordered meanwhile.
  expect([choices.color, choices.size, configured.absent]).toEqual(['Blue', 'L', 'variants']);
  // Now the blue L turns out to be sold out. Only the size is dropped, since blue still comes in
  // 2XL.
  expect(configure(dress, choices, inFashion).choices).toMatchObject({ color: 'Blue', size: '' });
});

test('a size that the new colour does not come in is given up', () => {
  const { choices, configured } = configure(dress, { color: 'Blue', size: 'M' }, inFashion);
  expect(choices).toMatchObject({ color: 'Blue', size: '' });
  // The colour is still there, so the size is the section to point to.
  expect(configured.missing?.section).toBe('size');
});

test('garments without colours and sizes are their first variant in stock', () => {
  // With neither colours nor sizes in the lists, nothing has to match, and the first available
  // variant is taken. The second has no stock at all, which counts as available.
  const variants = [{ id: 1, stock: 0 }, { id: 2 }];
  const { configured } = configure({ ...dress, variants }, {}, inFashion);
  expect(configured).toMatchObject({ variant: { id: 2 }, missing: null });
});

/**
 * The slots are sent in the wrong order, and their choices name themselves in two ways, by
 * `choice_item_id` and by `id`. Both have to end up as the id that is chosen.
 */
const combo: ServerRecord = {
  id: 7,
  price: 20000,
  final_price: 17000,
  is_combo: true,
  combo_slots: [
    { id: 2, sort_order: 2, choices: [{ choice_item_id: 52, name: 'Ayran' }] },
    { id: 1, sort_order: 1, required: true, choices: [{ id: 51, name: 'Kebab' }] },
  ],
};

test('a combo keeps its price, whatever is chosen', () => {
  const { configured, line } = configure(combo, { combo: { 1: 51, 2: 52 } });
  expect(configured).toMatchObject({ oldPrice: 20000, unitPrice: 17000, missing: null });
  expect(line.label).toBe('Kebab · Ayran');
});

// The last column is the section that `findMissingChoice` names, and undefined when nothing is
// missing. Option 99 and the sold-out variant 2 are in the choices, but don't count as chosen.
test.each<[string, ServerRecord, Partial<ItemChoices>, string | undefined]>([
  ['the portion of a kebab', kebab, { options: { 2: [21] } }, 'options 1'],
  ['its bread, when the chosen one is gone', kebab, { options: { 1: [11], 2: [99] } }, 'options 2'],
  ['one of a group with a minimum', withMinimum(1), {}, 'options 4'],
  ['the first slot of a combo', combo, { combo: { 2: 52 } }, 'combo'],
  ['nothing, when only the optional slot is empty', combo, { combo: { 1: 51 } }, undefined],
  ['nothing, when its group is not required', withMinimum(0), {}, undefined],
  ['a variant, when the chosen one is sold out', dress, { variantId: 2 }, 'variant'],
])('it still lacks %s', (_lacks, item, chosen, section) => {
  expect(configure(item, chosen).configured.missing?.section).toBe(section);
});

/**
 * `required` is the text "0", which must not be taken for true. So `min_select` alone decides
 * whether the group can stay empty.
 */
function withMinimum(min_select: number): ServerRecord {
  return {
    option_groups: [
      { id: 4, selection_type: 'single', required: '0', min_select, options: [{ id: 1 }] },
    ],
  };
}

// The two flags tell whether the full record has come and whether the item can be ordered then.
// The same bare record is refused from a list and accepted as a full record. Variants that aren't
// a list count as not there yet, while an empty list says that there are none.
test.each<[string, ServerRecord, boolean, boolean]>([
  ['a list announces variants', { has_variants: true }, false, false],
  ['a list announces options', { has_option_groups: true }, false, false],
  ['a record says nothing about choices', { price: 1 }, false, false],
  ['a list says that there are no choices', { has_variants: false }, false, true],
  ['the full record has none', { price: 1 }, true, true],
  ['its options never came', { has_option_groups: true }, true, false],
  ['its variants never came', { has_variants: true }, true, false],
  ['its variants are no list', { has_variants: true, variants: { 1: 'M' } }, true, false],
  ['it announces variants, and there are none', { has_variants: true, variants: [] }, true, true],
  ['every variant is sold out', { ...dress, variants: [{ id: 1, stock: 0 }] }, true, false],
  ['it is not available', { has_variants: false, is_available_now: 'false' }, true, false],
])('when %s', (_case, item, isWhole, canBeOrdered) => {
  expect(configure(item, {}, { isWhole }).configured.canBeOrdered).toBe(canBeOrdered);
});

// Each case gives the group, the ids chosen before, the id tapped and the ids chosen after.
// `toggleOption` takes a `max_select` of 0 literally and would add nothing, so reading the group
// has to turn it into no limit.
test.each([
  ['another portion replaces the first', { pricing_mode: 'override' }, [1], 2, [2]],
  ['a second tap clears an optional choice', { selection_type: 'single' }, [1], 1, []],
  ['a required choice stays', { selection_type: 'single', required: true }, [1], 1, [1]],
  ['extras are added', { max_select: 2 }, [1], 2, [1, 2]],
  ['up to a limit', { max_select: '2' }, [1, 2], 3, [1, 2]],
  ['a limit of 0 is none', { max_select: 0 }, [1, 2], 3, [1, 2, 3]],
  ['and taken away, also required ones', { required: true }, [1, 2], 1, [2]],
  ['what is sold out can not be chosen', {}, [1], 4, [1]],
])('%s', (_case, group, chosen, id, result) => {
  // Only option 4 is sold out. The empty stock of the others has to be read as no limit, not as 0.
  const option = { id, stock: id === 4 ? 0 : '' };
  expect(toggleOption(readOptionGroup({ ...group }), readOption(option), chosen)).toEqual(result);
});

// In both calls the choice tapped is the one that already fills the slot.
test('a second tap empties an optional slot only', () => {
  const choice = readComboChoice({ id: 1 });
  expect(toggleComboChoice(readComboSlot({}), choice, 1)).toBeUndefined();
  expect(toggleComboChoice(readComboSlot({ required: true }), choice, 1)).toBe(1);
});
