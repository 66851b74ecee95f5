import { getSimilarMenuItems } from './similarItems';

test('similar items are available ones, those of the same category first', () => {
  const item = { id: 1, category_id: 5 };
  const same = { id: 2, category_id: '5' };
  const other = { id: 3, category_id: 6 };
  const soldOut = { id: 4, category_id: 5, status: 'sold_out' };
  const items = [other, soldOut, null, item, { menu_item_id: '1' }, same, { ...same }];
  expect(getSimilarMenuItems(item, items)).toEqual([same, other]);
  expect(getSimilarMenuItems(item, items, 1)).toEqual([same]);
  expect(getSimilarMenuItems(null, items)).toEqual([]);
});
