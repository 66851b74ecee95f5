/**
 * Texts for the saved businesses, including the empty list and the results of saving. `added` and
 * `removed` repeat the wording of `business.follow.toast`, so a change of words belongs in both
 * places.
 */
export const favorites = {
  title: 'المفضلة',
  description: 'كل الأنشطة التجارية التي حفظتها في مكان واحد.',
  yourFavorites: 'مفضلتك',
  emptyTitle: 'لا توجد أنشطة تجارية في مفضلتك بعد',
  emptyMessage: 'اضغط على زر القلب لحفظ الأنشطة التجارية، وستجدها هنا.',
  totalCount: 'عدد الأنشطة المفضلة',
  browseBusinesses: 'تصفّح الأنشطة التجارية',
  savedBusinesses: 'الأنشطة التجارية المحفوظة',
  added: 'تمت الإضافة إلى المفضلة',
  removed: 'تمت الإزالة من المفضلة',
  loginRequired: 'سجّل الدخول لحفظ الأنشطة التجارية',
  updateError: 'تعذّر تحديث المفضلة',
};
