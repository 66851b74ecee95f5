/*
 * Tests what `safeNumber` counts as a number, and when it takes the fallback.
 */
import { safeNumber } from './values';

test.each([
  [' 12.5 ', 12.5],
  ['1e3', 1000],
  ['', 0],
  [true, 1],
  ['0x10', -1],
  [[5], -1],
  [Infinity, -1],
])('reads %j as the number %d, where -1 is none', (value, number) =>
  expect(safeNumber(value, -1)).toBe(number),
);
