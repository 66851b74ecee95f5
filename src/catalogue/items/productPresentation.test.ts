/*
 * Checks which kind of business is read from the words of an item, a business and the settings,
 * and what profile follows from it.
 */
import {
  detectProductPresentationType,
  getProductPresentationProfile,
} from './productPresentation';
import { readMenuItem } from './readMenuItem';

// "Coffee shop" has a word of both lists, and food is asked first. "Smart Phones" contains "mart"
// but not as a word of its own, so it stays default.
test.each([
  [{}, { business_type: 'Fast-Food' }, 'food'],
  [{ category_name: 'Coffee shop' }, {}, 'food'],
  [{}, { category_name: 'مطعم' }, 'food'],
  [{ business: { name: 'مقهي دجلة' } }, {}, 'food'],
  [{}, { name: 'Super Market' }, 'market'],
  [{}, { name: 'Supermarket' }, 'market'],
  [{}, { name: 'مارکت' }, 'market'],
  [{}, { name: 'ماركت' }, 'market'],
  [{}, { name: 'Smart Phones' }, 'default'],
  [{}, null, 'default'],
])('%j of %j is shown as %s', (item, business, type) => {
  expect(
    detectProductPresentationType(readMenuItem({ ...item }), business && { source: business }),
  ).toBe(type);
});

test('a fashion menu decides alone, and an unknown one has no style', () => {
  const item = readMenuItem({});
  const context = { settings: { source: { menu_type: 'pizza' } } };
  // The flag outranks the "pizza" in the settings.
  expect(getProductPresentationProfile(item, true, context).key).toBe('fashion');
  expect(getProductPresentationProfile(item, false, context).key).toBe('food');
  expect(getProductPresentationProfile(item).contentCardStyle).toBeUndefined();
});
