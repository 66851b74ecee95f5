/*
 * Checks which closing time applies at a given instant, and which texts count as a clock time.
 */
import { getActiveMenuScheduleClose, parseScheduleClock } from './menuSchedule';

/**
 * In UTC this Friday runs from 17:00 to 23:00, so 22:30 is already 01:30 on Saturday in Baghdad
 * and still falls within Friday's hours.
 */
const FRIDAY_NIGHT = { friday: { open: '20:00', close: '02:00' } };

// The opening instant counts as open, the closing one no longer does.
test.each([
  ['after midnight', FRIDAY_NIGHT, '2026-01-02T22:30Z', '2026-01-02T23:00Z'],
  ['at the very end', FRIDAY_NIGHT, '2026-01-02T23:00Z', null],
  ['from JSON', JSON.stringify(FRIDAY_NIGHT), '2026-01-02T17:00Z', '2026-01-02T23:00Z'],
  [
    'until midnight',
    { friday: { open: '18:00', close: '00:00' } },
    '2026-01-02T20:59Z',
    '2026-01-02T21:00Z',
  ],
  ['that last no time', { friday: { open: '10:00', close: '10:00' } }, '2026-01-02T07:00Z', null],
  [
    'of a closed day',
    { friday: { ...FRIDAY_NIGHT.friday, is_closed: 'TRUE' } },
    '2026-01-02T22:30Z',
    null,
  ],
  ['from a list', '[1]', '2026-01-02T22:30Z', null],
  ['from broken JSON', '{', '2026-01-02T22:30Z', null],
])('finds the end of opening hours %s', (_case, schedule, now, close) => {
  expect(getActiveMenuScheduleClose(schedule, Date.parse(now))).toBe(close && Date.parse(close));
});

// Hours need two digits, end at 23 and carry no seconds.
test.each(['9:00', '24:00', '09:00:00', null])('does not take %s for a time', (value) => {
  expect(parseScheduleClock(value)).toBeNull();
});
