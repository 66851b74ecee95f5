import { useIsFocused } from '@react-navigation/native';
import { queryOptions, useQuery } from '@tanstack/react-query';

import { fetchBusinessesWithItems, fetchBusinessesWithMenu } from '@/core/api/directoryApi';
import { queryClient } from '@/core/api/queryClient';
import { isRecord } from '@/core/api/records';
import type { Business, CategoryWithBusinesses } from '@/core/records/business';
import { readBusinessPage } from '@/directory/businesses/businessLists';
import { FRESH_MS, homeQueries } from '@/directory/home/homeData';
import type { ContentLanguage } from '@/i18n/languages';
import { useContentLanguage } from '@/i18n/LocaleProvider';

import { mergeBusinessLists } from './exploreBusiness';

const PAGE_SIZE = 100;
const NO_CATEGORIES: CategoryWithBusinesses[] = [];
const NO_MENUS: Business[] = [];

/**
 * All businesses of the directory. What has come shows while the rest is on its way, and stays when
 * that fails; then it is asked for again when the screen comes to the front.
 */
export function useExploreBusinesses() {
  const subscribed = useIsFocused();
  const language = useContentLanguage();
  const categories = useQuery({
    ...homeQueries.categoriesWithBusinesses(language),
    subscribed,
  });
  const menus = useQuery({ ...menusQuery(language), subscribed });
  const businesses = mergeBusinessLists(
    categories.data ?? NO_CATEGORIES,
    menus.data ?? NO_MENUS,
    language,
  );
  return {
    businesses,
    loading: !businesses.length && (categories.isFetching || menus.isFetching),
    failed: categories.isError || menus.isError,
    retry: () => {
      if (categories.isError) void categories.refetch();
      if (menus.isError) void menus.refetch();
    },
  };
}

/** The businesses with a menu: page after page, then those that the list of items knows. */
const menusQuery = (language: ContentLanguage) =>
  queryOptions({
    queryKey: ['explore', 'menus', language],
    async queryFn({ signal, queryKey }) {
      const found: Business[] = [];
      const isFirst = !queryClient.getQueryData(queryKey);
      for (let page = 1, last = 1; page <= last; page++) {
        const reply = await fetchBusinessesWithMenu(
          { language, page, per_page: PAGE_SIZE },
          signal,
        );
        const { rows, meta } = readBusinessPage(reply, page);
        found.push(...rows);
        last = meta.lastPage;
        if (isFirst) queryClient.setQueryData(queryKey, [...found]);
      }
      const withItems = await fetchBusinessesWithItems(language, signal).catch(() => []);
      return [...found, ...(withItems.filter(isRecord) as Business[])];
    },
    staleTime: FRESH_MS,
  });
