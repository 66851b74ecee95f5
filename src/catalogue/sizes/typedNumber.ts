import { normalizeDigits } from '@/i18n/digits';

/**
 * Reads what was typed into a field for an amount or a measure: "170 cm" is 170, "5,000" is 5000. A
 * comma before the last one or two digits is a decimal point: "85,5" is 85.5.
 */
export function toNumber(value?: string | number | null) {
  const typed = normalizeDigits(String(value ?? ''))
    .replace(/[,٬](?=\d{1,2}(?!\d))/g, '.')
    .replace(/٫/g, '.');
  const number = Number(typed.replace(/[^0-9.]/g, ''));
  return Number.isFinite(number) ? number : 0;
}
