import { useIsFocused } from '@react-navigation/native';
import { queryOptions, useQuery, type QueryClient, type QueryKey } from '@tanstack/react-query';

import { fetchBusinessesWithItems, fetchBusinessesWithMenu } from '@/core/api/directoryApi';
import type { Business, CategoryWithBusinesses } from '@/core/records/business';
import { readBusinesses, readBusinessPage } from '@/directory/businesses/businessLists';
import { FRESH_MS, homeQueries } from '@/directory/home/homeData';
import type { ContentLanguage } from '@/i18n/languages';
import { useContentLanguage } from '@/i18n/LocaleProvider';

import { mergeBusinessLists } from './exploreBusiness';

const PAGE_SIZE = 100;
const NEVER = 0;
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

/**
 * The businesses with a menu: page after page, then those that the list of items knows. It goes on
 * when the customer looks at something else meanwhile, or it would begin anew each time.
 */
const menusQuery = (language: ContentLanguage) =>
  queryOptions({
    queryKey: ['explore', 'menus', language],
    async queryFn({ client, queryKey }) {
      const found: Business[] = [];
      for (let page = 1, last = 1; page <= last; page++) {
        const reply = await fetchBusinessesWithMenu({ language, page, per_page: PAGE_SIZE });
        const { rows, meta } = readBusinessPage(reply, page);
        if (!rows.length) break;
        found.push(...rows);
        last = meta.lastPage;
        showSoFar(client, queryKey, found);
      }
      const withItems = await fetchBusinessesWithItems(language).catch(() => []);
      return [...found, ...readBusinesses(withItems)];
    },
    staleTime: FRESH_MS,
  });

/** Shows the first pages while the others are on their way. They never count as fresh. */
function showSoFar(client: QueryClient, queryKey: QueryKey, found: Business[]) {
  const shown = client.getQueryState<Business[]>(queryKey);
  if (shown?.dataUpdatedAt || found.length <= (shown?.data?.length ?? 0)) return;
  client.setQueryData(queryKey, [...found], { updatedAt: NEVER });
}
