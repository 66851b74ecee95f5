import { expectList, isRecord, listPlaces, readId, readRecord } from '@/core/api/records';
import type { Business } from '@/core/records/business';
import { isExplicitTrue } from '@/core/records/explicitFlags';
import type { Id, ServerRecord } from '@/core/records/serverRecord';

/** A business that somebody has saved. */
export interface FavouriteBusiness extends Business {
  id: Id;
}

/** The businesses of the server's list, each once. A row without one is left out. */
export function readFavourites(reply: unknown) {
  const businesses = expectList(reply, listPlaces(['businesses', 'favorites', 'items']))
    .filter(isRecord)
    .map(normalizeFavoriteBusiness)
    .filter((business) => business !== null);
  return [...new Map(businesses.map((business) => [String(business.id), business])).values()];
}

/** A row has an id of its own, and holds the business inside it or only points at it. */
export function normalizeFavoriteBusiness(row: ServerRecord): FavouriteBusiness | null {
  const business = readRecord(row.business, row.businesses, row.favoriteable, row.item);
  const whole = { ...row, ...business };
  const id = getFavoriteBusinessId(whole);
  return id ? { ...whole, id } : null;
}

export function getFavoriteBusinessId(record: ServerRecord) {
  const business = readRecord(record.business);
  const { business_id, businessId, id } = record;
  return readId(business.id, business.business_id, business_id, businessId, id);
}

/** Whether the record itself says that the user has saved it. */
export const isMarkedFavorite = (business: Business) =>
  FLAGS.some((flag) => isExplicitTrue(business[flag]));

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
