import { create } from 'zustand';

import type { Sender } from '@/core/api/sender';
import { getJson } from '@/core/api/getJson';
import { apiPath } from '@/core/api/http';
import { sourceOf } from '@/core/api/values';
import type { Business } from '@/core/records/business';
import type { Id } from '@/core/records/serverRecord';
import { getUserKey } from '@/core/session/sessionCheck';
import { readUserKey, useUserStore } from '@/core/session/useUserStore';

import {
  getFavoriteBusinessId,
  isMarkedFavorite,
  normalizeFavoriteBusiness,
  readFavourites,
  type FavouriteBusiness,
} from './favouriteBusiness';

/** A heart that the user has pressed. It counts until a list arrives that knows of it. */
interface Change {
  business: FavouriteBusiness;
  isSaved: boolean;
  /** The server hasn't answered yet. */
  isPending: boolean;
}

interface Favourites {
  /** The signed-in user's favourite businesses, as they are shown: the list with the changes. */
  following: FavouriteBusiness[];
  /** As the server sent them last; nothing before. */
  list: FavouriteBusiness[] | null;
  /** The newest first, one for each business. */
  changes: Change[];
  loading: boolean;
  /** The last load has failed. What came before stays. */
  failed: boolean;
}

interface FollowingStore extends Favourites {
  loadFollowing: () => Promise<void>;
  /**
   * Adds a business, or removes it. It shows at once; false when it came to nothing, and undefined
   * when nobody knows.
   */
  toggleFavorite: (by: Sender, business: Business) => Promise<boolean | undefined>;
}

const NOTHING: Favourites = {
  following: [],
  list: null,
  changes: [],
  loading: false,
  failed: false,
};

export const useFollowingStore = create<FollowingStore>((set, get) => {
  const show = (news: Partial<Favourites>) =>
    set((state) => ({ ...news, following: listFavourites({ ...state, ...news }) }));

  async function load() {
    const user = readUserKey();
    if (!user) return;
    set({ loading: true });
    const known = get().changes.filter(({ isPending }) => !isPending);
    try {
      const list = readFavourites(await getJson('/user/favorites'));
      if (user !== readUserKey()) return;
      const changes = get().changes.filter((change) => !known.includes(change));
      show({ list, changes, loading: false, failed: false });
    } catch (error) {
      console.warn('Error loading favorites:', String(error));
      if (user === readUserKey()) set({ loading: false, failed: true });
    }
  }

  async function toggleFavorite(by: Sender, pressed: Business) {
    const business = normalizeFavoriteBusiness(sourceOf(pressed));
    if (!business || isBeingSaved(get(), business)) return false;
    const user = readUserKey();
    const isSaved = !isFavorite(get(), pressed);
    const former = findChange(get(), business.id);
    const settle = (change?: Change) => {
      const others = get().changes.filter((other) => !isSame(other.business.id, business.id));
      show({ changes: change ? [change, ...others] : others });
    };
    settle({ business, isSaved, isPending: true });
    try {
      const added = { business_id: business.id };
      if (isSaved) await by.post('/user/favorites', added, { ifLost: 'sendAgain' });
      else await by.delete(apiPath`/user/favorites/${business.id}`);
      if (user === readUserKey()) settle({ business, isSaved, isPending: false });
      return true;
    } catch (error) {
      console.warn('Error updating favorite business:', String(error));
      const { list } = get();
      // Only the list knows: an answer can get lost, and a refusal can mean that it was so already.
      await load();
      if (user !== readUserKey()) return undefined;
      const isKnown = get().list !== list;
      settle(isKnown ? undefined : former);
      return isKnown ? isFavorite(get(), business) === isSaved : undefined;
    }
  }

  const loadFollowing = async () => {
    if (!get().loading) await load();
  };
  return { ...NOTHING, loadFollowing, toggleFavorite };
});

/** All leaves with its user, and doesn't wait for the next one's. */
useUserStore.subscribe(({ user }, { user: previous }) => {
  if (getUserKey(user) !== getUserKey(previous)) useFollowingStore.setState(NOTHING);
});

/** What a record says of itself counts only as long as nothing newer is known. */
export function isFavorite(state: Favourites, business: Business) {
  const id = getFavoriteBusinessId(business);
  if (!id) return isMarkedFavorite(business);
  if (state.list || findChange(state, id)) return state.following.some((one) => isSame(one.id, id));
  return isMarkedFavorite(business);
}

export const isBeingSaved = (state: Favourites, business: Business) =>
  !!findChange(state, getFavoriteBusinessId(business))?.isPending;

function listFavourites({ list, changes }: Pick<Favourites, 'list' | 'changes'>) {
  const rows = list ?? [];
  const isIn = (rows: FavouriteBusiness[], id: Id) => rows.some((row) => isSame(row.id, id));
  const added = changes.filter(({ isSaved }) => isSaved).map(({ business }) => business);
  const removed = changes.filter(({ isSaved }) => !isSaved).map(({ business }) => business);
  return [
    ...added.filter(({ id }) => !isIn(rows, id)),
    ...rows.filter(({ id }) => !isIn(removed, id)),
  ];
}

const findChange = ({ changes }: Pick<Favourites, 'changes'>, id?: Id) =>
  changes.find(({ business }) => isSame(business.id, id));

/** Ids come as numbers and as texts. */
const isSame = (one?: Id, other?: Id) => String(one) === String(other);
