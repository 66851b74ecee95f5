/*
 * Checks that foreign digits, separators and units are understood, and that what makes no number
 * reads as 0.
 */
import { toNumber } from './typedNumber';

test.each([
  ['170 cm', 170],
  ['١٧٠', 170],
  ['۵٬۰۰۰', 5000],
  ['1,000', 1000],
  ['85,5 kg', 85.5],
  ['١٧٠٫٥', 170.5],
  ['-5', 5],
  ['.5', 0.5],
  ['1.', 1],
  ['.', 0],
  ['1.2.3', 0],
  ['', 0],
  [undefined, 0],
])('%j reads as %d', (typed, number) => {
  expect(toNumber(typed)).toBe(number);
});
