import { extractApiList, readEach, readId, readRecord, sourceOf } from '@/core/api/values';
import type { Business } from '@/core/records/business';
import { isExplicitTrue } from '@/core/records/explicitFlags';
import { readBusiness } from '@/core/records/readBusiness';
import type { Id, ServerRecord } from '@/core/records/serverRecord';

/** A business that somebody has saved. */
export interface FavouriteBusiness extends Business {
  id: Id;
}

/** The businesses of the server's list, each once. A row without one is left out. */
export function readFavourites(reply: unknown) {
  const rows = extractApiList(reply, ['businesses', 'favorites', 'items']);
  const businesses = readEach(rows, normalizeFavoriteBusiness).filter(
    (business) => business !== null,
  );
  return [...new Map(businesses.map((business) => [String(business.id), business])).values()];
}

/** A row has an id of its own, and holds the business inside it or only points at it. */
export function normalizeFavoriteBusiness(row: ServerRecord): FavouriteBusiness | null {
  const business = readRecord(row.business, row.businesses, row.favoriteable, row.item);
  const whole = { ...row, ...business };
  const id = findFavoriteId(whole);
  return id ? { ...readBusiness({ ...whole, id }), id } : null;
}

export const getFavoriteBusinessId = (business: Business) => findFavoriteId(sourceOf(business));

function findFavoriteId(record: ServerRecord) {
  const business = readRecord(record.business);
  const { business_id, businessId, id } = record;
  return readId(business.id, business.business_id, business_id, businessId, id);
}

/** Whether the record itself says that the user has saved it. */
export function isMarkedFavorite(business: Business) {
  const record = sourceOf(business);
  return FLAGS.some((flag) => isExplicitTrue(record[flag]));
}

const FLAGS = [
  'is_favorite',
  'isFavorite',
  'favorite',
  'is_saved',
  'isSaved',
  'saved',
  'is_bookmarked',
  'isBookmarked',
  'bookmarked',
  'is_following',
  'isFollowing',
  'following',
  'followed',
];
