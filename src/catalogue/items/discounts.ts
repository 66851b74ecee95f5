/*
 * Works out what a card shows of an item's discount: the old price, a percentage badge and the
 * savings. The figures and the yes-or-no answer are found separately, so an item can count as
 * discounted without an old price or a percentage to show. Raw fields go through one number parser
 * that gives null for what it can't read, and a comparison with null is false, so missing prices
 * need no checks of their own.
 */
import { firstOf, isFilled, sourceOf } from '@/core/api/values';
import { saysYes } from '@/core/records/explicitFlags';
import type { MenuItem } from '@/core/records/menuItem';

import { FINAL_PRICES, LIST_PRICES, SALE_PRICES } from './readPrices';

/** How an item shows its discount. */
export interface DiscountVisualMeta {
  isDiscounted: boolean;
  /** What it costs. */
  finalPrice?: number;
  /** To be struck through; null when there is none. */
  oldPrice: number | null;
  /** Such as "-20%". */
  badgeLabel: string | null;
  savings: number;
  /** The item is discounted, and nobody knows by how many percent. */
  showGenericBadge: boolean;
}

const OLD_PRICES = [
  'old_price',
  'oldPrice',
  'original_price',
  'originalPrice',
  'price_before_discount',
  'priceBeforeDiscount',
  'compare_at_price',
  'compareAtPrice',
];
const PERCENTS = [
  'discount_percent',
  'discountPercent',
  'discount_percentage',
  'discountPercentage',
];
const DISCOUNTS = ['discount', 'discount_value', 'discountValue', ...PERCENTS];
const FLAGS = [
  'has_discount',
  'hasDiscount',
  'discounted',
  'is_discount',
  'isDiscount',
  'is_discounted',
  'isDiscounted',
];

export function getDiscountVisualMeta(
  menuItem: MenuItem,
  forceDiscounted = false,
): DiscountVisualMeta {
  const item = sourceOf(menuItem);
  const { final_price: finalPrice } = menuItem;
  const final = parseComparableNumber(finalPrice);
  // Each group of names offers its first filled price, and the first one above the final price is
  // taken. With old_price 9, price 12.5 and final_price 10, the 9 fails and 12.5 becomes the old
  // price.
  const oldPrice =
    [OLD_PRICES, LIST_PRICES]
      .map((names) => parseComparableNumber(firstOf(item, names, isFilled)))
      .find((price) => isBelow(final, price)) ?? null;
  // An old price is only found when the final one isn't null, so the assertion holds here.
  const savings = oldPrice === null ? 0 : oldPrice - final!;

  let percent = parseComparableNumber(firstOf(item, PERCENTS, isFilled)) ?? 0;
  // A positive percentage from the server wins. Otherwise 10000 down to 8000 gives 2000 / 10000,
  // so 20.
  if (percent <= 0 && oldPrice !== null) percent = (savings / oldPrice) * 100;
  // From 1000 to 999 is 0.1 percent, which rounds to 0 and gives no label; the generic badge then
  // stands in.
  const badgeLabel = Math.round(percent) > 0 ? `-${Math.round(percent)}%` : null;

  const isDiscounted = forceDiscounted || isDiscountedMenuItem(menuItem);
  return {
    isDiscounted,
    finalPrice,
    oldPrice,
    badgeLabel,
    savings: Math.round(savings),
    showGenericBadge: isDiscounted && !badgeLabel,
  };
}

/** Any sign of a discount will do: a flag, an amount, or a price below another one. */
export function isDiscountedMenuItem(menuItem: MenuItem) {
  const item = sourceOf(menuItem);
  const numberOf = (names: string[]) => parseComparableNumber(firstOf(item, names));
  if (isTruthyDiscountValue(firstOf(item, FLAGS)) || isBelow(0, numberOf(DISCOUNTS))) return true;

  const list = numberOf(LIST_PRICES);
  const final = numberOf(FINAL_PRICES);
  const sale = numberOf(SALE_PRICES);
  // A sale price counts without a list price, but must be below it when there is one.
  return (
    (isBelow(0, sale) && (list === null || isBelow(sale, list))) ||
    isBelow(final, list) ||
    isBelow(final, numberOf(OLD_PRICES))
  );
}

export const isTruthyDiscountValue = (value: unknown) =>
  saysYes(value, 'yes', 'y', 'discounted', 'active');

/** The number in a text such as "1,500 IQD" or "15%". */
export function parseComparableNumber(value: unknown) {
  if (typeof value === 'number') return Number.isFinite(value) ? value : null;
  // "1,500 IQD" becomes "1500". "5-10" keeps its hyphen, which is no number, and gives null; so
  // does a text without digits, which ends up empty.
  const digits = String(value).replace(/[^0-9.-]/g, '');
  return digits && Number.isFinite(Number(digits)) ? Number(digits) : null;
}

const isBelow = (a: number | null, b: number | null) => a !== null && b !== null && a < b;
