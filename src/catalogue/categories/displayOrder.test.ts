/*
 * Checks how items are ordered for display and how a page is made ready, with one category order
 * and one list of items that the cases share. Sorting works on a mapped copy, so no case disturbs
 * the list for the next.
 */
import { readMenuItem } from '../items/readMenuItem';
import {
  buildCategoryOrderMap,
  getItemCategoryDisplayOrder,
  orderMenuItemsForDisplay,
  prepareAllFeedPageForStableMerge,
} from './displayOrder';
import { readMenuCategory } from './readMenuCategory';

/**
 * An id keeps the first place written for it: 1 stays at place 0 although the second category
 * names it too, and 2 stands at place 1.
 */
const order = buildCategoryOrderMap(
  [{ id: 1 }, { id: 2, global_category_id: 1 }].map(readMenuCategory),
);
const items = [
  { id: 'A', category_id: 2 },
  { id: 'B', category_id: 2, discount: 5 },
  { id: 'C', category: { id: '1' } },
  { id: 'D', category_id: 1, discount: 5 },
].map(readMenuItem);
const idsOf = (list: { id?: unknown }[]) => list.map(({ id }) => id).join('');

test.each([
  [{}, 'BDAC'],
  [{ sortRegularByCategory: true }, 'BDCA'],
  [{ categoryOrderFirst: true }, 'DCBA'],
])('with %j, items are shown as %s', (options, ids) => {
  expect(idsOf(orderMenuItemsForDisplay(items, order, options))).toBe(ids);
});

test('an item of no known category comes last', () => {
  expect(getItemCategoryDisplayOrder(readMenuItem({ category_id: 9 }), order)).toBe(
    Number.MAX_SAFE_INTEGER,
  );
});

// The page holds A twice and each result has it once. A query leaves the order alone even when a
// category is chosen.
test.each([
  [{}, 'ABCD'],
  [{ categoryId: 2, hasQuery: true }, 'ABCD'],
  [{ categoryId: 2 }, 'BDAC'],
  [{ discounted: true }, 'BDAC'],
])('a page asked for with %j is kept as %s', (selection, ids) => {
  expect(idsOf(prepareAllFeedPageForStableMerge([...items, items[0]!], order, selection))).toBe(
    ids,
  );
});
