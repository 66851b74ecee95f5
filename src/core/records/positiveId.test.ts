/*
 * Checks which values count as ids. 9007199254740993 is 2^53 + 1, which would lose its last digit
 * as a number.
 */
import { normalizePositiveId } from './positiveId';

test.each([
  [12, '12'],
  [' 12 ', '12'],
  ['007', '7'],
  ['9007199254740993', '9007199254740993'],
  [0, null],
  ['000', null],
  [-3, null],
  [12.5, null],
  ['12.5', null],
  ['12/../3', null],
  ['', null],
  [null, null],
  [undefined, null],
  [true, null],
  [{}, null],
])('reads the id %j as %j', (value, id) => expect(normalizePositiveId(value)).toBe(id));
