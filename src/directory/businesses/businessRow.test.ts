/*
 * Checks what a row in a list of businesses shows: the menu it opens, its badges and frame, its
 * city, description and opening time. The cases go through read, so each names only the fields it
 * is about.
 */
import { readBusiness } from '@/core/records/readBusiness';
import { loadDictionary } from '@/i18n/i18n';

import { readBusinessRow } from './businessRow';

// Some badges are expected in Arabic, so the dictionary has to be loaded before the first test.
beforeAll(() => loadDictionary('ar'));

/**
 * A case can override the id of 9. Where it doesn't, 9 is the menu that opens if no link holds a
 * number.
 */
const read = (business: object) =>
  readBusinessRow(readBusiness({ id: 9, name: 'Roma', ...business }), 'ar');

// The number comes from the path: in the second row neither the port nor v=2 is taken for it.
test.each([
  [{ menu_link: 'https://m1.example.com/palvo/182' }, 182],
  [{ menu_url: 'http://10.0.0.7:8080/shops/31/menu?v=2' }, 31],
  [{ link: 'm1.example.com/palvo/182' }, 182],
  [{ menu: { link: '/palvo/menu' } }, 9],
  [{ menu_link: 'https://m1.example.com' }, 9],
  [{ id: 0 }, null],
  [{ id: null, business_id: '12', menu_id: 7 }, 12],
])('%j opens the menu of %s', (business, menuId) => {
  expect(read(business).menuId).toBe(menuId);
});

// A percentage alone gives the frame but no badge; has_home_discount is needed for that. Where a
// business is both special and discounted, it gets two badges and the frame of the discount. The
// texts '0' and '0.00' count as no.
test.each([
  [{ has_home_discount: true, discount_percent: '12.5' }, ['-12.5%'], 'discount'],
  [{ has_home_discount: 1, discount_percent: 0, discount_label: 'Sale' }, ['Sale'], 'discount'],
  [{ discount_percent: 20 }, [], 'discount'],
  [{ has_home_discount: '0', discount_percent: '0.00', is_home_special: '0' }, [], undefined],
  [{ is_home_special: true, has_home_discount: true }, ['مميز', 'تخفيض'], 'discount'],
  [{ is_home_special: true, badge: 'VIP' }, ['VIP'], 'special'],
])('%j is marked %j', (business, labels, frame) => {
  expect(read(business)).toMatchObject({ badges: labels.map((label) => ({ label })), frame });
});

test.each([
  [{ city_name: { name: 'Erbil', name_translations: { ar: 'أربيل' } } }, 'أربيل'],
  [{ city_name: { name: 'Erbil', name_translations: { en: 'Erbil' } } }, 'Erbil'],
  [{ city: { name: 'Erbil' } }, 'Erbil'],
  [{ city: 'Erbil' }, 'Erbil'],
])('%j is in %s', (business, city) => expect(read(business).city).toBe(city));

// Food, the first category, isn't among the further ones, and they end after two, so Cafe is
// missing.
test('a description of tags alone gives way to the further categories', () => {
  const cats = ['Food', 'Grill', 'Pizza', 'Cafe'].map((name) => ({ categories: { name } }));
  const { description, categories } = read({ cats, description: '<p><br/></p>' });
  expect([description, categories]).toEqual(['', ['Grill', 'Pizza']]);
  expect(read({ cats, about: ' <b>Since</b> 1990 ' }).description).toBe('Since 1990');
});

// A 1 leaves isOpen undefined, while false is taken as it is. Baghdad is three hours ahead of UTC,
// so 06:05 becomes 09:05.
test('only the server says whether a business is open, and when it opens by Baghdad’s clock', () => {
  expect(read({ is_open_now: 1 }).isOpen).toBeUndefined();
  const opens = '2027-01-02T06:05:00Z';
  expect(read({ is_open_now: false, next_open_at: opens })).toMatchObject({
    isOpen: false,
    opensAt: '09:05',
  });
  // A time that can't be read gives an empty text and doesn't throw.
  expect(read({ next_open_at: 'soon' }).opensAt).toBe('');
});
