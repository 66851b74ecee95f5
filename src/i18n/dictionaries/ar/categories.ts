export const categories = {
  businesses: '{count|أنشطة تجارية|نشاطاً تجارياً|نشاط تجاري}',
};
