/**
 * Holds the Kurdish subcategory texts; subcategories starts with a dash because it reads on from a
 * preceding name.
 */
export const categoryPage = {
  subcategoriesCount: '{count} هاوپۆلی لاوەکی',
  subcategories: '– هاوپۆلە لاوەکییەکان',
  chooseSubcategory: 'بۆ بینینی بزنسەکان هاوپۆلێکی لاوەکی هەڵبژێرە',
  backToCategories: 'گەڕانەوە بۆ هاوپۆلەکان',
};
