import { normalizeDigits } from '@/i18n/digits';
import { CURRENCIES, type Currency } from '@/i18n/money';

/** Reads what was typed as a price of one item. */
export type ReadPrice = (typed: string) => number | null;

/**
 * Reads a price that was typed into a menu: "25,000" and "٢٥٬٠٠٠" are 25000, nothing at all is null,
 * and what is no price is NaN. Nobody pays parts of a dinar, so a point there parts thousands, as a
 * comma does: "7.500" is 7500, and "7.5" is no price.
 */
export function readTypedPrice(
  typed: string,
  currency: Currency,
  /** What stands in the field as long as nobody touches it, in the same currency. It stays valid. */
  stored?: string,
): number | null {
  if (typed === stored) return typed ? Number(typed) : null;
  if (CURRENCIES[currency].hasCents) return readTypedAmount(typed);
  const text = plain(typed);
  if (!text) return null;
  const isWhole = /^\d+$|^[1-9]\d{0,2}([.,])\d{3}(\1\d{3})*$/.test(text);
  return isWhole ? Number(text.replace(/[.,]/g, '')) : NaN;
}

/**
 * Reads any other amount that was typed, such as a share or a count. What can be read in two ways is
 * no number, such as "2,5" or "25.000".
 */
export function readTypedAmount(typed: string): number | null {
  const text = plain(typed);
  if (!text) return null;
  const isNumber = /^(\d+|\d{1,3}(,\d{3})+)(\.\d*)?$|^\.\d+$/.test(text);
  const isGroupedByDots = /^[1-9]\d{0,2}(\.\d{3})+$/.test(text);
  return isNumber && !isGroupedByDots ? Number(text.replace(/,/g, '')) : NaN;
}

const plain = (typed: string) =>
  normalizeDigits(typed).trim().replace(/[٬،]/g, ',').replace(/٫/g, '.');

/** Whether an amount was typed that can be read. */
export const isTypedAmount = (typed: string) => Number.isFinite(readTypedAmount(typed) ?? NaN);

/** A stored amount as it stands in a field: 0 is an empty one. */
export const amountText = (value: unknown) =>
  Number(value) === 0 ? '' : Number.isFinite(Number(value)) ? String(Number(value)) : String(value);
