/*
 * Checks in which order a search lists the items that the menu already holds and those that the
 * server found. A helper builds the feed and the browsing state by hand, lets the hook settle and
 * returns just the ids, so each test compares short lists.
 */
import { renderHook } from '@testing-library/react-native';

import { settle } from '../../testing/settle';

import { readMenuCategory } from '@/catalogue/categories/readMenuCategory';
import { readMenuItem } from '@/catalogue/items/readMenuItem';
import { LocaleProvider } from '@/i18n/LocaleProvider';

import { useFoundItems } from './useFoundItems';
import type { MenuBrowsing } from './useMenuBrowsing';
import type { MenuFeed } from './useMenuFeed';

const categories = [
  readMenuCategory({
    id: 3,
    name: 'Milk and eggs',
    items: [
      { id: 1, name: 'Fresh milk', category_id: 3 },
      { id: 2, name: 'Eggs, 12 pieces', category_id: 3 },
    ],
  }),
];
const fromServer = [
  readMenuItem({ id: 4, name: 'Veggie burger' }),
  readMenuItem({ id: 5, name: 'Eggs, 30 pieces' }),
];
const selection = { categoryId: null, discounted: false };

async function find(query: string, feed: Partial<MenuFeed>) {
  const browsing = { search: { isActive: true, query }, selection } as MenuBrowsing;
  const { items = [] } = feed;
  const answers = { items, firstItems: items, total: 0, ...feed } as MenuFeed;
  const { result } = renderHook(() => useFoundItems(answers, browsing, categories), {
    wrapper: LocaleProvider,
  });
  await settle();
  return result.current.items.map(({ id }) => id);
}

test('what is called so comes first, whoever has found it', async () => {
  expect(await find('egg', { isPending: true })).toEqual([2]);
  // Item 4 comes last though the server sent it first: its name has "egg" inside "Veggie", not at
  // the start of a word.
  expect(await find('egg', { items: fromServer, isPending: false })).toEqual([2, 5, 4]);
});

test('what belongs to it in another way shows when nothing is called so', async () => {
  expect(await find('milk and', { isPending: true })).toEqual([]);
  // No item is called this, but the category of both is. They are held back until the feed is no
  // longer pending, here with no items of its own.
  expect(await find('milk and', { isPending: false })).toEqual([1, 2]);
});
