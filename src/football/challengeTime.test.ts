/*
 * Checks that times are read and shown by a named zone or Baghdad's clocks, and how a countdown
 * rounds and ends.
 */
import {
  compactCountdown,
  countdownParts,
  formatDate,
  timestampFromScheduledAt,
} from './challengeTime';

// The phone's own zone must not matter. The tests' machine stands for it, wherever it is.
const FINAL = Date.UTC(2026, 6, 19, 19);

// All are 19:00 UTC. Without an offset 22:00 is Baghdad's, three hours ahead; 15:00 at -0400 is
// four behind.
test.each([
  '2026-07-19 22:00:00',
  '2026-07-19T22:00',
  '2026-07-19T22:00:00.000000',
  '2026-07-19T22:00:00+03:00',
  '2026-07-19 15:00:00-0400',
  '2026-07-19T19:00:00Z',
])('%s is one instant, and shows as Baghdad has it', (time) => {
  expect(timestampFromScheduledAt(time)).toBe(FINAL);
  expect(formatDate(timestampFromScheduledAt(time))).toBe('19 Jul 2026, 22:00');
});

// In July New York is at UTC-4 and London at UTC+1. An unknown zone falls back to Baghdad.
test.each([
  ['2026-07-19 15:00:00', 'America/New_York', '19 Jul 2026, 15:00'],
  ['2026-07-19 20:00:00', 'Europe/London', '19 Jul 2026, 20:00'],
  // Nobody's clocks.
  ['2026-07-19 22:00:00', 'Asia/Nowhere', '19 Jul 2026, 22:00'],
])('%s in %s is read and shown by the clocks there', (time, zone, shown) => {
  expect(timestampFromScheduledAt(time, zone)).toBe(FINAL);
  expect(formatDate(FINAL, zone)).toBe(shown);
});

test.each([null, '', 'soon', '2026-13-19 22:00:00', {}, 0])('%p is no time', (value) => {
  expect(timestampFromScheduledAt(value)).toBeNull();
  expect(formatDate(timestampFromScheduledAt(value))).toBe('-');
});

// 90,061 seconds are 86,400 + 3,600 + 60 + 1. Parts of a second are dropped, so 1 ms shows zeros
// without being over.
test.each([
  [90_061_000, false, '1d 01:01:01'],
  [59_900, false, '00:00:59'],
  [1, false, '00:00:00'],
  [0, true, '00:00:00'],
  [-5000, true, '00:00:00'],
])('%d ms before its end, a countdown is over: %s, and shows %s', (left, expired, shown) => {
  const parts = countdownParts(FINAL, FINAL - left)!;
  expect(parts.expired).toBe(expired);
  expect(compactCountdown(parts)).toBe(shown);
});
