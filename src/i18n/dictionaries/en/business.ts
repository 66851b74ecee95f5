/**
 * Labels for one business. The `follow` keys speak of favorites, and `reviews` is the bare noun,
 * for a number that is written separately.
 */
export const business = {
  address: 'Address',
  phone: 'Phone',
  reviews: 'reviews',
  follow: {
    follow: 'Favorite',
    unfollow: 'Remove',
    followers: 'Favorites',
    loading: 'Loading...',
    toast: {
      followed: 'Added to favorites',
      unfollowed: 'Removed from favorites',
    },
    errors: {
      actionFailed: 'Something went wrong. Please try again.',
      loginRequired: 'Please log in first',
    },
  },
};
