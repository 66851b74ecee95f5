export const categories = {
  businesses: 'نشاط تجاري',
};
