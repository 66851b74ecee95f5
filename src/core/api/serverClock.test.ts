import { noteServerTime, serverNow } from './serverClock';

const NOW = Date.UTC(2026, 5, 20, 12);
const MINUTE = 60_000;

/** How far the phone's clock is ahead of the server's. */
let ahead = 0;
const setPhone = (time: number) => jest.setSystemTime(time + ahead);
const answer = (time: number, tookMs: number) => {
  const sentAt = time - tookMs + ahead;
  setPhone(time);
  noteServerTime(new Date(time - tookMs / 2).toUTCString(), sentAt);
};

beforeEach(() => jest.useFakeTimers());

test.each([
  ['right', 0, 0],
  ['five minutes ahead', 5 * MINUTE, 300],
  ['five minutes behind', -5 * MINUTE, 300],
  ['a year ahead', 365 * 24 * 60 * MINUTE, 300],
])('a phone whose clock is %s knows the true time', (_, error, tolerance) => {
  ahead = error;
  // A slow answer tells little. Those that follow tell more.
  answer(NOW + 400, 8000);
  for (const time of [3250, 6500, 9900]) answer(NOW + time, 100);
  setPhone(NOW + MINUTE);
  expect(Math.abs(serverNow() - NOW - MINUTE)).toBeLessThanOrEqual(tolerance);
});

test('an answer without a date tells nothing', () => {
  ahead = 0;
  answer(NOW, 100);
  noteServerTime(undefined, NOW);
  noteServerTime('soon', NOW);
  expect(serverNow()).toBe(NOW);
});
