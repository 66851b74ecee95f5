export const mobileNav = {
  home: 'الرئيسية',
  ai: 'دودو الذكي',
  bookmarks: 'المحفوظات',
  following: 'المفضلة',
  menus: 'المنيوهات',
  appointments: 'الحجوزات',
  profile: 'الملف الشخصي',
  explore: 'الخريطة',
  booking: 'الحجز',
};
