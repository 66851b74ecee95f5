import { create } from 'zustand';

import { readEach, sourceOf } from '@/core/api/records';
import type { Business } from '@/core/records/business';
import { readBusiness } from '@/core/records/readBusiness';
import type { Id } from '@/core/records/serverRecord';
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
  async function loadFavorites() {
    if (get().initialized) return;
    try {
      const stored: unknown = JSON.parse((await keyValueStore.get(ENTRY)) ?? '[]');
      if (Array.isArray(stored)) set({ favorites: readEach(stored, readBusiness) });
    } catch (error) {
      console.warn('Error loading favorites:', String(error));
    }
    set({ initialized: true });
  }

  /** What can't be written stays for as long as the app runs. */
  async function keep(favorites: Business[], failure: string) {
    set({ favorites });
    await keyValueStore
      .set(ENTRY, JSON.stringify(favorites.map(sourceOf)))
      .catch((error) => console.warn(failure, String(error)));
  }

  const isFavorite = (id: Id) => get().favorites.some((business) => business.id === id);

  const addFavorite = (business: Business) =>
    keep([...get().favorites, business], 'Error saving favorite:');

  const removeFavorite = (id: Id) =>
    keep(
      get().favorites.filter((business) => business.id !== id),
      'Error removing favorite:',
    );

  return {
    favorites: [],
    initialized: false,
    loadFavorites,
    isFavorite,
    addFavorite,
    removeFavorite,
    toggleFavorite: (business) =>
      business.id && isFavorite(business.id) ? removeFavorite(business.id) : addFavorite(business),
  };
});
