const PERSIAN_DIGITS = '۰۱۲۳۴۵۶۷۸۹';

export const toFarsiNumber = (value: unknown) =>
  String(value ?? '').replace(/[0-9]/g, (digit) => PERSIAN_DIGITS[Number(digit)]!);

const ARABIC_ZERO = 0x0660;
const PERSIAN_ZERO = 0x06f0;

/** The same text with the digits of Arabic and Persian keyboards written as 0 to 9. */
export const normalizeDigits = (value?: string | null) =>
  (value ?? '').replace(/[٠-٩۰-۹]/g, (digit) => {
    const code = digit.charCodeAt(0);
    return String(code - (code < PERSIAN_ZERO ? ARABIC_ZERO : PERSIAN_ZERO));
  });

// No screen calls what follows yet.

/** Turns ASCII digits into Persian ones ("fa") or back, and can group them by three. */
export function convertDigits(value: unknown, direction = 'fa', grouped = false) {
  if (!value) return '';
  const converted =
    direction === 'fa'
      ? toFarsiNumber(value)
      : String(value).replace(/[۰-۹]/g, (digit) => String(PERSIAN_DIGITS.indexOf(digit)));
  return grouped
    ? converted.replace(/(?<=[\p{L}\p{N}_])(?=([0-9۰-۹]{3})+(?![0-9۰-۹]))/gu, ',')
    : converted;
}

/** Reads an amount as people and servers write it: "12,500 IQD" is 12500. */
export function parseNumericValue(value: unknown) {
  if (typeof value === 'number') return value;
  if (typeof value !== 'string') return 0;
  return Number(value.replace(/[^0-9.-]/g, '')) || 0;
}
