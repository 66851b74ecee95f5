/**
 * Texts for choosing a subcategory; `subcategories` starts with a dash, so it reads on from a text
 * before it.
 */
export const categoryPage = {
  subcategoriesCount: '{count} {count|=فئتان فرعيتان|فئات فرعية|فئة فرعية}',
  subcategories: '– الفئات الفرعية',
  chooseSubcategory: 'اختر فئة فرعية لاستكشاف الأنشطة التجارية',
  backToCategories: 'رجوع إلى الفئات',
};
