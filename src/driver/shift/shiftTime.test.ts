/*
 * Checks how seconds read as a clock, and how many have passed since a shift began; neither goes
 * below zero.
 */
import { elapsedSeconds, formatShiftClock } from './shiftTime';

test.each([
  [0, '0:00'],
  [59, '0:59'],
  [600, '10:00'],
  [3600, '1:00:00'],
  [3725, '1:02:05'],
  [90000, '25:00:00'],
  [-5, '0:00'],
  ['soon', '0:00'],
])('%j seconds read %s', (seconds, clock) => expect(formatShiftClock(seconds)).toBe(clock));

test('a shift that begins in the future, or at no known time, has not begun', () => {
  // Parts of a second are dropped: from 2500 to 5000 are 2.5 seconds, which count as 2.
  expect([2500, -1, null].map((began) => elapsedSeconds(began, 5000))).toEqual([2, 5, 0]);
  expect(elapsedSeconds(6000, 5000)).toBe(0);
});
