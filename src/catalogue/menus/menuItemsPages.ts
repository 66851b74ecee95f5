import { queryOptions } from '@tanstack/react-query';

import { fetchBusinessMenuCategoryItems, type MenuItemsPage } from '@/core/api/menuApi';
import { queryClient } from '@/core/api/queryClient';
import { firstListAt, isFilled } from '@/core/api/values';
import { perRecord } from '@/core/records/perRecord';
import { normalizeBusinessId } from '@/core/records/positiveId';
import type { Id } from '@/core/records/serverRecord';

import { filterRenderableMenuItems, isRenderableMenuItem } from '../items/renderableItems';
import { normalizeSearchText } from '../search/searchText';
import { keepNewestAnswers } from './newestAnswers';

/** What a page of items is asked for with, beside its category. */
interface MenuItemsRequestParams {
  q?: string;
  sub_category_id?: Id;
  discounted?: 1;
}

/** Which page of which items, by the names of the values. */
type PageSpecifier = [
  businessId: Id | null | undefined,
  lang?: string,
  categoryId?: Id | null,
  page?: number,
  perPage?: number,
  params?: MenuItemsRequestParams,
];

export const PAGE_SIZE = 24;
export const FRESH_MS = 3 * 60 * 1000;
const MOST_PAGES = 80;

const ALL_PAGES = ['menu-items'];

/** One page of a menu's items. `queryClient.prefetchQuery` loads it before it is opened. */
export function menuItemsPageQuery(...specifier: PageSpecifier) {
  const [businessId, , categoryId, page = 1, perPage = PAGE_SIZE, params = {}] = specifier;
  const id = normalizeBusinessId(businessId);
  return queryOptions({
    queryKey: [...ALL_PAGES, getMenuItemsCacheKey(...specifier)],
    queryFn: ({ signal }) => {
      keepNewestAnswers(ALL_PAGES, MOST_PAGES);
      return fetchBusinessMenuCategoryItems(id!, categoryId, page, perPage, { ...params }, signal);
    },
    enabled: !!id,
    staleTime: ({ state }) => (isValidMenuItemsCachePayload(state.data) ? FRESH_MS : 0),
  });
}

/** Whether a page is worth keeping: one that is empty or has an odd item in it is asked for anew. */
export const isValidMenuItemsCachePayload = (page: unknown) =>
  typeof page === 'object' && page !== null && hasSoundItems(page);

/** A long menu has many pages, and is asked about each of them whenever it is drawn. */
const hasSoundItems = perRecord((page: object) => {
  const items = parseMenuItemsPayload(page);
  return items.length > 0 && items.every(isRenderableMenuItem);
});

export const parseRenderableMenuItemsPayload = (page: unknown) =>
  filterRenderableMenuItems(parseMenuItemsPayload(page));

export const parseMenuItemsPayload = (page: unknown) =>
  firstListAt(page, ['data', 'data.items', 'items', 'data.data']);

/** A search goes through the whole category, whatever part of it is chosen. */
export function getMenuItemsRequestParams(
  query = '',
  subCategoryId?: Id | null,
  discounted = false,
): MenuItemsRequestParams {
  const isSearch = !!normalizeSearchText(query);
  return {
    ...(isSearch && { q: query }),
    ...(!isSearch && subCategoryId && { sub_category_id: subCategoryId }),
    ...(discounted && { discounted: 1 }),
  };
}

export function getMenuItemsCacheKey(
  ...[businessId, lang, categoryId, page, perPage, params = {}]: PageSpecifier
) {
  const sent = Object.entries(params)
    .map(([name, value]) => `${name}:${value ?? ''}`)
    .sort();
  return [
    businessId || '',
    lang || '',
    isFilled(categoryId) ? categoryId : 'all',
    page || 1,
    perPage || PAGE_SIZE,
    sent.join('|'),
  ].join('::');
}

// No screen calls what follows yet.

/** The page in memory, as long as it is fresh. */
export function getCachedMenuItemsPayload(...specifier: PageSpecifier): MenuItemsPage | null {
  const state = queryClient.getQueryState(menuItemsPageQuery(...specifier).queryKey);
  const isFresh = !!state && Date.now() - state.dataUpdatedAt <= FRESH_MS;
  return isFresh && isValidMenuItemsCachePayload(state.data) ? state.data! : null;
}

export function setCachedMenuItemsPayload(
  reply: MenuItemsPage | null | undefined,
  ...specifier: PageSpecifier
) {
  if (!reply || !isValidMenuItemsCachePayload(reply)) return;
  keepNewestAnswers(ALL_PAGES, MOST_PAGES);
  queryClient.setQueryData(menuItemsPageQuery(...specifier).queryKey, reply);
}

/** All that a list of items depends on: what is asked for, and what is filtered and sorted here. */
interface MenuFeed {
  businessId?: Id | null;
  lang?: string;
  categoryId?: Id | null;
  subCategoryId?: Id | null;
  discounted?: boolean;
  query?: string;
  fashionSort?: string;
  fashionPriceDir?: string;
  selectedFashionWearer?: string | null;
  selectedFashionSizes?: string[];
  selectedFashionColors?: string[];
  fashionMinPrice?: string | number | null;
  fashionMaxPrice?: string | number | null;
}

/** Two lists with one key show the same items in the same order. */
export const getAllFeedIdentityKey = (feed: MenuFeed) =>
  [
    feed.businessId || '',
    feed.lang || '',
    isFilled(feed.categoryId) ? feed.categoryId : 'all',
    isFilled(feed.subCategoryId) ? feed.subCategoryId : 'all',
    feed.discounted ? 'discounted' : 'regular',
    normalizeSearchText(feed.query),
    feed.fashionSort || 'recommend',
    feed.fashionPriceDir || 'asc',
    feed.selectedFashionWearer || '',
    joinChoices(feed.selectedFashionSizes),
    joinChoices(feed.selectedFashionColors),
    String(feed.fashionMinPrice || '').trim(),
    String(feed.fashionMaxPrice || '').trim(),
  ].join('::');

const joinChoices = (choices: string[] = []) =>
  choices
    .map((choice) => choice.trim().toLowerCase())
    .sort()
    .join(',');
