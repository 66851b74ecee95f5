import {
  detectProductPresentationType,
  getProductPresentationProfile,
  getProductsTitle,
} from './productPresentation';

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
  expect(detectProductPresentationType(item, business)).toBe(type);
});

test('a fashion menu decides alone, and an unknown one has no style', () => {
  const context = { settings: { menu_type: 'pizza' } };
  expect(getProductPresentationProfile({}, true, context).key).toBe('fashion');
  expect(getProductPresentationProfile({}, false, context).key).toBe('food');
  expect(getProductPresentationProfile({}).contentCardStyle).toBeUndefined();
});

test('Kurdish has its title under both codes', () => {
  expect(['en', 'ar', 'ckb', 'tr'].map(getProductsTitle)).toEqual([
    'Products',
    'المنتجات',
    'بەرهەمەکان',
    'Products',
  ]);
});
