/*
 * Checks how home data behaves when requests fail: a failed part is asked for again, a loaded one
 * isn't, and an old list survives a failed reload. Both tests go through the shared `queryClient`.
 */
import { queryClient } from '@/core/api/queryClient';

import { answerRequests, refuseConnection } from '../../../testing/answerRequests';
import { getHomeCache, prefetchHomeData } from './homeData';

const NO_PAGE = { data: '<!doctype html><title>Log in to this network</title>' };
const cafe = { id: 1, name: 'Cafe' };

// The cache outlives a test, so fresh lists from one would keep the next from sending requests.
beforeEach(() => queryClient.clear());

test('after a start without a network, the next call loads what is missing, and only that', async () => {
  let online = false;
  const requests = answerRequests(({ url }) => {
    if (!online) return refuseConnection();
    // The second category has no name, so it is filtered out and only the cafe is expected below.
    if (url.includes('cat-list')) return { data: { data: [cafe, { id: 2 }] } };
    return url.includes('slideshows') ? NO_PAGE : { data: { data: [] } };
  });
  expect(await prefetchHomeData('ar')).toBeUndefined();

  online = true;
  expect(await prefetchHomeData('ar')).toMatchObject({
    categories: [{ source: cafe }],
    slides: [],
  });
  // Empties the very array that `answerRequests` fills, so that only the third call's requests are
  // counted.
  requests.length = 0;
  await prefetchHomeData('ar');
  expect(requests.map(({ url }) => new URL(url).pathname)).toEqual(['/api/slideshows']);
});

test('a part that fails to load again keeps its former list', async () => {
  let answer: object = { data: { data: [cafe] } };
  answerRequests(() => answer);
  await prefetchHomeData('en');
  answer = NO_PAGE;
  // Makes the lists stale; otherwise the second prefetch would find them fresh and never meet the
  // bad answer.
  await queryClient.invalidateQueries();
  await prefetchHomeData('en');
  expect(getHomeCache('en')?.categories).toMatchObject([{ source: cafe }]);
});
