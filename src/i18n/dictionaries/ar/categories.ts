/**
 * The form marked `=` is the Arabic dual, a word that already says "two"; the others are noun
 * forms for other counts.
 */
export const categories = {
  businesses: '{count} {count|=نشاطان تجاريان|أنشطة تجارية|نشاطاً تجارياً|نشاط تجاري}',
};
