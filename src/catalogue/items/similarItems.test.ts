/*
 * Checks the order, the limit and the removal of doubles among similar items.
 */
import { readMenuItem } from './readMenuItem';
import { getSimilarMenuItems } from './similarItems';

test('similar items are available ones, those of the same category first', () => {
  const item = readMenuItem({ id: 1, category_id: 5 });
  const same = readMenuItem({ id: 2, category_id: '5' });
  const other = readMenuItem({ id: 3, category_id: 6 });
  const soldOut = readMenuItem({ id: 4, category_id: 5, status: 'sold_out' });
  const again = readMenuItem({ menu_item_id: '1' });
  const items = [other, soldOut, item, again, same, { ...same }];
  // The sold-out item goes, "again" shares the key "1" with the item itself, and the copy of
  // "same" repeats its id. "other" was listed first but is of another category.
  expect(getSimilarMenuItems(item, items)).toEqual([same, other]);
  expect(getSimilarMenuItems(item, items, 1)).toEqual([same]);
  expect(getSimilarMenuItems(null, items)).toEqual([]);
});
