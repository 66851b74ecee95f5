export const mobileNav = {
  home: 'سەرەکی',
  ai: 'دودوی زیرەک',
  bookmarks: 'پاشەکەوتکراوەکان',
  following: 'دڵخوازەکان',
  menus: 'مێنیوەکان',
  appointments: 'حجزەکان',
  profile: 'پرۆفایل',
  explore: 'نەخشە',
  booking: 'حجز',
};
