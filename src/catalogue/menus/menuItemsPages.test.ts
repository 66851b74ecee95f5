/*
 * Checks how a page of menu items is asked for, named, kept and dropped. The first two tests
 * compare return values; the others go through the shared `queryClient`, emptied before each test
 * so that no earlier page counts. Only the last one sends requests.
 */
import { queryClient } from '@/core/api/queryClient';

import { answerRequests } from '../../../testing/answerRequests';
import {
  getAllFeedIdentityKey,
  getCachedMenuItemsPayload,
  getMenuItemsCacheKey,
  getMenuItemsRequestParams,
  menuItemsPageQuery,
  setCachedMenuItemsPayload,
} from './menuItemsPages';

const rice = { id: 7, name: 'Rice', price: 2000 };

beforeEach(() => queryClient.clear());

// Two blanks are no search, so sub-category 3 is sent. ' Rice' is one: the 3 is dropped and the
// text goes out as typed.
test.each([
  [['  ', 3, false], { sub_category_id: 3 }],
  [[' Rice', 3, true], { q: ' Rice', discounted: 1 }],
  [[], {}],
])('asks with %j for %j', (selection, expected) => {
  expect(getMenuItemsRequestParams(...(selection as [string, number, boolean]))).toEqual(expected);
});

test('names pages and lists by all that they depend on', () => {
  const params = { q: 'rice', discounted: 1 } as const;
  expect(getMenuItemsCacheKey(5, 'ar', '', 1, 24, params)).toBe(
    '5::ar::all::1::24::discounted:1|q:rice',
  );
  // Category 0 is a real choice and must not turn into 'all' as the empty string does.
  expect(getMenuItemsCacheKey(5, 'ar', 0)).toBe('5::ar::0::1::24::');
  const feed = { businessId: 5, query: 'Rice!', selectedFashionSizes: ['M ', 'xl'] };
  expect(getAllFeedIdentityKey({ ...feed, selectedFashionSizes: ['XL', 'm'] })).toBe(
    getAllFeedIdentityKey(feed),
  );
});

test('keeps a good page for three minutes, and does not let a bad one take its place', () => {
  const page = { data: { items: [rice] } };
  const start = Date.now();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(start);
  setCachedMenuItemsPayload(page, 5, 'en');
  // Neither is written: the first has no items, the second a hidden one.
  setCachedMenuItemsPayload({ data: [] }, 5, 'en');
  setCachedMenuItemsPayload({ data: [rice, { ...rice, hidden: true }] }, 5, 'en');
  clock.mockReturnValue(start + 180000);
  expect(getCachedMenuItemsPayload(5, 'en')).toEqual(page);
  clock.mockReturnValue(start + 180001);
  expect(getCachedMenuItemsPayload(5, 'en')).toBeNull();
  clock.mockRestore();
});

test('forgets the oldest page when there are too many', () => {
  // Room is made before each write, so the 81st leaves 80.
  for (let page = 1; page <= 81; page++)
    setCachedMenuItemsPayload({ data: [rice] }, 5, 'en', 1, page);
  const cached = queryClient.getQueryCache().findAll({ queryKey: ['menu-items'] });
  expect(cached).toHaveLength(80);
});

test('asks for a page as it was loaded ahead, and again for an empty one', async () => {
  const requests = answerRequests(({ url }) => ({
    data: { data: url.includes('q=') ? [] : [rice] },
  }));
  const first = menuItemsPageQuery(5, 'en', 2);
  const search = menuItemsPageQuery(5, 'en', null, 1, 24, { q: 'x' });
  // Each fetch waits for the one before. The filled page is then fresh and saves a request, while
  // the empty one is stale at once: four fetches, three requests.
  for (const query of [first, first, search, search])
    await queryClient.fetchQuery(query as typeof first);
  expect(requests.map(({ url }) => new URL(url).search)).toEqual([
    '?page=1&per_page=24&lite=1&variant_summary=1&category_id=2',
    '?page=1&per_page=24&lite=1&variant_summary=1&q=x',
    '?page=1&per_page=24&lite=1&variant_summary=1&q=x',
  ]);
});
