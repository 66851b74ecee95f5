/*
 * Checks that equal orders come out equal. Three lines are put into groups for businesses 12 and
 * 7, and the payload and the fingerprint are built from them. The payload is compared field by
 * field, the fingerprint only for being the same or not, and the keys against fixed time and
 * random sources.
 */
import { addItemToGroups, type MultiBusinessCartGroup } from '../stores/basketGroups';
import {
  buildOrderGroupFingerprint,
  buildOrderGroupPayload,
  createOrderGroupIdempotencyKey,
} from './orderGroupPayload';

/**
 * The first two lines carry input that has to be normalised: a quantity of 2.9 comes out as 2, the
 * variant 'abc' and the empty colour as null, and the option ids [3, 2] as [2, 3].
 */
const groups = [
  { businessId: 12, item_id: 5, qty: 2.9, variant_id: 'abc', color: '' },
  { businessId: 12, item_id: 6, option_selections: [{ option_group_id: 1, option_ids: [3, 2] }] },
  { businessId: 7, item_id: 9 },
].reduce<MultiBusinessCartGroup[]>((all, line) => addItemToGroups(all, line).groups, []);

const noted = (note: string) => [{ ...groups[0]!, note }, groups[1]!];

const item = {
  quantity: 1,
  variant_id: null,
  option_selections: [],
  combo_selections: [],
  color: null,
  size: null,
};

test('sends ids, quantities and choices, and a note only when there is one', () => {
  const asked = { addressId: '3', idempotencyKey: 'key' };
  expect(buildOrderGroupPayload({ groups: noted('  No onions '), ...asked })).toEqual({
    idempotency_key: 'key',
    address_id: 3,
    payment_method: 'cash_on_delivery',
    businesses: [
      {
        business_id: 12,
        items: [
          { ...item, item_id: 5, quantity: 2 },
          { ...item, item_id: 6, option_selections: [{ option_group_id: 1, option_ids: [2, 3] }] },
        ],
        note: 'No onions',
      },
      { business_id: 7, items: [{ ...item, item_id: 9 }] },
    ],
  });
  expect(
    buildOrderGroupPayload({ groups: noted('  '), ...asked }).businesses[0],
  ).not.toHaveProperty('note');
});

// The last column tells whether the fingerprint must stay the same as that of the plain groups
// sent to address 3.
test.each([
  ['another order of groups', [...groups].reverse(), 3, true],
  [
    'another order of lines',
    [{ ...groups[0]!, items: [...groups[0]!.items].reverse() }, groups[1]!],
    3,
    true,
  ],
  ['blanks around a note', noted('  '), '3', true],
  ['a note', noted('No onions'), 3, false],
  ['another address', groups, 4, false],
  ['fewer businesses', [groups[0]!], 3, false],
])('knows the same order: %s', (_, changed, addressId, same) => {
  const before = buildOrderGroupFingerprint({ groups, addressId: 3 });
  expect(buildOrderGroupFingerprint({ groups: changed, addressId }) === before).toBe(same);
});

test('makes keys of one form, whatever the random source gives', () => {
  const at = () => 1750000000000;
  expect(createOrderGroupIdempotencyKey(at, () => 0)).toBe('mobile-group-mbxstdz4-00000000000000');
  // A random value of 7 is cut to 0.999999999, so each half still has seven characters.
  expect(createOrderGroupIdempotencyKey(at, () => 7)).toBe('mobile-group-mbxstdz4-1z141yy1z141yy');
  // 13 characters of prefix, 8 of time, a dash and twice 7 random ones make 36.
  expect(createOrderGroupIdempotencyKey()).toHaveLength(36);
});
