/*
 * Turns a server's record into a `Business` that keeps the record itself as `source`.
 */
import { readId } from '@/core/api/values';

import type { Business } from './business';
import type { ServerRecord } from './serverRecord';

/** Reads a business, whichever list of the server names it. */
export const readBusiness = (business: ServerRecord): Business => ({
  source: business,
  id: readId(business.id),
  key: getBusinessDedupeKey(business),
  is_open_now: typeof business.is_open_now === 'boolean' ? business.is_open_now : undefined,
});

/**
 * The first truthy field wins, so an id of 0 falls through to `business_id`. Records with none of
 * them share "".
 */
const getBusinessDedupeKey = (business: ServerRecord) =>
  String(
    business.id ||
      business.business_id ||
      business.slug ||
      business.menu_link ||
      business.menu_url ||
      business.name ||
      '',
  );
