/*
 * Checks that case, blanks, hyphens, underscores and tatweel do not matter, while near misses and
 * null are refused.
 */
import { isFreeSizeValue } from './freeSize';

test.each([
  ['Free-Size', true],
  ['ONE_SIZE', true],
  [' one - size ', true],
  ['مقاس حر', true],
  ['فری سایز', true],
  ['فری سـایز', true],
  ['free sizes', false],
  ['XL free', false],
  [null, false],
])('%s is one size for all: %s', (value, expected) => {
  expect(isFreeSizeValue(value)).toBe(expected);
});
