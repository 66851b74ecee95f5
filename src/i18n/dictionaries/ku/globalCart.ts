/**
 * Holds the Kurdish cart words; the noun is the same for one or many, so countedItems needs no
 * branches by count.
 */
export const globalCart = {
  cart: 'سەبەتە',
  reviewCart: 'بینینی سەبەتە',
  item: 'بابەت',
  countedItems: '{count} بابەت',
  items: 'بابەت',
};
