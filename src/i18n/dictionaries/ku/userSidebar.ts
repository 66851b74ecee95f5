/**
 * Kurdish labels for a user's own pages, and for support and logging out.
 */
export const userSidebar = {
  dashboard: 'داشبۆرد',
  myAppointments: 'نۆرەکانم',
  favorites: 'دڵخوازەکان',
  support: 'پشتگیری',
  logout: 'چوونەدەرەوە',
  addresses: 'ناونیشانەکانم',
  myOrders: 'داواکارییەکانم',
};
