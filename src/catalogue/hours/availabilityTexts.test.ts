/*
 * Checks the short texts and the state that a menu shows about its hours, with the untidy values
 * they must cope with.
 */
import {
  formatCompactHoursValue,
  getCompactMenuHoursText,
  getCompactMenuStatusTone,
  getMenuItemUnavailableText,
} from './availabilityTexts';

test('tells when an item opens again, by Baghdad’s clock', () => {
  // 06:05 UTC is 09:05 in Baghdad, three hours ahead. An unreadable time gives the general text
  // instead.
  const item = { available_again_at: '2026-01-03T06:05:00Z' };
  expect(getMenuItemUnavailableText(item, 'en')).toBe('Opens at 09:05');
  expect(getMenuItemUnavailableText(item, 'ku')).toContain('09:05');
  expect(getMenuItemUnavailableText({ available_again_at: 'soon' }, 'en')).toBe(
    'Unavailable right now',
  );
});

// One time alone gives nothing, and a written label wins over two times.
test.each([
  [{ from: '09:00', to: '17:00' }, '09:00 - 17:00'],
  [{ open: '09:00' }, ''],
  [['', ' 10-22 '], '10-22'],
  [{ label: 'All day', open: 1, close: 2 }, 'All day'],
  [false, ''],
])('writes opening hours %j', (hours, expected) => {
  expect(formatCompactHoursValue(hours)).toBe(expected);
});

test('finds the hours and the state for the header of a menu', () => {
  expect(getCompactMenuHoursText({ today_hours: '' }, { hours_text: '9-17' })).toBe('9-17');
  // A switch set to '0' outweighs both open flags.
  expect(getCompactMenuStatusTone({ is_menu_active: '0' }, null, true, true)).toBe('unavailable');
  expect(getCompactMenuStatusTone({}, {}, 0, 1)).toBe('open');
  expect(getCompactMenuStatusTone({}, {}, false, '0')).toBe('closed');
});
