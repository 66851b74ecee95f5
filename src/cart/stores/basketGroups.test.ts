/*
 * Puts small hand-made baskets through the pure functions of `basketGroups` and compares what
 * comes back, by content and, where nothing may change, by identity. The shared fixtures are built
 * with `addItemToGroups` itself when the module loads, so a fault there shows in other tests too.
 * In the tables of codes, null stands for a line that went in.
 */
import { readDeliveryRules } from '@/catalogue/menus/deliveryRules';
import type { MenuCartLine } from '@/core/records/cartLine';

import { readCartLine } from '../lines/readCartLine';
import {
  addItemToGroups,
  estimatedDeliveryForGroup,
  getMultiBusinessCartTotals,
  sanitizeGroups,
  startMultiBusinessCart,
  updateLineQuantity,
  type MultiBusinessCartGroup,
} from './basketGroups';

const line = (businessId: number, item_id: number, qty = 1): MenuCartLine => ({
  businessId,
  item_id,
  qty,
  price: 1000,
});

/**
 * Ignores `added`, so a refused line is silently left out and the fixture comes out shorter. Keep
 * the lines within the limits.
 */
const fill = (lines: MenuCartLine[], limits?: object) =>
  lines.reduce<MultiBusinessCartGroup[]>(
    (groups, each) => addItemToGroups(groups, each, limits).groups,
    [],
  );

const fiveBusinesses = fill([1, 2, 3, 4, 5].map((id) => line(id, 1)));
const fiftyLines = fill(Array.from({ length: 50 }, (_, i) => line(1, i + 1)));
/**
 * `i % 4` puts 25 lines into each of businesses 1 to 4. The total of 100 is reached while 4
 * businesses and 25 lines stay below their own limits of 5 and 50, so a line of business 5 fails
 * on the total alone.
 */
const hundredLines = fill(Array.from({ length: 100 }, (_, i) => line(1 + (i % 4), i + 1)));

// 40 and 60 make 100, one over the default of 99 that `{}` and undefined fall back to. A limit of
// 0 is falsy and gives way to the default too, but -3 is truthy and is raised to 1, which one
// business already fills. More of the 50th passes because lines are counted for new lines alone.
test.each([
  ['a sixth business', fiveBusinesses, line(6, 1), undefined, 'multi_cart_business_limit'],
  ['another line of the fifth', fiveBusinesses, line(5, 2), undefined, null],
  ['40 and 60 of a line', fill([line(1, 1, 40)]), line(1, 1, 60), {}, 'multi_cart_quantity_limit'],
  ['40 and 59 of a line', fill([line(1, 1, 40)]), line(1, 1, 59), {}, null],
  ['120 of a new line', [], line(1, 1, 120), undefined, 'multi_cart_quantity_limit'],
  ['a 51st line', fiftyLines, line(1, 51), undefined, 'multi_cart_business_item_limit'],
  ['more of the 50th', fiftyLines, line(1, 50), undefined, null],
  ['a 101st line', hundredLines, line(5, 1), undefined, 'multi_cart_total_item_limit'],
  ['a limit of 0, which is none', fill([line(1, 1)]), line(2, 1), { max_businesses: 0 }, null],
  [
    'a limit below 1',
    fill([line(1, 1)]),
    line(2, 1),
    { max_businesses: -3 },
    'multi_cart_business_limit',
  ],
  ['no item', fiveBusinesses, { businessId: 1 }, undefined, 'multi_cart_item_invalid'],
])('adds within the limits: %s', (_, groups, added, limits, code) => {
  // Several rows share a fixture, so an add that changed it in place would spoil the rows after
  // it.
  const before = JSON.stringify(groups);
  const result = addItemToGroups(groups, added, limits);
  expect(result).toMatchObject({ added: !code, code });
  expect(JSON.stringify(groups)).toBe(before);
  expect(result.groups === groups).toBe(!!code);
});

test('keeps only what the basket needs of a line, whatever its names', () => {
  const line = readCartLine({
    id: '5',
    item_name: 'Dolma',
    quantity: '2',
    price: 'x',
    variant_id: 'abc',
    color: '',
    business: { id: 12, name: 'Erbil Kitchen' },
    delivery_rules: [{ min_order: '', delivery_price: '2000' }],
    is_available_now: true,
  });
  const { groups } = addItemToGroups([], line);
  const rules = [{ min_order: 0, max_order: null, delivery_price: 2000 }];
  const business = { businessId: '12', businessName: 'Erbil Kitchen', deliveryRules: rules };
  expect(groups).toEqual([
    {
      ...business,
      note: '',
      items: [
        {
          ...business,
          item_id: 5,
          name: 'Dolma',
          price: 0,
          qty: 2,
          variant_id: null,
          label: null,
          color: null,
          size: null,
          option_selections: [],
          option_selection_key: '[]',
          option_selection_label: null,
          combo_selections: [],
          combo_selection_key: '[]',
          combo_selection_label: null,
          image: null,
        },
      ],
    },
  ]);
});

test.each([
  ['the same business', 12, [line(12, 1)], line(12, 2), 'multi_cart_second_business_required'],
  ['an empty cart', 12, [], line(7, 2), 'single_cart_missing'],
  ['a stray line', 12, [line(13, 1)], line(7, 2), 'single_cart_scope_invalid'],
  ['two businesses', 12, [line(12, 1)], line(7, 2), null],
])('starts a basket from a cart: %s', (_, singleBusinessId, singleItems, newItem, code) =>
  expect(startMultiBusinessCart({ singleItems, singleBusinessId, newItem })).toMatchObject({
    code,
    groups: code ? [] : [{ businessId: '12' }, { businessId: '7' }],
  }),
);

test('changes quantities; what has none left goes', () => {
  const groups = fill([line(1, 1, 2), line(2, 1)]);
  expect(updateLineQuantity(groups, line(1, 1), 100)).toBe(groups);
  expect(updateLineQuantity(groups, { item_id: 1 }, 3)).toBe(groups);
  const more = updateLineQuantity(groups, line(1, 1), 3);
  expect(getMultiBusinessCartTotals(more)).toEqual({
    businessCount: 2,
    itemCount: 4,
    subtotal: 4000,
  });
  expect(more[1]).toBe(groups[1]);
  expect(updateLineQuantity(more, line(2, 1), 0)).toEqual([more[0]]);
  const full = updateLineQuantity(more, line(1, 1), 99);
  // 98 is less than the 99 there, so the line doesn't grow and the limit of 50 isn't asked.
  // Otherwise a line from under a higher limit couldn't be lowered step by step.
  expect(updateLineQuantity(full, line(1, 1), 98, { max_quantity_per_line: 50 })).toMatchObject([
    { items: [{ qty: 98 }] },
    {},
  ]);
});

// The line of 500 says business 9 but sits in the group of 7, whose id overrides it. Its quantity
// stays, since no limits apply here by default. Business 8 vanishes because a group begins with
// its first line.
test('restores what larger limits had allowed, without what makes no sense', () => {
  const stored = [
    { businessId: 'abc', items: [line(1, 1)] },
    null,
    { businessId: 7, note: 'n'.repeat(1500), businessName: 'Naz', items: [line(9, 1, 500), {}] },
    { businessId: 8, items: [] },
  ];
  expect(sanitizeGroups(stored)).toMatchObject([
    { businessId: '7', businessName: 'Naz', note: 'n'.repeat(1000), items: [{ qty: 500 }] },
  ]);
  expect(sanitizeGroups('x')).toEqual([]);
});

const bands = [
  { min_order: 0, max_order: 9999, delivery_price: 3000 },
  { min_order: 10000, max_order: null, delivery_price: 0 },
];

// One unit is in the basket, so the price is the subtotal. A band includes its upper end, 10000
// here, and 9999.5, between the two bands, costs 0. Null means that the rules aren't known, unlike
// an empty list, which costs 0.
test.each([
  [9999, bands, 3000],
  [10000, bands, 0],
  [9999.5, bands, 0],
  [10000, [{ min_order: 0, max_order: 10000, delivery_price: '2000' }], 2000],
  [6000, [{ min_order: 8000, max_order: 5000, delivery_price: 1 }], 0],
  [6000, [{ delivery_price: 'abc' }], 0],
  [6000, [null, { delivery_price: 1000 }], 1000],
  [6000, [], 0],
  [6000, { min_order: 0 }, null],
  [6000, null, null],
])('estimates the delivery of %p', (price, deliveryRules, fee) =>
  expect(
    estimatedDeliveryForGroup({
      businessId: '1',
      businessName: '',
      note: '',
      deliveryRules: readDeliveryRules(deliveryRules),
      items: [{ price, qty: 1 }],
    }),
  ).toBe(fee),
);
