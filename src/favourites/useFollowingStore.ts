import { create } from 'zustand';

import { apiPath, deleteData, getData, postData } from '@/core/api/http';
import { extractApiList, isRecord } from '@/core/api/records';
import type { Id, ServerRecord } from '@/core/records/serverRecord';
import { readSessionToken } from '@/core/session/sessionToken';
import { getUserKey } from '@/core/session/userKey';
import { useUserStore } from '@/core/session/useUserStore';

interface FavouriteBusiness extends ServerRecord {
  id: Id;
}

interface FollowingStore {
  /** The signed-in user's favourite businesses. */
  following: FavouriteBusiness[];
  loadFollowing: () => Promise<void>;
  /** Adds a business, or removes it. It shows at once; false when the server refused. */
  toggleFavorite: (business: FavouriteBusiness) => Promise<boolean>;
}

export const isFavorite = ({ following }: Pick<FollowingStore, 'following'>, id: Id) =>
  following.some((business) => String(business.id) === String(id));

export const useFollowingStore = create<FollowingStore>((set, get) => {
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

  async function toggleFavorite(business: FavouriteBusiness) {
    const { id } = business;
    const user = currentUser();
    const wasFavorite = isFavorite(get(), id);
    const mark = (favorite: boolean) => {
      const others = get().following.filter((one) => String(one.id) !== String(id));
      set({ following: favorite ? [business, ...others] : others });
    };
    mark(!wasFavorite);
    try {
      if (wasFavorite) await deleteData(apiPath`/user/favorites/${id}`);
      else await postData('/user/favorites', { business_id: id });
      return true;
    } catch (error) {
      console.warn('Error updating favorite business:', String(error));
      if (user === currentUser()) mark(wasFavorite);
      return false;
    }
  }

  return { following: [], loadFollowing, toggleFavorite };
});

/** The list leaves with its user, and doesn't wait for the next one's. */
useUserStore.subscribe(({ user }, { user: previous }) => {
  if (getUserKey(user) !== getUserKey(previous)) useFollowingStore.setState({ following: [] });
});

const currentUser = () => getUserKey(useUserStore.getState().user);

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
