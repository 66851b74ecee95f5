import { useEffect } from 'react';

import { BusinessCard } from '@/directory/businesses/BusinessCard';

import { NothingSaved, SavedBusinesses } from '../favourites/SavedBusinesses';
import { useFavoritesStore } from './useFavoritesStore';

const ICON = 'solar:bookmark-linear';

/** The businesses that were saved on this device. */
export default function BookmarksScreen() {
  const { favorites, initialized, loadFavorites } = useFavoritesStore();
  useEffect(() => void loadFavorites(), [loadFavorites]);
  return (
    <SavedBusinesses
      icon={ICON}
      businesses={favorites}
      renderCard={(business) => <BusinessCard business={business} />}
      // The device answers before anybody could read that it was asked.
      empty={initialized ? <NothingSaved icon={ICON} /> : null}
    />
  );
}
