import { readPageMeta } from '@/core/api/pages';
import { expectList, isRecord, listPlaces } from '@/core/api/records';
import type { Business } from '@/core/records/business';

export { readPageMeta as getBusinessPageMeta };

/** One page of the list of all businesses. The server always says which page is the last one. */
export function readBusinessPage(reply: unknown, page: number) {
  const rows = readBusinesses(reply);
  return { rows, meta: readPageMeta({ reply, page, rows: rows.length, fullPage: Infinity }) };
}

export const readBusinesses = (reply: unknown) =>
  expectList(reply, listPlaces(['businesses', 'items'])).filter(isBusiness);

/** A record that doesn't even say which business it is says nothing of one. */
export const isBusiness = (row: unknown): row is Business =>
  isRecord(row) && getBusinessDedupeKey(row) !== null;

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
