/**
 * Numbers are written alike in every language: 1,234,567.5. Written by hand, since the platform's own
 * number formats take longer to load than all the rest of a screen, and some take the device's digits.
 */
export function formatNumber(value: number, mostDecimals = 3) {
  const rounded = Number.isFinite(value) ? Number(value.toFixed(mostDecimals)) : 0;
  return groupThousands(String(rounded || 0));
}

/** For digits with three decimals at most: none of those follows three others. */
export const groupThousands = (digits: string) => digits.replace(/\B(?=(\d{3})+(?!\d))/g, ',');

/** As clocks have them: "05". */
export const twoDigits = (number: number) => String(number).padStart(2, '0');
