/*
 * Checks what is read from a business for its card and for the ways to contact it. For the card,
 * raw records go through readBusiness and then readBusinessCard; readContacts gets its records
 * directly.
 */
import { readBusiness } from '@/core/records/readBusiness';

import { readBusinessCard } from './readBusinessCard';
import { readContacts } from './contacts';

const inKurdish = (business: object) => readBusinessCard(readBusiness({ ...business }), 'ckb');

// The field discount holds the reduced price, not the amount taken off: 150 instead of 200 is 25%
// off. A reduced price of 0 counts as no discount, 996 instead of 1000 is too little to show, and
// prices that aren't a list give 0.
test.each([
  [
    [
      { price: 200, discount: 150 },
      { price: '100', discount: '90' },
    ],
    25,
  ],
  [[{ price: 100, discount: 100 }, { price: 100, discount: 0 }, { discount: 5 }, null], 0],
  [[{ price: 1000, discount: 996 }], 0],
  [{ price: 100, discount: 50 }, 0],
])('of the prices %j, the card shows %d %% off', (prices, discount) => {
  expect(inKurdish({ prices }).discount).toBe(discount);
});

// 4.35 is held in binary as slightly less and so is written 4.3, while 4.25 is held exactly and
// goes up to 4.3.
test.each([
  [4, '4'],
  [4.25, '4.3'],
  [4.35, '4.3'],
  ['4.5', '4.5'],
  ['good', '0'],
  [undefined, '0'],
])('a rating of %p is written %s', (reviews_rating_sum, rating) => {
  expect(inKurdish({ reviews_rating_sum }).rating).toBe(rating);
});

test('names come in the app’s language, and a province stands with its city only', () => {
  const named = (en: string, ckb?: string) => ({ name: en, name_translations: { ckb } });
  // The first entry has no category and must not count: three remain, of which two are shown and
  // one is counted as further.
  const cats = [{}, ...['Food', 'Grill', 'Pizza'].map((name) => ({ categories: named(name) }))];
  const card = inKurdish({
    ...named('Erbil Bakery', 'نانەواخانە'),
    province_name: named('Erbil', 'هەولێر'),
    city_name: named('Soran'),
    cats,
  });
  expect(card).toMatchObject({
    name: 'نانەواخانە',
    place: 'هەولێر، Soran',
    categories: ['Food', 'Grill'],
    furtherCategories: 1,
  });
  // A city alone gives no place at all, and a city with the same name as its province is written
  // once.
  expect(inKurdish({ city_name: named('Soran') }).place).toBe('');
  const erbil = named('Erbil', 'هەولێر');
  expect(inKurdish({ province_name: erbil, city_name: erbil }).place).toBe('هەولێر');
});

// Only the ways named in a row are checked, and undefined means that there must be no target. In
// the first row the phone is a dial code, so the mobile number takes its place.
test.each([
  [
    { phone: '*21*0750#', mobile: '0750 123 4567' },
    { phone: '07501234567', whatsapp: undefined },
  ],
  [{ phone: '+964 (0)750-123' }, { phone: '+964750123', whatsapp: '964750123' }],
  [{ whatsapp: '٠٧٧٠ ١٢٣ ٤٥٦٧' }, { phone: undefined, whatsapp: '9647701234567' }],
  [{ website: 'www.sara.iq/menu/' }, { website: 'https://www.sara.iq/menu/' }],
  [{ website: 'javascript:alert(1)' }, { website: undefined }],
  [{ website: 'sara.iq:8080' }, { website: 'https://sara.iq:8080' }],
  [
    { instagram: 'HTTPS://www.Instagram.com/sara.shop/?hl=en' },
    { instagram: 'https://www.instagram.com/sara.shop' },
  ],
  [{ instagram: '@sara ?x' }, { instagram: 'https://www.instagram.com/sara' }],
])('%j leads to %j', (business, targets) => {
  const contacts = readContacts(business) as Record<string, { target: string } | undefined>;
  // The way stands on both sides so that a failed check says which one it was.
  for (const [way, target] of Object.entries(targets)) {
    expect([way, contacts[way]?.target]).toEqual([way, target]);
  }
});
