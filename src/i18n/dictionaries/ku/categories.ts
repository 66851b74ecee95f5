/**
 * Holds the Kurdish count of businesses, where {count} is a slot for the number.
 */
export const categories = {
  businesses: '{count} بزنس',
};
