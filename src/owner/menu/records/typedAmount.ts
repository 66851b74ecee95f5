import { normalizeDigits } from '@/i18n/digits';

/**
 * Reads an amount that was typed: "25,000" and "٢٥٬٠٠٠" are 25000, and nothing at all is null. What
 * can be read in two ways is no number, such as "2,5" or "25.000": a price saved wrong costs money
 * at every sale.
 */
export function readTypedAmount(typed: string): number | null {
  const text = normalizeDigits(typed).trim().replace(/[٬،]/g, ',').replace(/٫/g, '.');
  if (!text) return null;
  const isNumber = /^(\d+|\d{1,3}(,\d{3})+)(\.\d*)?$|^\.\d+$/.test(text);
  const isGroupedByDots = /^[1-9]\d{0,2}(\.\d{3})+$/.test(text);
  return isNumber && !isGroupedByDots ? Number(text.replace(/,/g, '')) : NaN;
}

/** Whether an amount was typed that can be read. */
export const isTypedAmount = (typed: string) => Number.isFinite(readTypedAmount(typed) ?? NaN);

/** An amount as it reads once the server has it; what is none stays as it was typed. */
export function tidyAmount(typed: string) {
  const amount = readTypedAmount(typed);
  return amount === null || Number.isNaN(amount) ? typed.trim() : String(amount);
}

/** A stored amount as it stands in a field: 0 is an empty one. */
export const amountText = (value: unknown) =>
  Number(value) === 0 ? '' : Number.isFinite(Number(value)) ? String(Number(value)) : String(value);
