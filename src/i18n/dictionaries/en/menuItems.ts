/**
 * Holds the English item list texts, where {time} and {count} are slots to be filled before
 * display.
 */
export const menuItems = {
  unavailableNow: 'Unavailable right now',
  availableAgainAt: 'Opens at {time}',
  products: 'Products',
  buyAgain: 'Buy again',
  buyAgainHint: 'Items you ordered before',
  orderedBefore: 'Ordered before',
  orderedTimes: '{count} times',
};
