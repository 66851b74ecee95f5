/*
 * Checks how dates and times are written in the three languages, by the machine's clock or a
 * zone's, and on phones with other settings. The expected texts need the dictionaries, which are
 * loaded before the tests run.
 */
import { formatClock } from './clocks';
import {
  formatAmericanDate,
  formatAmericanDay,
  formatDateAndTime,
  formatDay,
  formatDayAndClock,
  formatDayAndTime,
} from './dates';
import { loadDictionary } from './i18n';

/** A Wednesday, by the clock of this machine. */
const EVENING = new Date(2026, 5, 3, 18, 5).getTime();

beforeAll(() => Promise.all(['ar', 'ku'].map(loadDictionary)));

test.each([
  ['en', 'Wednesday 03 Jun, 18:05', '6/3/2026 · 06:05 PM'],
  ['ar', 'الأربعاء، 03 حزيران، 06:05 م', '6/3/2026 · 06:05 م'],
  ['ku', 'چوارشەممە 03 حوزەیران، 18:05', '6/3/2026 · 06:05 د.ن'],
])('writes a day with its time in %s', (language, inWords, inShort) => {
  expect(formatDayAndTime(EVENING, language)).toBe(inWords);
  expect(formatDateAndTime(EVENING, language)).toBe(inShort);
});

test('some forms are alike in every language, by the clock of this machine or that of a zone', () => {
  expect([formatClock, formatAmericanDay, formatAmericanDate].map((form) => form(EVENING))).toEqual(
    ['18:05', 'Jun 3, 2026', '6/3/2026'],
  );
  // 21:30 UTC is 00:30 on 1 January in Baghdad, while London, which keeps UTC in winter, is still
  // at 31 December.
  const lateInLondon = Date.UTC(2026, 11, 31, 21, 30);
  expect(formatDay(lateInLondon)).toBe('01 Jan 2027');
  expect(formatDayAndClock(lateInLondon, 'Europe/London')).toBe('31 Dec 2026, 21:30');
  expect(formatClock(null)).toBe('');
});

const { DateTimeFormat } = Intl;

test.each([
  ['ar-IQ', '3/6/2026', '3/6/2026 · 06:05 PM'],
  ['en-GB', '03/06/2026', '03/06/2026 · 18:05'],
])('digits are Latin on a phone set to %s', (locale, date, dateAndTime) => {
  // Only a format made without a locale gets the phone's; one that names its locale is left as it
  // is.
  const phone = jest
    .spyOn(Intl, 'DateTimeFormat')
    .mockImplementation((asked, options) => new DateTimeFormat(asked ?? locale, options));
  // The phone is asked once.
  jest.isolateModules(() => {
    // Isolated modules start without what was loaded above, so the English texts are loaded again.
    // `dates` is also required in here, so that it meets the replaced constructor from its first
    // line on.
    jest.requireActual('./allEnglishTexts');
    const dates = jest.requireActual<typeof import('./dates')>('./dates');
    expect(dates.formatDate(EVENING)).toBe(date);
    expect(dates.formatDateAndTime(EVENING, 'en')).toBe(dateAndTime);
  });
  phone.mockRestore();
});
