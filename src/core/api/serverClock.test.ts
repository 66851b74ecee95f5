/*
 * Feeds the clock made-up answers on a faked phone and checks what `serverNow` then gives.
 * `answer` plays one exchange: it sets the phone to the moment of arrival and dates the answer
 * halfway through. `ahead` puts the phone's clock wrong by the same amount at both ends.
 */
import { noteServerTime, serverNow } from './serverClock';

const MINUTE = 60_000;
let now = Date.UTC(2026, 5, 20, 12);

/** How far the phone's clock is ahead of the server's. */
let ahead = 0;
const setPhone = (time: number) => jest.setSystemTime(time + ahead);
const answer = (time: number, tookMs: number) => {
  const sentAt = time - tookMs + ahead;
  setPhone(time);
  noteServerTime(new Date(time - tookMs / 2).toUTCString(), sentAt);
};

beforeEach(() => {
  jest.useFakeTimers();
  // The clock keeps its latest answer from test to test, so each test starts a day later; answers
  // dated earlier would be ignored.
  now += 24 * 60 * MINUTE;
});

test.each([
  ['right', 0, 0],
  ['five minutes ahead', 5 * MINUTE, 300],
  ['five minutes behind', -5 * MINUTE, 300],
  ['a year ahead', 365 * 24 * 60 * MINUTE, 300],
])('a phone whose clock is %s knows the true time', (_, error, tolerance) => {
  ahead = error;
  // A slow answer tells little. Those that follow tell more.
  answer(now + 400, 8000);
  // Dates are cut to whole seconds. Together these three leave -250 to 200 ms around the true
  // error, so the middle is off by 25.
  for (const time of [3250, 6500, 9900]) answer(now + time, 100);
  setPhone(now + MINUTE);
  expect(Math.abs(serverNow() - now - MINUTE)).toBeLessThanOrEqual(tolerance);
});

test('an answer without a date tells nothing', () => {
  ahead = 0;
  answer(now, 100);
  noteServerTime(undefined, now);
  noteServerTime('soon', now);
  expect(serverNow()).toBe(now);
});

test('an old answer out of a cache does not turn the clock back', () => {
  ahead = 0;
  answer(now, 100);
  noteServerTime(new Date(now - 60 * MINUTE).toUTCString(), now - 100);
  expect(serverNow()).toBe(now);
});
