/*
 * Tests that items and categories find each other by an id or by a name, under the varying fields
 * in which the server sends them.
 */
import { readMenuItem } from '../items/readMenuItem';
import { itemBelongsToMenuCategory, itemSharesMenuCategory } from './categoryMatching';
import { readMenuCategory } from './readMenuCategory';

// Each case is an item, a category and whether they match. An id matches as number or text, names
// match despite emoji or a different kaf, and an empty name or a missing item matches nothing.
test.each([
  [{ global_category_id: 12 }, { id: '12' }, true],
  [{ sub_category: { id: 3 } }, { category_id: 3 }, true],
  // Arabic and Persian kaf.
  [{ categoryName: 'مشكلات' }, { name_ar: 'مشکلات' }, true],
  [{ category: { name_translations: { ckb: '🍔 بەرگر' } } }, { name_ku: 'بەرگر' }, true],
  [{ category_slug: 'hot-drinks' }, { category: { name: 'Hot drinks' } }, true],
  [{ category_id: 4, category_name: 'Tea' }, { id: 5, name: 'Coffee' }, false],
  [{ category_name: '' }, { id: 5 }, false],
  [null, { id: 5 }, false],
])('%j belongs to %j: %s', (item, category, belongs) => {
  expect(
    itemBelongsToMenuCategory(
      item && readMenuItem({ ...item }),
      readMenuCategory({ ...category }),
      'ku',
    ),
  ).toBe(belongs);
});

test('items share a category by any of its names', () => {
  const tea = readMenuItem({ categoryId: 1, categoryName: 'Drinks' });
  const shares = (item: typeof tea, other: object) =>
    itemSharesMenuCategory(item, readMenuItem({ ...other }));
  expect(shares(tea, { category_id: '1' })).toBe(true);
  // Case and punctuation are folded away, so 'drinks!' meets 'Drinks'.
  expect(shares(tea, { category_name: 'drinks!' })).toBe(true);
  expect(shares(tea, { category_id: 2 })).toBe(false);
  // Two items without a category have no keys, and so share none.
  expect(shares(readMenuItem({}), {})).toBe(false);
});
