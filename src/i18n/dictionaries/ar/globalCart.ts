export const globalCart = {
  cart: 'السلة',
  reviewCart: 'مراجعة السلة',
  item: 'صنف',
  items: '{count|أصناف|صنفاً|صنف}',
};
