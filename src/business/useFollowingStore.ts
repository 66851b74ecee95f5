import { create } from 'zustand';

import { getData } from '@/core/api/http';
import { extractApiList, isRecord } from '@/core/api/records';
import type { ServerRecord } from '@/core/records/serverRecord';
import { readSessionToken } from '@/core/session/sessionToken';
import { getUserKey } from '@/core/session/userKey';
import { useUserStore } from '@/core/session/useUserStore';

interface FavouriteBusiness extends ServerRecord {
  id: string | number;
}

interface FollowingStore {
  /** The signed-in user's favourite businesses. */
  following: FavouriteBusiness[];
  loadFollowing: () => Promise<void>;
}

export const useFollowingStore = create<FollowingStore>((set) => {
  /** The session whose favourites are on their way. */
  let loadingFor: string | null = null;

  async function loadFollowing() {
    const token = await readSessionToken();
    if (token && token === loadingFor) return;
    loadingFor = token;
    const following = token ? await fetchFavourites(token) : [];
    if (loadingFor === token) loadingFor = null;
    // Somebody else may have signed in since, whose list this isn't.
    if (token === (await readSessionToken())) set({ following });
  }

  return { following: [], loadFollowing };
});

/** The list leaves with its user, and doesn't wait for the next one's. */
useUserStore.subscribe(({ user }, { user: previous }) => {
  if (getUserKey(user) !== getUserKey(previous)) useFollowingStore.setState({ following: [] });
});

async function fetchFavourites(token: string) {
  try {
    const { data } = await getData('/user/favorites', undefined, { token });
    return extractApiList(data, ['favorites', 'businesses']).flatMap(readFavourite);
  } catch (error) {
    console.warn('Error loading favorites:', String(error));
    return [];
  }
}

/** A row holds the business inside it or only points at it; without a business it is dropped. */
function readFavourite(row: unknown): FavouriteBusiness[] {
  if (!isRecord(row)) return [];
  const business = isRecord(row.business) ? row.business : {};
  const id = business.id ?? row.business_id ?? row.id;
  return typeof id === 'string' || typeof id === 'number' ? [{ ...row, ...business, id }] : [];
}
