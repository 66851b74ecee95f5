/*
 * Tests how the filters of the business list change, how they end up in the address of a request,
 * and which numbers the pager offers. The address checks run the real fetchBusinessList with only
 * the reply faked, so they cover toListParams and the building of the query together.
 */
import { fetchBusinessList } from '@/core/api/directoryApi';

import { answerRequests } from '../../../testing/answerRequests';
import { changeFilters, CLEAR_FILTERS, startFilters, toListParams } from './businessFilters';
import { getPages } from './pagerPages';

async function addressOf(filters: ReturnType<typeof startFilters>) {
  // Has to be in place before the fetch: it answers with an empty list and collects the requests,
  // of which the first is read below.
  const requests = answerRequests(() => ({ data: { data: [] } }));
  await fetchBusinessList(toListParams(filters, 'ku'));
  return requests[0]!.url.split('/api')[1];
}

test('the server is told of every filter, and of nothing else', async () => {
  const all = changeFilters(startFilters({ categoryId: 12, search: 'pizza' }), {
    sort: 'newest',
    provinceId: '3',
  });
  // A page that is named in the change wins over the reset to 1, as the change is spread last.
  const filters = { cityIds: ['9', '10'], discountOnly: true, safeOnly: true, page: 2 };
  expect(await addressOf(changeFilters(all, filters))).toBe(
    '/main/business-list?language=ckb&sort=newest&page=2&q=pizza&category=12&province=3&city=9%2C10&discount=true&safe=true',
  );
  // The sort order is no part of CLEAR_FILTERS, so 'newest' survives, while emptied filters become
  // undefined and drop out of the address.
  const cleared = changeFilters(all, CLEAR_FILTERS);
  expect(await addressOf(changeFilters(cleared, { search: 'fish & chips' }))).toBe(
    '/main/business-list?language=ckb&sort=newest&page=1&q=fish%20%26%20chips',
  );
});

test('whatever is changed leads back to the first page, and another province to all its cities', () => {
  const far = { ...startFilters({}), page: 3, provinceId: '3', cityIds: ['9'] };
  expect(changeFilters(far, { discountOnly: true })).toMatchObject({ page: 1, cityIds: ['9'] });
  expect(changeFilters(far, { provinceId: '4' })).toMatchObject({ page: 1, cityIds: [] });
  expect(changeFilters(far, { page: 4 })).toEqual({ ...far, page: 4 });
});

test('categories are ticked and unticked one by one; the way in sets its own alone', () => {
  let filters = startFilters({ categoryId: 12 });
  // From ['12'], 15 and '7' are added, then 12 is found and taken away. Ids are compared as
  // strings, so numbers and strings may be mixed.
  for (const id of [15, '7', 12]) filters = changeFilters(filters, { toggledCategory: id });
  expect(filters.categories).toEqual(['15', '7']);
  filters = changeFilters(filters, { safeOnly: true });
  expect(changeFilters(filters, { route: { categoryId: 12 } })).toMatchObject({
    categories: ['12'],
    safeOnly: true,
  });
});

test.each([
  [[], '', []],
  [[{ id: 11, province_id: 1 }], '1', ['11']],
  [
    [
      { id: 11, province_id: 1 },
      { id: 12, province_id: 1 },
    ],
    '1',
    ['11', '12'],
  ],
  [
    [
      { id: 11, province_id: 1 },
      { id: 31, province_id: 3 },
    ],
    '',
    ['11', '31'],
  ],
])('from %j, a list begins in province "%s" and cities %j', (places, provinceId, cityIds) => {
  const cities = places.map((place) => ({ ...place, name: '', names: [] }));
  expect(startFilters({ categoryId: 12, cities })).toMatchObject({ provinceId, cityIds });
});

// Up to four numbers start one page before the current one: page 5 of 10 gives 4 to 7, then the
// gap and 10. On page 10 the end is capped, which leaves 9 and 10.
test.each([
  [1, 1, ''],
  [2, 3, '1 2 3'],
  [1, 5, '1 2 3 4 gap 5'],
  [5, 10, '4 5 6 7 gap 10'],
  [8, 10, '7 8 9 10'],
  [9, 10, '8 9 10'],
  [10, 10, '9 10'],
])('on page %d of %d, the pager offers %j', (current, last, pages) => {
  expect(getPages(current, last).join(' ')).toBe(pages);
});
