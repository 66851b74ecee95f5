/**
 * Supplies the English texts for the saved businesses list: its headings, the empty state, the
 * messages after saving or removing, and the login and failure notices.
 */
export const favorites = {
  title: 'Favorites',
  description: 'All your saved businesses in one place.',
  yourFavorites: 'Your favorites',
  emptyTitle: 'No favorite businesses yet',
  emptyMessage: 'Save businesses with the heart button to find them here.',
  totalCount: 'Total favorites',
  browseBusinesses: 'Browse Businesses',
  savedBusinesses: 'Saved businesses',
  added: 'Added to favorites',
  removed: 'Removed from favorites',
  loginRequired: 'Log in to save businesses',
  updateError: 'Could not update favorite',
};
