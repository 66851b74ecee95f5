/*
 * Flattens small menus and checks which category texts each item ends up with, when an item's copy
 * is reused, and where a category's picture is taken from.
 */
import { readMenuItem } from '../items/readMenuItem';
import { flattenMenuCategories, getMenuCategoryThumbImageUris } from './menuCategories';
import { readMenuCategory } from './readMenuCategory';

const tea = { id: 1, name: 'Tea' };
const juice = { id: 2, name: 'Juice', categoryName: 'Fresh' };
const cola = { id: 3, name: 'Cola', is_hidden: true };
const drinks = {
  id: 10,
  name: 'Drinks',
  name_ar: 'مشروبات',
  items: [juice, cola],
  sub_categories: [{ id: 11, name: '☕ Hot', items: [tea, juice] }],
};

// Juice comes first because a category's own items are visited before its subcategories. Cola is
// hidden and left out. Tea is met first under Hot, so its second place under New adds nothing.
test('a menu becomes one list of items that know their category', () => {
  const items = flattenMenuCategories([drinks, { id: 12, name: 'New', products: [tea] }]);
  expect(items).toEqual([
    expect.objectContaining({ id: 2, categoryName: 'Fresh', subCategoryName: '' }),
    expect.objectContaining({
      id: 1,
      categoryId: 10,
      categoryName: 'Drinks',
      categoryNameAr: 'مشروبات',
      subCategoryId: 11,
      subCategoryName: 'Hot',
    }),
  ]);
});

// Only juice is a new object in the second menu, so tea, at index 1, is the very same copy.
// Renaming the category changes the texts that tea carries, which calls for a new copy.
test('an item keeps its copy while neither it nor its category changes', () => {
  const [, before] = flattenMenuCategories([drinks]);
  const cheaper = { ...juice, price: 5 };
  const [, after] = flattenMenuCategories([{ ...drinks, items: [cheaper] }]);
  expect(after).toBe(before);
  expect(flattenMenuCategories([{ ...drinks, name: 'Cups' }])[1]).not.toBe(before);
});

// The cases step down through the sources: the category's own picture, its own items, the separate
// list by category id, then none.
test.each([
  [{ image: 'https://a/own.jpg', items: [{ image: 'https://a/item.jpg' }] }, ['https://a/own.jpg']],
  [{ items: [{}, { image: 'https://a/item.jpg' }] }, ['https://a/item.jpg']],
  [{ id: 7 }, ['https://a/matching.jpg']],
  [{ id: 8 }, []],
])('the picture of %j is %j', (category, uris) => {
  const items = [
    { category_id: 9, image: 'https://a/other.jpg' },
    { category_id: 7, image: 'https://a/matching.jpg' },
  ];
  expect(
    getMenuCategoryThumbImageUris(readMenuCategory({ ...category }), items.map(readMenuItem)),
  ).toEqual(uris);
});
