import { isRecord, valueAt } from '@/core/api/records';
import type { Business } from '@/core/records/business';

/** What tells one business from another; older records lack an id. */
export function getBusinessDedupeKey(business: Business) {
  const { id, business_id, slug, menu_link, menu_url, name } = business;
  const key = id || business_id || slug || menu_link || menu_url || name;
  return key ? String(key) : null;
}

/** Each business once, where it comes first. What can't be told apart stays. */
export function dedupeBusinessList(businesses: Business[]) {
  const seen = new Set<string>();
  return businesses.filter((business) => {
    const key = getBusinessDedupeKey(business);
    if (key === null) return true;
    if (seen.has(key)) return false;
    seen.add(key);
    return true;
  });
}

interface PagedReply {
  reply: unknown;
  /** The page that was asked for. */
  page: number;
  /** How many rows came. */
  rows: number;
  /** A page with this many rows has a next one, where the server doesn't number its pages. */
  fullPage: number;
}

/** Where in a list of several pages a reply stands. */
export function getBusinessPageMeta({ reply, page, rows, fullPage }: PagedReply) {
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
