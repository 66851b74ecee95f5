/*
 * Checks how two edited copies of a form are joined, with each side given only as its difference
 * from the form as opened. One table holds changes that fit together, where both results must be
 * equal and nothing clashes. The other holds conflicts, where `mine` and `theirs` differ only in
 * what is disputed.
 */
import { joinForm } from './joinChanges';

const opened = {
  name: 'Kebab',
  price: '9000',
  barcode: '12',
  province: '1',
  city: '11',
  categories: [3, 4],
  rows: [
    { client_id: 'a', price: '1', stock: '5' },
    { client_id: 'b', price: '2', stock: '5' },
    { client_id: 'c', price: '3', stock: '5' },
  ],
};
type Form = typeof opened;
const row = (client_id: string, price = '1', stock = '5') => ({ client_id, price, stock });

const join = (typed: Partial<Form>, now: Partial<Form>) =>
  joinForm({ opened, typed: { ...opened, ...typed }, now: { ...opened, ...now } }, [
    ['province', 'city'],
  ]);

// In the list, one side took out 4 and added 5, the other took out 3 and added 6, which leaves [5,
// 6]. The rows `b` and `c` go because the side that still has them left them unchanged.
test.each<[string, Partial<Form>, Partial<Form>, Partial<Form>]>([
  ['different fields', { name: 'Tikka' }, { price: '8000' }, { name: 'Tikka', price: '8000' }],
  ['the same change', { price: '8000' }, { price: '8000' }, { price: '8000' }],
  ['entries of a list', { categories: [3, 5] }, { categories: [4, 6] }, { categories: [5, 6] }],
  [
    'fields of one row, and rows that come and go',
    { rows: [row('a', '7'), row('b', '2'), row('new here')] },
    { rows: [row('a', '1', '4'), row('c', '3'), row('new there')] },
    { rows: [row('a', '7', '4'), row('new here'), row('new there')] },
  ],
])('both sides keep %s', (_what, typed, now, joined) => {
  const { mine, theirs, clashes } = join(typed, now);
  expect(clashes).toEqual([]);
  expect(mine).toEqual({ ...opened, ...joined });
  expect(theirs).toEqual(mine);
});

// Province and city are bound as one piece, so city 12 against province 2 with city 21 is a single
// clash under `province`.
test.each<[string, Partial<Form>, Partial<Form>, string[], unknown]>([
  ['a field', { price: '8000' }, { price: '7000' }, ['price'], '7000'],
  ['a place', { city: '12' }, { province: '2', city: '21' }, ['province'], [['2'], ['21']]],
  [
    'a field of a row',
    { rows: [row('a', '1', '9'), ...opened.rows.slice(1)] },
    { rows: [row('a', '1', '4'), ...opened.rows.slice(1)] },
    ['rows', 'a', 'stock'],
    '4',
  ],
  [
    'a row that is gone',
    { rows: [row('a', '8'), ...opened.rows.slice(1)] },
    { rows: opened.rows.slice(1) },
    ['rows', 'a'],
    undefined,
  ],
])('%s that both have changed is told, and kept in both ways', (_what, typed, now, path, value) => {
  // One undisputed change on each side shows that a clash doesn't hold up the rest.
  const { mine, theirs, clashes } = join({ name: 'Tikka', ...typed }, { barcode: '34', ...now });
  expect(clashes).toEqual([{ path, theirs: value }]);
  const others = { ...opened, name: 'Tikka', barcode: '34' };
  expect(mine).toEqual({ ...others, ...typed });
  expect(theirs).toEqual({ ...others, ...now });
});
