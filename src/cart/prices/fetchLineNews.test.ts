/*
 * Feeds `readNews` a line and a menu record, without any request. The first table checks the price
 * that a line gets, the second that a line which can't be ordered is marked as unavailable.
 * Records pass through `readMenuItem` first, as they do when they are fetched.
 */
import { readMenuItem } from '@/catalogue/items/readMenuItem';

import { readNews } from './fetchLineNews';

const tenth = { discount_type: 'percent', discount_value: 10 };
/**
 * Serves for variants and options alike, since both are priced by id here.
 */
const size = (id: number, price: number) => ({ id, price });

// In the variant row, 8000 less 10% is 7200. In the options row, the required group overrides 5000
// with 9000, the discount leaves 8100, and the optional 500 is added in full: 8600. Where a record
// lacks the variants or options that a line has, the line keeps its own 700.
test.each([
  ['as it is', {}, { price: 5000 }, 5000],
  ['with its discount', {}, { price: 5000, final_price: 4000 }, 4000],
  [
    'in its variant',
    { variant_id: 2 },
    { price: 5000, ...tenth, variants: [size(1, 6000), size(2, 8000)] },
    7200,
  ],
  [
    'with its options, where the discount counts for what is required',
    {
      option_selections: [
        { option_group_id: 1, option_ids: [11] },
        { option_group_id: 2, option_ids: [21] },
      ],
    },
    {
      price: 5000,
      ...tenth,
      option_groups: [
        { id: 1, required: true, pricing_mode: 'override', options: [size(11, 9000)] },
        { id: 2, options: [size(21, 500), size(22, 700)] },
      ],
    },
    8600,
  ],
  ['as a combo, whatever is chosen', {}, { is_combo: true, final_price: 9000 }, 9000],
  ['as before, by a record without variants', { price: 700, variant_id: 1 }, { price: 900 }, 700],
  [
    'as before, by a record without options',
    { price: 700, option_selections: [{ option_group_id: 1, option_ids: [11] }] },
    { price: 900, option_groups: null },
    700,
  ],
  ['by a record that says nothing', {}, { ok: true }, undefined],
  ['by a price that is none', {}, { price: 'soon' }, undefined],
])('prices a line %s', (_, line, item, price) => {
  // `?.` lets the rows that expect undefined pass when there is no news at all.
  expect(readNews(line, readMenuItem({ id: 1, ...item }))?.price).toBe(price);
});

// An empty list differs from a missing one: `variants: []` says that there are none any more, so a
// line with a variant has gone. Only the first row gets its flag from the item itself; the others
// fail the check of what was chosen.
test.each([
  ['hidden for a while', {}, { price: 900, is_available_now: false }],
  ['in a variant that has gone', { variant_id: 3 }, { price: 900, variants: [size(1, 900)] }],
  [
    'in a variant that is sold out',
    { variant_id: 1 },
    { price: 900, variants: [{ ...size(1, 900), stock: 0 }] },
  ],
  [
    'with an option that has gone',
    { option_selections: [{ option_group_id: 1, option_ids: [12] }] },
    { price: 900, option_groups: [{ id: 1, options: [size(11, 900)] }] },
  ],
  ['in a variant, where there are none any more', { variant_id: 1 }, { price: 900, variants: [] }],
  [
    'with an option, where there is nothing to choose any more',
    { option_selections: [{ option_group_id: 1, option_ids: [11] }] },
    { price: 900, option_groups: [] },
  ],
  [
    'with an option, where something else can be chosen by now',
    { option_selections: [{ option_group_id: 1, option_ids: [11] }] },
    { price: 900, option_groups: [{ id: 2, options: [size(21, 100)] }] },
  ],
])('knows that nobody can order a line %s', (_, line, item) => {
  // The line has a price of its own because news of a line that has gone repeats it.
  const news = readNews({ price: 800, ...line }, readMenuItem({ id: 1, ...item }));
  expect(news).toMatchObject({ is_available_now: false });
});
