/*
 * Runs the businesses query against a made-up server with 130 rows and notes, at each request,
 * what the cache already holds.
 */
import { queryClient } from '@/core/api/queryClient';
import { readCity } from '@/core/records/readCity';

import { answerRequests } from '../../testing/answerRequests';
import { menusQueries } from './menusData';

test('the businesses of a city show from the first page on, and belong to that city in each language', async () => {
  const city = readCity({ id: 3, name: 'Erbil' });
  const seen: unknown[] = [];
  const requests = answerRequests(({ url }) => {
    const { searchParams } = new URL(url);
    const page = Number(searchParams.get('page'));
    const size = Number(searchParams.get('per_page'));
    const shown = menusQueries.businesses('ckb', city).queryKey;
    seen.push(queryClient.getQueryData(shown)?.businesses.length);
    const first = (page - 1) * size;
    // The last page holds only what is left: with 100 to a page, page 2 starts after 100 and gets
    // 30 rows.
    const rows = Array.from({ length: Math.min(size, 130 - first) }, (_, i) => ({
      id: first + i + 1,
    }));
    return { data: { data: rows, last_page: Math.ceil(130 / size) } };
  });
  const { businesses } = await queryClient.fetchQuery(menusQueries.businesses('ckb', city));
  expect(businesses).toHaveLength(130);
  // The small first page finds an empty cache and fills it with 20; both pages of 100 then find
  // those 20.
  expect(seen).toEqual([undefined, 20, 20]);
  expect(requests.every(({ url }) => url.includes('language=ckb') && url.endsWith('&city=3'))).toBe(
    true,
  );
});
