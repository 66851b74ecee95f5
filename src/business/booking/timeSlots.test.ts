/*
 * Checks how server replies of several shapes become a day's list of bookable times, and how a
 * written day is brought to one form.
 */
import { listTimeSlots, readBookingDay } from './timeSlots';

const list = (day: Parameters<typeof listTimeSlots>[0]) =>
  listTimeSlots(day).map(({ time, status }) => `${time} ${status}`);

// From 09:00 (540) to 11:00 (660) in steps of 30 makes 120 / 30 + 1 = 5 slots. The busy entry
// without an end is ignored, or the day would run until 23:00.
test('a day runs from its first to its last known time, in steps of the service', () => {
  const available = { data: ['09:00', { time: '09:30' }, '10:00'] };
  const busy = { busy_slots: [{ start: '10:00', end: '11:00' }, { start: '23:00' }] };
  expect(list({ available, busy, duration: 30 })).toEqual([
    '09:00 available',
    '09:30 available',
    '10:00 available',
    '10:30 full',
    '11:00 full',
  ]);
  // Without a duration there is no step to count in, so just the free times come back.
  expect(list({ available, duration: 0 })).toHaveLength(3);
  const unknown = list({ available: null, duration: 60 });
  expect([unknown.length, unknown[0], unknown.at(-1)]).toEqual([13, '09:00 full', '21:00 full']);
});

test.each([['2025-03-07'], [{ date: '2025/3/7' }]])('%j is the seventh of March', (day) => {
  expect(readBookingDay(day)).toBe('2025-03-07');
});
