export const userSidebar = {
  dashboard: 'داشبۆرد',
  myAppointments: 'نۆبەتەکانم',
  favorites: 'دڵخوازەکان',
  support: 'پشتگیری',
  logout: 'چوونەدەرەوە',
  addresses: 'ناونیشانەکانم',
  myOrders: 'داواکارییەکانم',
};
