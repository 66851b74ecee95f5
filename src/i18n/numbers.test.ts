/*
 * Checks rounding and grouping together.
 */
import { formatNumber } from './numbers';

// Rounding comes before grouping, so 999.9996 becomes 1000 and gets its comma. -0.0001 rounds to
// minus zero, which is written without its sign.
test.each([
  [1234567, '1,234,567'],
  [-1000.5, '-1,000.5'],
  [999.9996, '1,000'],
  [-0.0001, '0'],
  [12.34567, '12.346'],
  [1234.5674, '1,234.567'],
  [NaN, '0'],
])('writes %p as %s', (value, written) => expect(formatNumber(value)).toBe(written));
