import type { Sender } from '@/core/api/sender';
import { getJson } from '@/core/api/getJson';
import { idPath } from '@/core/api/idPath';
import { valueAt } from '@/core/api/values';
import type { Id } from '@/core/records/serverRecord';

// Whoever follows a business has it among their favourites: to the server, that is one thing.

export const followBusiness = async (by: Sender, businessId: Id) =>
  by.post(idPath`/user/businesses/${businessId}/follow`, {}, { ifLost: 'sendAgain' });

export const unfollowBusiness = async (by: Sender, businessId: Id) =>
  by.delete(idPath`/user/businesses/${businessId}/follow`);

/** Whether the signed-in user follows a business. */
export async function getFollowStatus(businessId: Id, signal?: AbortSignal) {
  const path = idPath`/user/businesses/${businessId}/follow-status`;
  const status = await getJson(path, undefined, { signal });
  return !!(valueAt(status, 'following') ?? valueAt(status, 'is_following'));
}

// No screen calls what follows yet.

export const getFollowingBusinesses = (params: Record<string, unknown> = {}) =>
  getJson('/user/following', params);

export const getBusinessFollowersCount = async (businessId: Id) =>
  getJson(idPath`/businesses/${businessId}/followers-count`, undefined, { auth: false });
