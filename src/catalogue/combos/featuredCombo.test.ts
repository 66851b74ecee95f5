/*
 * Checks the texts about a combo's hours against a fixed moment, so the results don't depend on
 * when the tests run.
 */
import { loadDictionary } from '@/i18n/i18n';

import { readMenuItem } from '../items/readMenuItem';
import {
  formatBaghdadOfferTime,
  formatCountdownClock,
  formatOfferDuration,
  getFeaturedComboTiming,
} from './featuredCombo';

/**
 * A Friday, 21:30 in Baghdad, which is three hours ahead of UTC. The schedule's close at 23:00 is
 * therefore 90 minutes away.
 */
const NOW = Date.parse('2026-01-02T18:30Z');
const schedule = { friday: { open: '10:00', close: '23:00' } };

test.each([
  [{ is_available_now: 1, schedule }, 'Ends in 1h 30m'],
  [{ is_available_now: true }, 'Available now'],
  [{ available_again_at: '2026-01-02T20:35:00Z' }, 'Opens in 2h 5m'],
  [{ available_again_at: '2026-01-02T06:30:00Z' }, 'Opens at 09:30'],
  [{ available_again_at: null }, 'Unavailable right now'],
])('tells the hours of a combo: %j', (combo, expected) => {
  expect(getFeaturedComboTiming(readMenuItem({ ...combo }), NOW, 'en')).toBe(expected);
});

// Durations round up to whole minutes: 3661000 ms is just over 61 minutes and becomes 62, so 1
// hour and 2 minutes.
test.each([
  [-1, 'en', '1m'],
  [3600000, 'en', '1h 0m'],
  [3661000, 'ar', '1 س 2 د'],
  [60000, 'ku', '1 خ'],
] as const)('writes %d ms in %s as %s', async (ms, lang, expected) => {
  await loadDictionary(lang);
  expect(formatOfferDuration(ms, lang)).toBe(expected);
});

// Clocks drop the part of a second, so 3725999 ms counts as 3725 seconds.
test('writes clocks', () => {
  expect(formatCountdownClock(3725999)).toBe('01:02:05');
  expect(formatCountdownClock(360000000)).toBe('100:00:00');
  expect(formatCountdownClock(-5000)).toBe('00:00:00');
  expect(formatBaghdadOfferTime(NOW)).toBe('21:30');
});
