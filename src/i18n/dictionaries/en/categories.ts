export const categories = {
  businesses: 'businesses',
};
