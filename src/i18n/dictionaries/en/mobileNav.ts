/**
 * Labels the navigation entries; some keys differ from their text, as following shows "Favorites"
 * and explore shows "Map".
 */
export const mobileNav = {
  home: 'Home',
  ai: 'Dudu AI',
  bookmarks: 'Saved',
  following: 'Favorites',
  menus: 'Menus',
  appointments: 'Reserves',
  profile: 'Profile',
  explore: 'Map',
  booking: 'Booking',
};
