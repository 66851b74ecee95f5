/*
 * Checks how an owner's menu is read, changed and judged, with plain records in place of a server.
 * The menu cases go through `readOwnMenu`, so changes are tried on categories as the screens get
 * them. The later tables feed raw business and category records straight to the approval, group
 * and selection rules.
 */
import { getBusinessApprovalState } from './approval';
import { isFashionBusiness, resolveMenuGroup } from './businessGroup';
import { resolveOwnerItemSelection } from './identity';
import { removeMenuCategoriesItem, updateMenuCategoriesItem } from './menuChanges';
import { readOwnMenu } from './readOwnMenu';

/**
 * Item 10 stands in two categories, once with its id as text, so ids have to be compared as
 * strings. The null is dropped on reading. Drinks names business 9 while the menu is read for '7',
 * so it is left out.
 */
const CATEGORIES = [
  { id: 1, name: 'Grill', items: [{ id: 10, name: 'Kebab' }, null, { id: 11, hidden: 1 }] },
  { id: 2, name: 'Offers', items: [{ id: '10', name: 'Kebab' }] },
  { id: 3, name: 'Drinks', business_id: 9, items: [] },
];

const read = (settings: unknown = null, overview: unknown = null) =>
  readOwnMenu('7', { categories: { data: CATEGORIES }, overview, settings });

test('a change reaches an item in all of its categories, and nothing else', () => {
  const { categories } = read();
  expect(categories.map(({ items }) => items.map(({ is_hidden }) => is_hidden))).toEqual([
    [false, true],
    [false],
  ]);
  // Item 11 is hidden from the start, so three times true means that both copies of item 10 were
  // changed.
  const hidden = updateMenuCategoriesItem(categories, 10, (item) => ({ ...item, is_hidden: true }));
  expect(hidden.flatMap(({ items }) => items.map(({ is_hidden }) => is_hidden))).toEqual([
    true,
    true,
    true,
  ]);
  // These check identity, not just equal content: a category without the item stays the same
  // object, and an id that is listed nowhere gives back the very same array.
  expect(removeMenuCategoriesItem(categories, 11)[1]).toBe(categories[1]);
  expect(updateMenuCategoriesItem(categories, 99, (item) => item)).toBe(categories);
  expect(removeMenuCategoriesItem(categories, 99)).toBe(categories);
});

test('settings that could not be asked for are none; what they leave out is as usual', () => {
  expect(read().settings).toBeNull();
  expect(read('<html>').settings).toBeNull();
  // A record counts as settings only if it is empty or has a known name in it. `message` is none,
  // but `settings` is, even when it holds null.
  expect(read({ message: 'Busy' }).settings).toBeNull();
  expect(read({ settings: null }).settings).toMatchObject({ is_active: true });
  const stored = {
    is_active: '0',
    is_always_open: '0',
    working_hours: { friday: { open: '10:00' } },
  };
  // The stored settings name no currency, so the one of the menu stands in, trimmed and in
  // capitals.
  const { settings, currency } = read({ settings: stored }, { currency: ' usd ' });
  expect(currency).toBe('USD');
  expect(settings).toMatchObject({ is_active: false, is_always_open: false, currency: 'USD' });
  expect(settings!.working_hours).toHaveLength(7);
  // The week begins on Saturday, so Friday has index 6. Its closing time is missing and becomes
  // the usual 22:00.
  expect(settings!.working_hours[6]).toMatchObject({
    name: 'friday',
    open: '10:00',
    close: '22:00',
    is_closed: false,
  });
});

test('a banner is also found in the record of the menu itself', () => {
  for (const name of ['menu_banner_url', 'banner']) {
    const overview = { [name]: 'https://x/1.jpg', business: { cover: 'https://x/2.jpg' } };
    expect(read(null, overview).banner).toBe('https://x/1.jpg');
  }
});

// `accept` decides before `status` and the reason of a rejection. Without it, a status of "active"
// is still pending.
test.each([
  [{ accept: '1', rejection_reason: 'Blurred' }, 'approved'],
  [{ accept: null, status: 'Rejected' }, 'rejected'],
  [{ accept: null, status: 'active' }, 'pending'],
  [{ accept: 2, status: 'active' }, 'approved'],
  [{ status: 'INACTIVE' }, 'pending'],
  [{ accept: 0 }, 'rejected'],
])('%j is %s', (business, state) => {
  expect(getBusinessApprovalState({ source: business })).toBe(state);
});

// A template named by the menu outweighs the name of the business: the same shoe shop moves from
// market to fashion.
test.each([
  [{ name: 'Smart Shoes' }, {}, 'market'],
  [{ name: 'Smart Shoes' }, { menu_template: 'fashion_catalog' }, 'fashion'],
  [{ name: 'Rojin', category: { name: 'Clothing' } }, {}, 'fashion'],
  [{}, {}, ''],
])('%j with %j deals in %j', (business, menu, group) => {
  expect(resolveMenuGroup(business, menu)).toBe(group);
  expect(isFashionBusiness({ source: business }, { source: menu })).toBe(group === 'fashion');
});

test('an item belongs to the part of a category before the category that it names', () => {
  const categories = [
    { id: 1 },
    { id: 2, sub_categories: [{ id: 21, mapped_sub_category_ids: [5] }] },
  ];
  // Part 21 is mapped to 5, so its parent 2 wins over the named category 1.
  expect(resolveOwnerItemSelection({ category_id: 1, sub_category_id: '5' }, categories)).toEqual({
    parentId: '2',
    subId: '21',
  });
  // Ids that match nothing are kept, as text.
  expect(resolveOwnerItemSelection({ category_id: 8, sub_category_id: 9 }, categories)).toEqual({
    parentId: '8',
    subId: '9',
  });
});
