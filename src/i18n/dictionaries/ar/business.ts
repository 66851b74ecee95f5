/**
 * Labels for one business. The `follow` keys speak of favorites, so go by the texts and not the
 * key names. `reviews` gives only the noun in the form that fits `count`, without the number
 * itself.
 */
export const business = {
  address: 'العنوان',
  phone: 'الهاتف',
  reviews: '{count|مراجعات|مراجعة}',
  follow: {
    follow: 'إضافة للمفضلة',
    unfollow: 'إزالة',
    followers: 'في المفضلة',
    loading: 'جارٍ التحميل...',
    toast: {
      followed: 'تمت الإضافة إلى المفضلة',
      unfollowed: 'تمت الإزالة من المفضلة',
    },
    errors: {
      actionFailed: 'حدث خطأ ما. حاول مرة أخرى.',
      loginRequired: 'سجّل الدخول أولاً',
    },
  },
};
