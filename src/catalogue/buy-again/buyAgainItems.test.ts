/*
 * Tests how thin rows of earlier orders become complete items: where the rows are found, which
 * source wins for a field, which rows are dropped, and how the count is worded.
 */
import { textIn } from '@/i18n/i18n';

import { prepareMenuItemForList } from '../pictures/galleries';
import {
  filterValidBuyAgainItems,
  normalizeBuyAgainItems,
  parseBuyAgainRows,
  formatBuyAgainCount,
} from './buyAgainItems';

/**
 * Prepared as the menu does it, so it already carries a picture address that a row's own picture
 * has to replace.
 */
const falafel = prepareMenuItemForList({
  id: 5,
  name: 'Falafel',
  price: 2000,
  final_price: 1800,
  image: 'data:known',
});

test('completes a thin row with the item that the menu shows', () => {
  // 99 is the row's own id. The item is found by menu_item_id 5, and that becomes the id of the
  // result.
  const [item] = normalizeBuyAgainItems([{ id: 99, menu_item_id: 5, count: 3 }], [falafel]);
  expect(item).toMatchObject({
    id: 5,
    name: 'Falafel',
    price: 2000,
    final_price: 1800,
    times_ordered: 3,
    _itemThumbImageUrl: 'data:known',
  });
});

test('takes what the row says before what its item or the menu says', () => {
  const row = {
    id: 99,
    menu_item: { id: 5, name_ar: 'فلافل', image: 'data:nested', price: 'n/a' },
    image: 'data:row',
    final_price: '1500',
  };
  // The nested price 'n/a' is passed over for the menu's 2000, while the row's own final price
  // stays the text that it was.
  expect(normalizeBuyAgainItems([row], [falafel])[0]).toMatchObject({
    id: 5,
    name: 'Falafel',
    name_ar: 'فلافل',
    price: 2000,
    final_price: '1500',
    image: 'data:row',
    _itemThumbImageUrl: 'data:row',
  });
});

test.each([
  ['without a readable price', { id: 1, name: 'Tea', price: 'n/a' }],
  ['without a name', { id: 1, price: 500 }],
  ['with the id 0', { id: 0, name: 'Tea', price: 500 }],
  ['that is no record', 'Tea'],
])('drops a row %s', (_case, row) => {
  expect(normalizeBuyAgainItems([row])).toEqual([]);
});

test('shows each visible item of the business once', () => {
  const tea = { id: 1, name: 'Tea', price: 500 };
  const items = [
    tea,
    { ...tea, menu_item_id: '1' },
    { ...tea, id: 2, business_id: 8 },
    { ...tea, id: 3, business_id: '7' },
    { ...tea, id: 4, is_hidden: true },
  ];
  // The second item repeats id 1 as text, the third is business 8's and the last is hidden. The
  // first names no business and therefore counts as the asked one's.
  expect(filterValidBuyAgainItems(items, 7)).toEqual([items[0], items[3]]);
});

test('finds the rows wherever the reply has them', () => {
  expect(parseBuyAgainRows({ data: { data: [1] } })).toEqual([1]);
  expect(parseBuyAgainRows({ items: null, result: [2] })).toEqual([2]);
  expect(parseBuyAgainRows(null)).toEqual([]);
});

test.each([
  [0, ''],
  [NaN, ''],
  [1, 'Ordered before'],
  [4, '4 times'],
])('says how often: %d', (count, expected) => {
  expect(formatBuyAgainCount(count, textIn('en'))).toBe(expected);
});
