/*
 * Checks the parts of the request context: the user's name, the meal period, and the cart, both
 * given directly and read from the store of several businesses.
 */
import { useMultiBusinessCartStore } from '@/cart/stores/useMultiBusinessCartStore';

import { getMealPeriod } from './mealPeriods';
import { buildRequestContext, describeCart } from './requestContext';
import { getUserDisplayName } from './userName';

// An empty name means that nothing usable was found, and the context then sends null.
test.each([
  [{ first_name: 'Sara', last_name: 'Kareem' }, 'Sara Kareem'],
  [{ first_name: ' ', data: { name: 'Avin' } }, 'Avin'],
  [{ first_name: 'Sara', last_name: 'x@y.iq' }, 'Sara'],
  [{ first_name: 'a'.repeat(100) }, 'a'.repeat(80)],
  [{ first_name: 'Admin' }, ''],
  [{ name: '+964 (750) 000-00.01' }, ''],
  [{ name: 'user 4821' }, ''],
  [null, ''],
])('%j is called %p', (user, name) => {
  expect(getUserDisplayName(user)).toBe(name);
});

// Most of these hours begin a period; 3 and 22 are the last hours before the next one.
test.each([
  [3, 'late_night'],
  [4, 'early_morning'],
  [7, 'breakfast'],
  [11, 'lunch'],
  [15, 'afternoon_snack'],
  [18, 'dinner'],
  [22, 'dinner'],
  [23, 'late_night'],
])('at %i it is %s', (hour, name) => {
  expect(getMealPeriod(hour).name).toBe(name);
});

test('of a long cart the first five lines go along, and the number of all', () => {
  // The quantities run from 0 to 6, and the 0 counts as 1, so the sum is 22 and not 21.
  const lines = Array.from({ length: 7 }, (_, i) => ({ item_id: i + 1, name: 'Tea', qty: i }));
  // Only the third line names its business, so the search has to go past the first two.
  lines[2] = { ...lines[2]!, ...{ business: { name: 'Cafe', type: 'cafe' } } };
  expect(describeCart({ lines, businessId: '9' })).toMatchObject({
    cart_business_id: '9',
    cart_business_name: 'Cafe',
    cart_business_type: 'cafe',
    cart_item_count: 22,
    cart_items_preview: { length: 5, 0: { id: 1, quantity: 1 } },
  });
});

test.each([
  [['Dukan Kebab House', 'Sarchnar Burger'], 'Dukan Kebab House, Sarchnar Burger'],
  [['Dukan Kebab House', ''], '2 restaurants'],
])('a basket of %j belongs to "%s"', (names, owners) => {
  // In the second case neither the group nor its item names the second business, so the count
  // stands in for the names.
  const groups = names.map((businessName, place) => ({
    businessId: `${101 + place}`,
    businessName,
    deliveryRules: null,
    note: '',
    items: [{ item_id: place + 1, qty: 1, businessName: place ? '' : businessName }],
  }));
  useMultiBusinessCartStore.setState({ groups });
  expect(buildRequestContext(null, 'en')).toMatchObject({
    cart_business_name: owners,
    cart_item_count: 2,
  });
});
