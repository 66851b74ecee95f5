/**
 * Supplies the Kurdish business texts. The follow group speaks of favorites, not following, and
 * its two toast messages repeat added and removed in the Kurdish favorites, so reword them
 * together.
 */
export const business = {
  address: 'ناونیشان',
  phone: 'مۆبایل',
  reviews: 'پێداچوونەوە',
  follow: {
    follow: 'دڵخواز',
    unfollow: 'لابردن',
    followers: 'لە دڵخوازەکاندا',
    loading: 'بار دەکرێت...',
    toast: {
      followed: 'بۆ دڵخوازەکانت زیاد کرا',
      unfollowed: 'لە دڵخوازەکانت لابرا',
    },
    errors: {
      actionFailed: 'هەڵەیەک ڕوویدا. تکایە دووبارە هەوڵ بدەوە.',
      loginRequired: 'تکایە سەرەتا بچۆ ژوورەوە',
    },
  },
};
