/**
 * Supplies the Kurdish texts for the saved businesses list, under the same keys as the English
 * ones, so that a lookup by key finds a text in either language.
 */
export const favorites = {
  title: 'دڵخوازەکان',
  description: 'هەموو بزنسە پاشەکەوتکراوەکانت لە یەک شوێندا.',
  yourFavorites: 'دڵخوازەکانت',
  emptyTitle: 'هێشتا هیچ بزنسێکی دڵخوازت نییە',
  emptyMessage: 'بە دوگمەی دڵ بزنسەکان پاشەکەوت بکە، لێرە دەیانبینیتەوە.',
  totalCount: 'ژمارەی دڵخوازەکان',
  browseBusinesses: 'گەڕان بەناو بزنسەکاندا',
  savedBusinesses: 'بزنسە پاشەکەوتکراوەکان',
  added: 'بۆ دڵخوازەکانت زیاد کرا',
  removed: 'لە دڵخوازەکانت لابرا',
  loginRequired: 'بۆ پاشەکەوتکردنی بزنسەکان بچۆ ژوورەوە',
  updateError: 'نەتوانرا دڵخوازەکان نوێ بکرێنەوە',
};
