/*
 * Feeds half-broken server records to the menu and item readers and checks that unusable parts
 * turn into null, 0 or an empty list while good ones come through converted.
 */
import { getPreviewItems } from '../categories/readMenuCategory';
import { getItemChoices } from '../items/itemChoices';
import { readMenuItem } from '../items/readMenuItem';
import { readMenuOverview } from './readMenuOverview';

test('a menu is read as far as it makes sense', () => {
  // The business is text, not a record, so it reads as null. The lists carry null and 'x' beside
  // one good entry each, and only that entry may remain.
  const menu = readMenuOverview({
    business: 'Naz',
    settings: { currency: 'usd', delivery_rules: [null, { min_order: '0', delivery_price: 'x' }] },
    categories: [null, { category_id: 3, children: {}, items: [null, 'x', { id: 1 }] }],
    featured_combos: {},
  });
  expect(menu).toMatchObject({
    business: null,
    currency: 'USD',
    delivery_rules: [{ min_order: 0, max_order: null, delivery_price: 0 }],
    categories: [{ id: 3, sub_categories: [] }],
    featured_combo: null,
  });
  expect(getPreviewItems(menu.categories[0]!)).toMatchObject([{ id: 1 }]);
});

test('an item is the same record for as long as its source is, and takes no other fields', () => {
  const sent = { id: 5, price: '1500', variants: [null, { id: 1, stock: '0' }], option_groups: {} };
  const item = readMenuItem(sent);
  // toBe compares identity, so a second read that built an equal record would fail here.
  expect(readMenuItem(sent)).toBe(item);
  expect(item.price).toBe(1500);
  expect(getItemChoices(item)).toMatchObject({
    variants: [{ id: 1, stock: 0 }],
    option_groups: [],
  });

  // @ts-expect-error A misspelt field doesn't compile.
  const changed: typeof item = { ...item, finl_price: 5 };
  // No final price was sent. Without a discount it comes out as the price itself, 1500.
  expect(changed.final_price).toBe(1500);
});
