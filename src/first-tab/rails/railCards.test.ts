/*
 * Checks how raw rows become cards: prices and marks, borrowed pictures, shortened titles and the
 * order in which texts are tried. The rows mix numbers with numbers written as strings and leave
 * fields out.
 */
import { readBusiness } from '@/core/records/readBusiness';

import { toDiscountCards, toOrderAgainCards, toSpecialCards, toUsualItemCards } from './railCards';

// A `final_price` of 0 wins over a price of 9000, as only null or undefined falls back. One order
// gets no mark, three get "3x". Without a business the id is null, and without a price there is a
// dash.
test('a usual item costs what its own menu says, in its currency', () => {
  const cards = toUsualItemCards(
    [
      {
        menu_item_id: 1,
        business_id: 7,
        name: 'Kebab',
        price: 9000,
        final_price: 0,
        times_ordered: 1,
      },
      {
        id: 2,
        business_id: '8',
        name: 'Charger',
        price: '12.5',
        currency: 'USD',
        times_ordered: '3',
      },
      { id: 3, name: 'Lost' },
    ],
    'en',
  );
  expect(cards).toMatchObject([
    { businessId: 7, meta: '0 IQD', mark: undefined },
    { businessId: 8, meta: '$12.50', mark: '3x' },
    { businessId: null, meta: '-' },
  ]);
});

test('a business without a picture borrows one of what the customer orders there', () => {
  const usual = toUsualItemCards([{ id: 1, business_id: 7, image: 'http://a/kebab.png' }], 'en');
  const roma = [readBusiness({ id: 7, name: 'Roma', orders_count: 2 })];
  const image = 'http://a/kebab.png';
  expect(toOrderAgainCards(roma, 'en', usual)).toMatchObject([{ image, mark: '2x' }]);
  expect(toSpecialCards(roma, 'en', usual)).toMatchObject([{ image }]);
});

// Only a dash with a space on either side splits a title, so "Pizza-Roma" stays whole, and a title
// that is nothing but a dash is kept. A percentage of 0 gives no mark.
test.each([
  [{ title: 'Pizza Roma - 20% off', discount_percent: '15' }, 'Pizza Roma', '-15%'],
  [{ title: 'Pizza-Roma', discount: 10 }, 'Pizza-Roma', '-10%'],
  [{ title: ' – ', discount_percent: 0 }, '–', undefined],
])('%j is called %s and marked %s', (business, name, mark) => {
  expect(toDiscountCards([readBusiness(business)], 'en')[0]).toMatchObject({ name, mark });
});

test('Ziruzi’s own words for a special business come before the business’s', () => {
  const business = {
    title_ku: 'تایبەت',
    subtitle_en: 'Best of the week',
    name: 'Roma',
    card_style: 'VIP',
    cats: [{ categories: { name: 'Grill' } }],
  };
  // For "ckb" the fields end in `_ku`. The subtitle has neither that form nor a plain one, so the
  // English one is taken; "ar" finds no title and falls back on the name.
  const show = (language: 'ckb' | 'ar') =>
    toSpecialCards([readBusiness(business)], language, [])[0];
  expect(show('ckb')).toMatchObject({ name: 'تایبەت', meta: 'Best of the week', cardStyle: 'vip' });
  expect(show('ar')).toMatchObject({ name: 'Roma' });
});
