/**
 * Holds the English words for carts and orders that span several businesses. Most entries are
 * plain strings; those that need a name, a count or an amount are functions that build the
 * sentence. The type of this object is the pattern for the translations, so a key added or renamed
 * here has to follow in them before they compile. The keys of basketErrors are also the codes in a
 * server's refusal: multiBusinessCopy.ts puts the code into the message key, so the two must stay
 * the same.
 */
export const en = {
  multiCart: 'Multi-business cart',
  oneOrder: 'One order',
  /** Stands after their number. */
  restaurants: (count: number) => `${count} restaurants`,
  review: 'Review',
  mismatchTitle: 'Items from another business',
  mismatchBody:
    'Start a new cart for this business, or combine both businesses in one cash-on-delivery order.',
  keepCurrent: 'Keep current cart',
  startNew: 'Start a new cart',
  addToMulti: 'Add to a multi-business order',
  added: 'Added to multi-business cart',
  unavailable: 'Multi-business checkout is not available right now.',
  /** While no order can go to several. */
  orderFromOne: 'Go on with one business, or clear your cart. Items from the others are removed.',
  onlyThisBusiness: 'Order from this business only',
  startAlone: 'Start a new cart with this business only? Items from the others are removed.',
  checkout: 'Multi-business checkout',
  address: 'Delivery address',
  chooseAddress: 'Choose an address',
  note: 'Note for this business',
  cashOnly: 'Cash on delivery',
  serverFinal: 'Final prices and fees are verified by Ziruzi when you place the order.',
  itemSubtotal: 'Items subtotal',
  delivery: 'Estimated delivery',
  companyFee: 'Multi-business company fee',
  estimatedTotal: 'Estimated total',
  placeOrder: 'Place grouped order',
  empty: 'Your multi-business cart is empty.',
  validationFailed: 'Please review the grouped cart and delivery address.',
  feeInvalid: 'The grouped-order fee is temporarily unavailable.',
  keyConflict:
    'This checkout changed after a previous attempt. Review the cart before trying again.',
  retry: 'Try again',
  orderCreated: 'Grouped order created',
  actualTotal: 'Final total',
  myGroupedOrders: 'Multi-business orders',
  /** After how many are done, of how many. */
  pickups: 'pickups',
  childCancelled: 'Cancelled',
  childRejectedReason: 'Reason',
  unknownBusiness: 'This business',
  childStatusLabels: {
    waitingForBusiness: 'Waiting for business',
    confirmed: 'Confirmed',
    preparingFood: 'Preparing your food',
    readyForPickup: 'Ready for pickup',
  },
  basketErrors: {
    // The business may be a trimmed name, 'This business #12' or just 'This business', so each of
    // these sentences has to read well with all three.
    unavailable_item: (business: string) =>
      `${business} has an unavailable item or an item from another business.`,
    invalid_catalog_price: (business: string) =>
      `${business} has an item with invalid catalog pricing.`,
    invalid_basket_amount: (business: string) =>
      `${business}'s basket contains invalid or excessive monetary values.`,
    // The minimum comes formatted with its currency, as '15,000 IQD' or '$2.50', so no unit is
    // added here.
    basket_below_minimum: (business: string, minimum: string) =>
      `${business} needs an order of at least ${minimum}.`,
    invalid_delivery_pricing: (business: string) => `${business} has invalid delivery pricing.`,
    invalid_delivery_rules: (business: string) => `${business} has invalid delivery rules.`,
    // Also used without a refusal from the server, through getCurrencyRefusal.
    currency_unsupported: (business: string) =>
      `${business} uses a currency that is not supported for grouped orders.`,
    business_closed: (business: string) => `${business} is currently closed.`,
    business_menu_inactive: (business: string) => `${business}'s menu is currently unavailable.`,
    invalid_variant_price: (business: string) =>
      `${business} has a selected option with invalid catalog pricing.`,
  },
};

/**
 * Without 'as const' the texts have the type string, not their exact words, so a translation is
 * free in its wording but bound to the same keys and parameters.
 */
export type MultiBusinessCopy = typeof en;
