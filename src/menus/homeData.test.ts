/*
 * Checks what the home data and the businesses of a city leave in the query cache while requests
 * fail, answer with a web page or come in several pages. Scripted answers stand for the network,
 * and the recorded requests show what was really asked for.
 */
import { answerRequests, refuseConnection } from '../../testing/answerRequests';
import { queryClient } from '@/core/api/queryClient';

import { getHomeCache, prefetchHomeData } from './homeData';
import { menusQueries } from './menusData';

const NO_PAGE = { data: '<!doctype html><title>Log in to this network</title>' };
const cafe = { id: 1, name: 'Cafe' };

// Home data never goes stale by age, so an entry left by one test would spare the next its
// requests.
beforeEach(() => queryClient.clear());

test('after a start without a network, the next call loads what is missing, and only that', async () => {
  let online = false;
  const requests = answerRequests(({ url }) => {
    if (!online) return refuseConnection();
    if (url.includes('cat-list')) return { data: { data: [cafe, { id: 2 }] } };
    return url.includes('slideshows') ? NO_PAGE : { data: { data: [] } };
  });
  // All three parts are refused, so the load throws, nothing is cached, and the caller gets
  // undefined instead of an error.
  expect(await prefetchHomeData('ar')).toBeUndefined();

  online = true;
  expect(await prefetchHomeData('ar')).toMatchObject({ categories: [cafe], slides: [] });
  requests.length = 0;
  await prefetchHomeData('ar');
  expect(requests.map(({ url }) => new URL(url).pathname)).toEqual(['/api/slideshows']);
});

test('a part that fails to load again keeps its former list', async () => {
  let answer: object = { data: { data: [cafe] } };
  answerRequests(() => answer);
  await prefetchHomeData('en');
  answer = NO_PAGE;
  // Without this the kept entry would be handed back and nothing loaded again.
  await queryClient.invalidateQueries();
  await prefetchHomeData('en');
  expect(getHomeCache('en')?.categories).toEqual([cafe]);
});

test('the businesses of a city show from the first page on, and belong to that city in each language', async () => {
  const city = { id: 3, name: 'Erbil' };
  const seen: unknown[] = [];
  const requests = answerRequests(({ url }) => {
    const { searchParams } = new URL(url);
    const page = Number(searchParams.get('page'));
    const size = Number(searchParams.get('per_page'));
    const shown = menusQueries.businesses('ckb', city).queryKey;
    // Noted as each request arrives, so it tells how much could be drawn while that one was under
    // way.
    seen.push(queryClient.getQueryData(shown)?.businesses.length);
    const first = (page - 1) * size;
    // The last page is cut short: page 2 at 100 rows a page starts after 100 and holds 30.
    const rows = Array.from({ length: Math.min(size, 130 - first) }, (_, i) => ({
      id: first + i + 1,
    }));
    return { data: { data: rows, last_page: Math.ceil(130 / size) } };
  });
  const { businesses } = await queryClient.fetchQuery(menusQueries.businesses('ckb', city));
  expect(businesses).toHaveLength(130);
  // Nothing is there at the first request; the first 20 show during the other two, and the full
  // 130 come at the end.
  expect(seen).toEqual([undefined, 20, 20]);
  expect(requests.every(({ url }) => url.includes('language=ckb') && url.endsWith('&city=3'))).toBe(
    true,
  );
});
