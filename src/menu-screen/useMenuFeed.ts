import { useQueries, type UseQueryResult } from '@tanstack/react-query';
import { useState } from 'react';

import { prepareAllFeedPageForStableMerge } from '@/catalogue/displayOrder';
import { isFilled } from '@/catalogue/fields';
import { prepareMenuItemForList } from '@/catalogue/galleries';
import {
  getMenuItemsRequestParams,
  menuItemsPageQuery,
  parseRenderableMenuItemsPayload,
} from '@/catalogue/menuItemsPages';
import { mergeSearchableItems } from '@/catalogue/searchIndex';
import type { MenuItemsPage } from '@/core/api/menuApi';
import { valueAt } from '@/core/api/records';
import type { MenuItem } from '@/core/records/menuItem';
import type { Id } from '@/core/records/serverRecord';

/** Which items of a menu are looked at. */
export interface MenuSelection {
  categoryId?: Id | null;
  subCategoryId?: Id | null;
  discounted?: boolean;
  query?: string;
}

export type MenuFeed = ReturnType<typeof useMenuFeed>;

/**
 * The items of a selection, page after page. Each page is a query of its own with the selection in
 * its key: an answer that comes late belongs to its own selection, and a page that failed leaves the
 * others as they are.
 */
export function useMenuFeed(businessId: string, lang: string, selection: MenuSelection) {
  const queryOf = (page: number) => feedPageQuery(businessId, lang, selection, page);
  const key = queryOf(1).queryKey.join();
  const [wanted, setWanted] = useState({ key, pages: 1 });
  const pages = wanted.key === key ? wanted.pages : 1;
  const { last, ...feed } = useQueries({
    queries: Array.from({ length: pages }, (_, i) => queryOf(i + 1)),
    combine,
  });

  /** The end of the list came near. A page that failed is asked for again. */
  function loadMore() {
    if (last.data) {
      if (feed.hasMore) setWanted({ key, pages: pages + 1 });
    } else if (!last.isFetching) {
      void last.refetch();
    }
  }

  return { ...feed, loadMore };
}

/** A page as it is asked for, and as the list shows it. */
export function feedPageQuery(
  businessId: string,
  lang: string,
  { categoryId, subCategoryId, discounted, query = '' }: MenuSelection,
  page = 1,
) {
  const params = getMenuItemsRequestParams(query, subCategoryId, discounted);
  const offersFirst = !params.q && (isFilled(categoryId) || isFilled(subCategoryId) || discounted);
  return {
    ...menuItemsPageQuery(businessId, lang, categoryId, page, PAGE_SIZE, params),
    select: offersFirst ? readPageOffersFirst : readPage,
    refetchOnWindowFocus: false,
  };
}

const PAGE_SIZE = 24;

interface FeedPage {
  items: MenuItem[];
  total: number;
  hasMore: boolean;
}

// The same functions each time, so that a page is read once.
const readPage = (page: MenuItemsPage) => read(page, false);
const readPageOffersFirst = (page: MenuItemsPage) => read(page, true);

function read(page: MenuItemsPage, discounted: boolean): FeedPage {
  const items = parseRenderableMenuItemsPayload(page).map(prepareMenuItemForList);
  const tell = (name: string) => valueAt(page, name) ?? valueAt(page, `data.${name}`);
  return {
    items: prepareAllFeedPageForStableMerge(items, new Map(), { discounted }),
    total: Number(tell('total') ?? tell('total_count')) || 0,
    hasMore: Boolean(tell('has_more') ?? Number(tell('current_page')) < Number(tell('last_page'))),
  };
}

function combine(results: UseQueryResult<FeedPage>[]) {
  const pages = results.flatMap(({ data }) => data ?? []);
  const last = results.at(-1)!;
  const items = mergeSearchableItems(pages.map((page) => page.items));
  const told = pages.findLast((page) => page.total)?.total ?? 0;
  return {
    items,
    /** How many there are as far as anybody knows: never fewer than are shown. */
    total: Math.max(told, items.length),
    hasMore: !!pages.at(-1)?.hasMore,
    isPending: !last.data && last.isFetching,
    isError: !last.data && last.isError && !last.isFetching,
    last,
  };
}
