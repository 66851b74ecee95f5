/*
 * Checks which raw records are fit for a product card.
 */
import { filterRenderableMenuItems } from './renderableItems';

const tea = { id: 7, name: 'Tea', price: '500' };

// "TRUE" and 0 aren't among the exact values that hide an item. An id of 0 isn't passed over for
// menu_item_id, and fails. A null final price gives way to the price, an empty one doesn't.
test.each([
  ['with another name for each fact', { uuid: 'a-b', label: 'Tea', base_price: 0 }, true],
  ['that is not quite hidden', { ...tea, is_hidden: 'TRUE', active: 0 }, true],
  ['hidden by a flag', { ...tea, hidden: 'true' }, false],
  ['that is not active', { ...tea, active: false }, false],
  ['hidden by its status', { ...tea, status: 'Hidden' }, false],
  ['with the id 0', { ...tea, id: 0, menu_item_id: 7 }, false],
  ['named by an emoji alone', { ...tea, name: '🫖' }, false],
  ['without a final price yet', { ...tea, final_price: null }, true],
  ['with an empty final price', { ...tea, final_price: '' }, false],
  ['with words for a price', { ...tea, price: 'ask us' }, false],
])('tells whether to show an item %s', (_case, item, shown) => {
  expect(filterRenderableMenuItems([item, null])).toEqual(shown ? [item] : []);
});
