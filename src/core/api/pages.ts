import type { UseInfiniteQueryResult } from '@tanstack/react-query';

import { isRecord, valueAt } from './values';

interface PagedReply {
  reply: unknown;
  /** The page that was asked for. */
  page: number;
  /** How many rows came. */
  rows: number;
  /** A page with this many rows has a next one, where the server doesn't number its pages. */
  fullPage: number;
}

interface PageMeta {
  currentPage: number;
  lastPage: number;
}

/** Where in a list of several pages a reply stands. */
export function readPageMeta({ reply, page, rows, fullPage }: PagedReply): PageMeta {
  const places = ['', 'data', 'meta', 'pagination', 'data.meta', 'data.pagination'];
  const read = (...names: string[]) =>
    places
      .map((place) => valueAt(reply, place))
      .filter(isRecord)
      .flatMap((source) => names.map((name) => Number(source[name])))
      .find((value) => value > 0 && Number.isFinite(value));
  const currentPage = read('current_page', 'currentPage', 'page') ?? page;
  const lastPage =
    read('last_page', 'lastPage', 'pages', 'total_pages') ??
    (rows >= fullPage ? currentPage + 1 : currentPage);
  return { currentPage, lastPage };
}

/** For the `getNextPageParam` of a query whose pages keep their `meta`. */
export const nextPage = ({ meta }: { meta: PageMeta }) =>
  meta.currentPage < meta.lastPage ? meta.currentPage + 1 : undefined;

/** The rows of all pages. One that comes again on a later page keeps its first place. */
export function joinPages<Row>(
  pages: readonly { rows: readonly Row[] }[] | undefined,
  keyOf: (row: Row) => string | number | null | undefined,
) {
  const seen = new Set<string>();
  return (pages ?? []).flatMap(({ rows }) =>
    rows.filter((row) => {
      const key = String(keyOf(row) ?? '');
      if (key && seen.has(key)) return false;
      seen.add(key);
      return true;
    }),
  );
}

/** What a list of pages has to know of its query. */
export type PagedList = Pick<
  UseInfiniteQueryResult,
  'hasNextPage' | 'isFetching' | 'isFetchingNextPage' | 'isError' | 'fetchNextPage'
>;

/**
 * For a list's `onEndReached`. A page that failed waits for a press on the `ListEnd`: the list would
 * ask for it again and again.
 */
export function loadNextPage({ hasNextPage, isFetching, isError, fetchNextPage }: PagedList) {
  if (hasNextPage && !isFetching && !isError) void fetchNextPage();
}
