/*
 * Defines an endless query over the businesses by popularity, in pages of 20, with a separate
 * cache entry for each language.
 */
import { infiniteQueryOptions } from '@tanstack/react-query';

import { fetchBusinessList } from '@/core/api/directoryApi';
import { nextPage } from '@/core/api/pages';
import type { ContentLanguage } from '@/i18n/languages';

import { readBusinessPage } from './businessLists';

/** All businesses, the most popular first, page by page. */
export const popularBusinessesQuery = (language: ContentLanguage) =>
  infiniteQueryOptions({
    queryKey: ['home', 'popular', language],
    initialPageParam: 1,
    // The signal lets the query cancel the request, and the page number goes along to the reader
    // as well.
    queryFn: async ({ pageParam: page, signal }) =>
      readBusinessPage(
        await fetchBusinessList({ language, sort: 'popular', page, per_page: 20 }, signal),
        page,
      ),
    getNextPageParam: nextPage,
  });
