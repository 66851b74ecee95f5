export const categories = {
  businesses: 'بزنس',
};
