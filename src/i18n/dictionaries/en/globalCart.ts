/**
 * Holds the English cart words; countedItems picks its own noun by count, with "items" as the
 * branch that has no number.
 */
export const globalCart = {
  cart: 'Cart',
  reviewCart: 'Review cart',
  item: 'item',
  countedItems: '{count} {count|=1 item|=2 items|items}',
  items: 'items',
};
