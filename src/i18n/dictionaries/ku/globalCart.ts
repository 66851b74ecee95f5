export const globalCart = {
  cart: 'سەبەتە',
  reviewCart: 'بینینی سەبەتە',
  item: 'بابەت',
  items: 'بابەت',
};
