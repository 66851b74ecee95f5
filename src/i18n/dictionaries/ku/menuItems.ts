/**
 * Holds the Kurdish item list texts; {time} sits mid-sentence here, so the slot must be filled in
 * place, not appended.
 */
export const menuItems = {
  unavailableNow: 'ئێستا بەردەست نییە',
  availableAgainAt: 'کاتژمێر {time} دووبارە بەردەست دەبێت',
  products: 'بەرهەمەکان',
  buyAgain: 'دووبارە داوا بکەرەوە',
  buyAgainHint: 'ئەو بابەتانەی پێشتر داوات کردوون',
  orderedBefore: 'پێشتر داوات کردووە',
  orderedTimes: '{count} جار',
};
