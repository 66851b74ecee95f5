/**
 * Texts for choosing a subcategory; `{count}` is filled in and must not be renamed.
 */
export const categoryPage = {
  subcategoriesCount: '{count} subcategories',
  subcategories: 'Subcategories',
  chooseSubcategory: 'Choose a subcategory to explore businesses',
  backToCategories: 'Back to categories',
};
