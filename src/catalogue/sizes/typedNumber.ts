import { normalizeDigits } from '@/i18n/digits';

/** Reads what was typed into a field for an amount or a measure: "170 cm" is 170, "5,000" is 5000. */
export function toNumber(value?: string | number | null) {
  const number = Number(normalizeDigits(String(value ?? '')).replace(/[^0-9.]/g, ''));
  return Number.isFinite(number) ? number : 0;
}
