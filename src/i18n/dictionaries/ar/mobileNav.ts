/**
 * Short navigation labels; `following` reads "favorites" and `explore` reads "map", whatever their
 * keys suggest.
 */
export const mobileNav = {
  home: 'الرئيسية',
  ai: 'دودو الذكي',
  bookmarks: 'المحفوظات',
  following: 'المفضلة',
  menus: 'المنيوهات',
  appointments: 'الحجوزات',
  profile: 'حسابي',
  explore: 'الخريطة',
  booking: 'الحجز',
};
