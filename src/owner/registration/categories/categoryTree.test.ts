/*
 * Pins down how a category's parent is found among the shapes a reply can have, and that chosen
 * ids are compared as texts.
 */
import { getParentId, isChosen, toggleCategory } from './categoryTree';

// In the first row the empty text of parent_category.id wins over parent_id '7', as only null or
// undefined there lets the later names speak.
test.each([
  [{ parent_category: { id: '' }, parent_id: '7' }, ''],
  [{ parent_category: { id: null }, parent_id: 7 }, '7'],
  [{ parent: { parent: 7 } }, '7'],
  [{ parent: { id: 7, parent: 3 } }, '7'],
  [{ parent: {} }, ''],
  [{ parent: null }, ''],
])('%j has the parent %p', (category, parent) => expect(getParentId(category)).toBe(parent));

test('a category can be unchosen whether its id is a number or a text', () => {
  expect(isChosen([12], '12')).toBe(true);
  // Both 12 and '12' go, so an id that was chosen twice doesn't stay behind.
  expect(toggleCategory([12, 3, '12'], '12')).toEqual([3]);
  expect(toggleCategory([3], '12')).toEqual([3, '12']);
});
