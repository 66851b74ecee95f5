/**
 * Supplies the Kurdish messages for a connection problem, a missing page and a failed screen.
 */
export const errors = {
  networkError: 'کێشەی ئینتەرنێت هەیە',
  pageNotFound: 'پەڕەکە نەدۆزرایەوە',
  screenFailed: 'هەڵەیەک ڕوویدا',
};
