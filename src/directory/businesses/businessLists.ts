import { joinPages, readPageMeta } from '@/core/api/pages';
import { extractApiList, readEach, sourceOf } from '@/core/api/values';
import type { Business } from '@/core/records/business';
import { readBusiness } from '@/core/records/readBusiness';

import { saysYes } from './saysYes';

/**
 * One page of a list of businesses. Where the server doesn't number its pages, one with `fullPage`
 * businesses has a next one.
 */
export function readBusinessPage(reply: unknown, page: number, fullPage = Infinity) {
  const rows = readBusinesses(extractApiList(reply, ['businesses', 'items']));
  return { rows, meta: readPageMeta({ reply, page, rows: rows.length, fullPage }) };
}

/** A record that doesn't even say which business it is says nothing of one. */
export const readBusinesses = (rows: unknown[]) =>
  readEach(rows, readBusiness).filter(({ key }) => key);

/** Each business once, where it comes first. What can't be told apart stays. */
export const dedupeBusinessList = (businesses: readonly Business[]) =>
  joinPages([{ rows: businesses }], ({ key }) => key);

export function isDiscounted(business: Business) {
  const { discount, discount_amount, has_discount } = sourceOf(business);
  return [discount, discount_amount, has_discount].some(saysYes);
}
