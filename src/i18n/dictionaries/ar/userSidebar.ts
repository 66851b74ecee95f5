/**
 * Labels for the user's own pages; the FAQ quotes `support` word for word.
 */
export const userSidebar = {
  dashboard: 'لوحة التحكم',
  myAppointments: 'مواعيدي',
  favorites: 'المفضلة',
  support: 'الدعم',
  logout: 'تسجيل الخروج',
  addresses: 'عناويني',
  myOrders: 'طلباتي',
};
