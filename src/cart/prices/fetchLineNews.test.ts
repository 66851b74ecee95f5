import { readMenuItem } from '@/catalogue/items/readMenuItem';

import { priceLine } from './fetchLineNews';

const tenth = { discount_type: 'percent', discount_value: 10 };
const size = (id: number, price: number) => ({ id, price });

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
  ['in a variant that has gone', { variant_id: 3 }, { price: 5000, variants: [] }, undefined],
  ['by a record that says nothing', {}, { ok: true }, undefined],
  ['by a price that is none', {}, { price: 'soon' }, undefined],
])('prices a line %s', (_, line, item, price) => {
  expect(priceLine(line, readMenuItem({ id: 1, ...item }))).toBe(price);
});
