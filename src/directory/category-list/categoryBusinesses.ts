/*
 * Describes two queries for React Query, without running them: an endless list of a category's
 * businesses, and a plain list of those with a menu in the app. Both ask the server in the content
 * language made from the app's language. The app's language itself is part of both keys, so each
 * language has its own cache entry.
 */
import { infiniteQueryOptions, queryOptions } from '@tanstack/react-query';

import { fetchBusinessesWithItems, fetchBusinessesWithMenu } from '@/core/api/directoryApi';
import { nextPage } from '@/core/api/pages';
import { readEach } from '@/core/api/values';
import type { City } from '@/core/records/city';
import type { Id } from '@/core/records/serverRecord';
import { toContentLanguage, type AppLanguage } from '@/i18n/languages';

import { readBusinessPage } from '../businesses/businessLists';
import { readBusinessRow } from '../businesses/businessRow';

/**
 * Serves both as the size that is asked for and as the size by which the reply is read; the two
 * must stay equal.
 */
const PAGE_SIZE = 20;

export interface CategoryList {
  language: AppLanguage;
  /** One id, or several joined by commas; without it, all businesses that have a menu. */
  categoryId?: Id;
  city: City | null;
  search: string;
}

/** The businesses of a category in a city, page by page. */
export const categoryBusinessesQuery = ({ language, categoryId, city, search }: CategoryList) =>
  infiniteQueryOptions({
    queryKey: ['category-businesses', language, categoryId ?? null, city?.id ?? null, search],
    initialPageParam: 1,
    // An empty category or search, or no city, becomes undefined, so that no filter is set for it.
    // The signal lets React Query cancel a request that is no longer wanted.
    queryFn: async ({ pageParam: page, signal }) => {
      const reply = await fetchBusinessesWithMenu(
        {
          language: toContentLanguage(language),
          page,
          per_page: PAGE_SIZE,
          category: categoryId || undefined,
          q: search || undefined,
          city: city?.id || undefined,
        },
        signal,
      );
      // The page and its size go along because a reply may carry no page numbers of its own.
      const { rows, meta } = readBusinessPage(reply, page, PAGE_SIZE);
      return { rows: rows.map((business) => readBusinessRow(business, language)), meta };
    },
    getNextPageParam: nextPage,
  });

/** The businesses whose menu is in the app itself. */
export const internalMenusQuery = (language: AppLanguage) =>
  queryOptions({
    queryKey: ['internal-menus', language],
    queryFn: async ({ signal }) => {
      const rows = await fetchBusinessesWithItems(toContentLanguage(language), signal);
      return readEach(rows, ({ id }) => String(id));
    },
  });
