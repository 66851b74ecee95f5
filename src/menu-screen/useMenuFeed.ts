import { useQueries, type UseQueryResult } from '@tanstack/react-query';
import { useState } from 'react';

import { JUST_LOADED_MS } from '@/catalogue/menus/useMenuOverview';
import { mergeSearchableItems } from '@/catalogue/search/searchIndex';

import { feedPageQuery, type FeedPage, type FeedSelection } from './feedPageQuery';

export type MenuFeed = ReturnType<typeof useMenuFeed>;

/** Of the longest lists, no more than these pages are loaded at once. */
const MOST_PAGES_AT_ONCE = 40;

/**
 * The items of a selection, page after page. Each page is a query of its own with the selection in
 * its key: an answer that comes late belongs to its own selection, and a page that fails leaves the
 * others as they are. What is sorted or filtered on the device needs the whole list, and gets its
 * pages side by side: other lists in pages, which load one after the other, are simpler.
 */
export function useMenuFeed(
  businessId: string,
  lang: string,
  selection: FeedSelection,
  { needsWholeList = false, isInFront = true } = {},
) {
  const key = JSON.stringify([lang, selection]);
  const [wanted, setWanted] = useState({ key, pages: 1 });
  const pages = wanted.key === key ? wanted.pages : 1;
  const { lastPage, retry, ...feed } = useQueries({
    queries: Array.from({ length: pages }, (_, i) => ({
      ...feedPageQuery(businessId, lang, selection, i + 1),
      // What is kept shows at once, and what can be ordered may have changed since.
      staleTime: JUST_LOADED_MS,
    })),
    combine,
    // Whoever comes back to the screen sees it brought up to date.
    subscribed: isInFront,
  });

  const least = needsWholeList ? Math.min(lastPage, MOST_PAGES_AT_ONCE) : 1;
  if (pages < least) setWanted({ key, pages: least });

  /** The end of the list came near. What failed before is asked for again. */
  function loadMore() {
    if (feed.isError) retry();
    else if (lastPage > pages) setWanted({ key, pages: pages + 1 });
  }

  return { ...feed, loadMore };
}

function combine(results: UseQueryResult<FeedPage>[]) {
  const pages = results.flatMap(({ data }) => data ?? []);
  const missing = results.filter(({ data }) => !data);
  const items = mergeSearchableItems(pages.map((page) => page.items));
  return {
    items,
    /** They are there first, and stay. */
    firstItems: pages[0]?.items ?? NONE,
    /** How many there are as far as anybody knows, and never fewer than are shown. */
    total: Math.max(items.length, pages.findLast((page) => page.total)?.total ?? 0),
    isPending: missing.some(({ isFetching }) => isFetching),
    isError: missing.some(({ isFetching }) => !isFetching),
    lastPage: findLastPage(results.length, results.at(-1)?.data),
    retry: () => missing.forEach((page) => void page.refetch()),
  };
}

/** As far as the newest page tells. Until it is there, it is the last one. */
function findLastPage(newest: number, page?: FeedPage) {
  const hasMore = page && (page.hasMore ?? newest < page.lastPage);
  return hasMore ? Math.max(newest + 1, page.lastPage) : newest;
}

const NONE: FeedPage['items'] = [];
