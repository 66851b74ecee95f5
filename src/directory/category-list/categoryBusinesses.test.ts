/*
 * Runs the category list's query through a real observer, with canned server answers. One test
 * checks how the number of businesses decides whether another page is offered, and what the
 * request looks like; the other checks that pages survive a failure and join without repeats.
 */
import { InfiniteQueryObserver } from '@tanstack/react-query';

import { joinPages } from '@/core/api/pages';
import { queryClient } from '@/core/api/queryClient';
import { readCity } from '@/core/records/readCity';

import { answerRequests } from '../../../testing/answerRequests';
import type { BusinessRow } from '../businesses/businessRow';
import { categoryBusinessesQuery } from './categoryBusinesses';

const keyOf = ({ key }: BusinessRow) => key;

const businesses = (count: number, from = 1) =>
  Array.from({ length: count }, (_, i) => ({ id: from + i, name: `Business ${from + i}` }));

const openList = (answer: Parameters<typeof answerRequests>[0]) => {
  // Both cases of the first test use the same query key, so pages cached by one would otherwise be
  // there for the next.
  queryClient.clear();
  const requests = answerRequests(answer);
  const list = new InfiniteQueryObserver(
    queryClient,
    categoryBusinessesQuery({
      language: 'ku',
      categoryId: '12,34',
      city: readCity({ id: 3 }),
      search: 'a b',
    }),
  );
  return { list, requests };
};

// A page holds 20, so 20 businesses may have more behind them, while 19 must be the end.
test.each([
  [20, true],
  [19, false],
])('%d businesses without page numbers: another page is offered: %s', async (count, more) => {
  const { list, requests } = openList(() => ({ data: businesses(count) }));
  await list.refetch();
  expect(list.getCurrentResult().hasNextPage).toBe(more);
  expect(requests[0]!.url).toContain(
    'language=ckb&page=1&per_page=20&category=12%2C34&q=a%20b&city=3',
  );
});

test('a second page that fails leaves the first, and brings only new businesses in the end', async () => {
  let online = true;
  // Reads `online` at each request, so the same list can fail and then recover. The second page
  // also wraps its rows one level deeper than the first.
  const { list } = openList(({ url }) => {
    if (!online) return { status: 500 };
    return url.includes('&page=2&')
      ? { data: { data: businesses(3, 19) } }
      : { data: businesses(20) };
  });
  await list.refetch();
  online = false;
  const failed = await list.fetchNextPage();
  expect([failed.isError, joinPages(failed.data!.pages, keyOf).length]).toEqual([true, 20]);
  online = true;
  const { data } = await list.fetchNextPage();
  // Page one has ids 1 to 20 and page two 19 to 21; 19 and 20 are joined away, so the list ends in
  // 20, 21.
  expect(
    joinPages(data!.pages, keyOf)
      .map(({ menuId }) => menuId)
      .slice(-2),
  ).toEqual([20, 21]);
});
