/**
 * `{count}` has to keep this name, since the tests compare it with the other languages.
 */
export const categories = {
  businesses: '{count} businesses',
};
