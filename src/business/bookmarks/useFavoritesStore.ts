import { create } from 'zustand';

import { readEach, sourceOf } from '@/core/api/values';
import type { Business } from '@/core/records/business';
import { readBusiness } from '@/core/records/readBusiness';
import type { Id } from '@/core/records/serverRecord';
import { onForget } from '@/platform/forgetting';
import { keyValueStore } from '@/platform/keyValueStore';

interface FavoritesStore {
  /** The businesses that were saved on this device, apart from the user's favourites. */
  favorites: Business[];
  /** Whether the device has been asked for them. */
  initialized: boolean;
  loadFavorites: () => Promise<void>;
  isFavorite: (id: Id) => boolean;
  addFavorite: (business: Business) => Promise<void>;
  removeFavorite: (id: Id) => Promise<void>;
  toggleFavorite: (business: Business) => Promise<void>;
}

const ENTRY = 'favorites';

export const useFavoritesStore = create<FavoritesStore>((set, get) => {
  onForget(() => set({ favorites: [] }));

  async function loadFavorites() {
    if (get().initialized) return;
    try {
      const stored: unknown = JSON.parse((await keyValueStore.get(ENTRY)) ?? '[]');
      // Somebody else may have asked as well, and changed them already.
      if (get().initialized) return;
      if (Array.isArray(stored)) set({ favorites: readEach(stored, readBusiness) });
    } catch (error) {
      console.warn('Error loading favorites:', String(error));
    }
    set({ initialized: true });
  }

  /**
   * Changes the list, once it is known: it would lose what the last run kept. What can't be written
   * stays for as long as the app runs.
   */
  async function change(list: (known: Business[]) => Business[], failure: string) {
    await loadFavorites();
    const favorites = list(get().favorites);
    set({ favorites });
    await keyValueStore
      .set(ENTRY, JSON.stringify(favorites.map(sourceOf)))
      .catch((error) => console.warn(failure, String(error)));
  }

  const isFavorite = (id: Id) => get().favorites.some((business) => business.id === id);

  const addFavorite = (business: Business) =>
    change((known) => [...known, business], 'Error saving favorite:');

  const removeFavorite = (id: Id) =>
    change((known) => known.filter((business) => business.id !== id), 'Error removing favorite:');

  return {
    favorites: [],
    initialized: false,
    loadFavorites,
    isFavorite,
    addFavorite,
    removeFavorite,
    async toggleFavorite(business) {
      await loadFavorites();
      const { id } = business;
      await (id && isFavorite(id) ? removeFavorite(id) : addFavorite(business));
    },
  };
});
