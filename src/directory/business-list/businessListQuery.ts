/*
 * Describes to React Query how to load one page of the business list. The key holds the language
 * and all the filters, page included, so each combination is cached apart.
 */
import { queryOptions } from '@tanstack/react-query';

import { fetchBusinessList } from '@/core/api/directoryApi';
import type { AppLanguage } from '@/i18n/languages';

import { readBusinessPage } from '../businesses/businessLists';
import { toListParams, type BusinessFilters } from './businessFilters';

/** One page of the businesses that the filters leave. */
export const businessListQuery = (filters: BusinessFilters, language: AppLanguage) =>
  queryOptions({
    queryKey: ['business-list', language, filters],
    // Passing the signal on lets React Query cancel a request that nobody waits for any more.
    queryFn: async ({ signal }) =>
      readBusinessPage(
        await fetchBusinessList(toListParams(filters, language), signal),
        filters.page,
      ),
  });
