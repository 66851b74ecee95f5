import { firstOf, isFilled, readNumber } from '@/core/api/values';
import type { ServerRecord } from '@/core/records/serverRecord';

import { applyMenuItemDiscountToAmount } from './prices';

/** The names under which the server sends the price before the discount, and that after it. */
export const LIST_PRICES = ['price', 'base_price', 'basePrice'];
export const FINAL_PRICES = ['final_price', 'finalPrice'];
export const SALE_PRICES = ['discount_price', 'discounted_price', 'sale_price', 'salePrice'];

/** What an item costs before and after its discount, wherever it is shown, and in the cart. */
export function readPrices(item: ServerRecord) {
  const discount = {
    discount_type: String(item.discount_type ?? '')
      .trim()
      .toLowerCase(),
    discount_value: readNumber(item.discount_value),
    discount_percent: readNumber(item.discount_percent),
  };
  // A sale price of 0 says that there is no sale.
  const told =
    firstOf(item, FINAL_PRICES, isFilled) ??
    firstOf(item, SALE_PRICES, (value) => Number(value) > 0);
  const price = readNumber(firstOf(item, [...LIST_PRICES, 'unit_price', 'unitPrice'], isFilled));
  const discounted = Number.isFinite(price)
    ? applyMenuItemDiscountToAmount(discount, price)
    : price;
  return {
    ...discount,
    price: price ?? readNumber(told),
    final_price: readNumber(told) ?? discounted,
  };
}
