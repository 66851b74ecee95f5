export const globalCart = {
  cart: 'Cart',
  reviewCart: 'Review cart',
  item: 'item',
  countedItems: '{count} items',
  items: 'items',
};
