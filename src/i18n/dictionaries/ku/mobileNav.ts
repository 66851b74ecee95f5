/**
 * Labels the navigation entries in Kurdish; as in English, following reads as favorites and
 * explore as map.
 */
export const mobileNav = {
  home: 'سەرەکی',
  ai: 'دودوی زیرەک',
  bookmarks: 'پاشەکەوتکراوەکان',
  following: 'دڵخوازەکان',
  menus: 'مێنیوەکان',
  appointments: 'حجزەکان',
  profile: 'پڕۆفایل',
  explore: 'نەخشە',
  booking: 'حجز',
};
