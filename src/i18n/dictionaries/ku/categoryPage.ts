export const categoryPage = {
  subcategoriesCount: '{count} ژێرپۆل',
  subcategories: '– ژێرپۆلەکان',
  chooseSubcategory: 'بۆ بینینی بزنسەکان ژێرپۆلێک هەڵبژێرە',
  backToCategories: 'گەڕانەوە بۆ پۆلەکان',
};
