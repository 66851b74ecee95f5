/**
 * Cart texts. `countedItems` includes the number, and its `=` forms say "one item" and "two items"
 * in words; `items` is only the noun, for a number that is written separately.
 */
export const globalCart = {
  cart: 'السلة',
  reviewCart: 'مراجعة السلة',
  item: 'صنف',
  countedItems: '{count} {count|=صنف واحد|=صنفان|أصناف|صنفاً|صنف}',
  items: '{count|أصناف|صنفاً|صنف}',
};
