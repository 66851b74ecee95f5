export const globalCart = {
  cart: 'Cart',
  reviewCart: 'Review cart',
  item: 'item',
  items: 'items',
};
