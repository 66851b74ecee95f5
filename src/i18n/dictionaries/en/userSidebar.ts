/**
 * Labels the links of the user's side menu, including the one that logs out.
 */
export const userSidebar = {
  dashboard: 'Dashboard',
  myAppointments: 'My Appointments',
  favorites: 'Favorites',
  support: 'Support',
  logout: 'Logout',
  addresses: 'My Addresses',
  myOrders: 'My Orders',
};
