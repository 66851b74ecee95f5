/*
 * Checks the cart of one business without a store: the inspection, the cleaning that rests on it,
 * and the adding, which cleans the cart both before and after the new line goes in. Carts and
 * lines are plain objects, some malformed on purpose, and a null code stands for acceptance. The
 * last test covers passing the cart on to the reminder.
 */
import {
  buildCartAddSnapshot,
  inspectCartBusinessScope,
  sanitizeCartSnapshot,
  syncAbandonedCartReminderForAddResult,
} from './cartScope';

const ofTwelve = { item_id: 1, businessId: '12', qty: 2 };
const ofSeven = { item_id: 5, businessId: 7 };
const twelve = { items: [ofTwelve], businessId: '12' };

// The cart's business is checked before its lines, and is reported even when they have a fault. An
// expectation of 'x' normalizes to nothing and isn't compared. `id` doesn't count as an `item_id`.
test.each([
  ['an empty cart that claims a business', { items: [], businessId: '12' }, null, null],
  ['no list', { items: 'x', businessId: '12' }, null, null],
  ['lines of one business', { ...twelve, expectedBusinessId: ' 12 ' }, null, '12'],
  ['an expectation that is none', { ...twelve, expectedBusinessId: 'x' }, null, '12'],
  ['no business', { items: [ofTwelve], businessId: '' }, 'cart_business_missing', null],
  ['another menu', { ...twelve, expectedBusinessId: 7 }, 'cart_route_business_mismatch', '12'],
  [
    'a line with an id of another kind',
    { ...twelve, items: [ofTwelve, { id: 5, businessId: 12 }] },
    'cart_item_id_missing',
    '12',
  ],
  ['a line that is none', { ...twelve, items: [null] }, 'cart_item_id_missing', '12'],
  ['a stray line', { ...twelve, items: [{ item_id: 1 }] }, 'cart_item_business_missing', '12'],
  [
    "another business's line",
    { ...twelve, items: [ofTwelve, ofSeven] },
    'cart_item_business_mismatch',
    '12',
  ],
])('inspects a cart: %s', (_, cart, code, businessId) =>
  expect(inspectCartBusinessScope(cart)).toEqual({ valid: !code, code, businessId }),
);

test('gives up a cart with a stray line, and writes the business on the lines of a sound one', () => {
  const stray = { item_id: 2, business_id: 13 };
  // The inspection alone would still name '12'; giving up the cart clears the business too, since
  // an empty cart has none.
  expect(sanitizeCartSnapshot([ofTwelve, stray], 12)).toEqual({
    items: [],
    businessId: null,
    valid: false,
    code: 'cart_item_business_mismatch',
  });
  const { items } = sanitizeCartSnapshot([ofTwelve, { item_id: 2, business: { id: 12 } }], 12);
  expect(items[0]).toBe(ofTwelve);
  expect(items[1]).toMatchObject({ businessId: '12' });
});

test('adds up the same line, which keeps its price', () => {
  // The choices '7', 3 and ' 3 ' equal 3 and 7: type, order, spaces and repeats don't make another
  // line. The quantities add up to 2 + 3 = 5, and the price stays 1000, not 1200.
  const first = {
    item_id: 5,
    businessId: 12,
    price: 1000,
    qty: 2,
    option_selections: [{ option_group_id: 12, option_ids: ['7', 3, ' 3 '] as never }],
  };
  const again = {
    item_id: '5',
    businessId: '12',
    price: 1200,
    qty: 3,
    color: '',
    option_selections: [{ option_group_id: '12' as never, option_ids: [3, 7] }],
  };
  const { snapshot } = buildCartAddSnapshot({ items: [], businessId: null, item: first });
  const result = buildCartAddSnapshot({ ...snapshot!, item: again });
  expect(result).toMatchObject({ added: true, replaced: false, businessId: '12' });
  expect(result.snapshot!.items).toEqual([{ ...first, businessId: '12', qty: 5 }]);
});

test.each([
  [2.7, 2],
  [0, 1],
  [-3, 1],
  ['abc', 1],
  [undefined, 1],
])('adds %p as %p', (qty, added) =>
  expect(
    buildCartAddSnapshot({ ...twelve, item: { ...ofTwelve, item_id: 9, qty: qty as number } })
      .snapshot!.items[1]!.qty,
  ).toBe(added),
);

// `change` is spread last and can override cart and item alike. `expectedBusinessId` speaks of the
// cart that is there, not of the new line: '12' matches and the replacement goes on, '13' stops it
// although replacing is allowed.
test.each([
  ['refused', { allowBusinessReplacement: false }, 'cart_business_conflict', '12'],
  ['allowed', {}, null, '7'],
  ['allowed and expected', { expectedBusinessId: '12' }, null, '7'],
  ['expected elsewhere', { expectedBusinessId: '13' }, 'cart_business_changed', '12'],
  [
    'expected, but emptied meanwhile',
    { items: [], businessId: null, expectedBusinessId: '12' },
    'cart_business_changed',
    null,
  ],
  ['without an item', { item: { businessId: 7 } }, 'cart_item_scope_invalid', null],
])("takes another business's line: %s", (_, change, code, businessId) => {
  const result = buildCartAddSnapshot({ ...twelve, item: ofSeven, ...change });
  expect(result).toMatchObject({ added: !code, code, businessId, replaced: !code });
  expect(result.snapshot?.items.length).toBe(code ? undefined : 1);
});

// Lines of two businesses make the cart invalid, so it is emptied before the comparison and no
// business is left to be replaced.
test('a broken cart makes room without counting as replaced', () =>
  expect(
    buildCartAddSnapshot({ items: [ofTwelve, ofSeven], businessId: 12, item: ofSeven }),
  ).toMatchObject({ added: true, replaced: false, snapshot: { businessId: '7' } }));

test('tells the reminder of an added line, whatever becomes of it', async () => {
  const snapshot = { items: [ofTwelve], businessId: '12' };
  // Throws inside a promise's executor, which makes it a rejection that is caught. The executor
  // runs at once, so the calls can be checked without waiting.
  const sync = jest.fn(() => {
    throw new Error('no notifications');
  });
  expect(syncAbandonedCartReminderForAddResult({ added: true, snapshot }, sync)).toBe(true);
  expect(syncAbandonedCartReminderForAddResult({ added: false, snapshot }, sync)).toBe(false);
  expect(sync.mock.calls).toEqual([[snapshot.items, '12']]);
});
