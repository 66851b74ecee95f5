import { BAGHDAD, formatClock, readClock } from './clocks';
import { normalizeDigits } from './digits';
import { textIn } from './i18n';
import { twoDigits } from './numbers';

// Every date that the app shows has one of these forms; a time alone is written by `formatClock`.
// Digits are Latin in all of them, also on a phone that is set to others. Without an instant they
// give "".

const form =
  <Rest extends unknown[]>(write: (instant: number, ...rest: Rest) => string) =>
  (instant: number | null, ...rest: Rest) =>
    instant === null ? '' : write(instant, ...rest);

/** "05 Mar 2026" in every language, by a zone's calendar. */
export const formatDay = form((instant, zone: string = BAGHDAD) => {
  const { day, month, year } = readClock(instant, zone);
  return `${twoDigits(day)} ${shortMonth(month)} ${year}`;
});

/** "05 Mar 2026, 18:05" in every language, by a zone's clocks. */
export const formatDayAndClock = form(
  (instant, zone: string = BAGHDAD) => `${formatDay(instant, zone)}, ${formatClock(instant, zone)}`,
);

/** "Mar 5, 2026" in every language. */
export const formatAmericanDay = form((instant) => {
  const { day, month, year } = readClock(instant);
  return `${shortMonth(month)} ${day}, ${year}`;
});

/** "3/5/2026" in every language. */
export const formatAmericanDate = form((instant) => {
  const { day, month, year } = readClock(instant);
  return `${month}/${day}/${year}`;
});

/** "3/5/2026" or "5/3/2026", as the phone is set. */
export const formatDate = form((instant) =>
  // Arabic formats have marks that turn the day, the month and the year round.
  normalizeDigits(getPhoneForm().date.format(instant)).replace(/[\u200e\u200f]/g, ''),
);

/** "3/5/2026 · 06:05 PM" or "5/3/2026 · 18:05", as the phone is set. */
export const formatDateAndTime = form((instant, language: string) => {
  const time = getPhoneForm().has24Hours ? formatClock(instant) : formatHalfDay(instant, language);
  return `${formatDate(instant)} · ${time}`;
});

/** "Wednesday 03 Jun, 18:05", for a day that isn't far away; by the phone's clock or a zone's. */
export const formatDayAndTime = form((instant, language: string, zone?: string) => {
  const text = textIn(language);
  const { weekday, day, month } = readClock(instant, zone);
  return text('calendar.dayAndTime', undefined, {
    weekday: text(`businessManagement.monthGrid.weekday${WEEKDAYS[weekday]!}` as const),
    day: twoDigits(day),
    month:
      language === 'en'
        ? shortMonth(month)
        : text(`businessManagement.reports.month${MONTHS[month - 1]!}` as const),
    time: language === 'ar' ? formatHalfDay(instant, language, zone) : formatClock(instant, zone),
  });
});

/** "06:05 PM", in the words of a language. */
function formatHalfDay(instant: number, language: string, zone?: string) {
  const { hour, minute } = readClock(instant, zone);
  const half = textIn(language)(hour < 12 ? 'calendar.am' : 'calendar.pm');
  return `${twoDigits(hour % 12 || 12)}:${twoDigits(minute)} ${half}`;
}

const shortMonth = (month: number) => MONTHS[month - 1]!.slice(0, 3);

const MONTHS = [
  ...(['January', 'February', 'March', 'April', 'May', 'June'] as const),
  ...(['July', 'August', 'September', 'October', 'November', 'December'] as const),
];
const WEEKDAYS = [
  ...(['Sunday', 'Monday', 'Tuesday', 'Wednesday'] as const),
  ...(['Thursday', 'Friday', 'Saturday'] as const),
];

interface PhoneForm {
  date: Intl.DateTimeFormat;
  has24Hours: boolean;
}

let phoneForm: PhoneForm | undefined;

/** How the phone is set to write dates and times. Making a format takes much longer than using it. */
const getPhoneForm = () =>
  (phoneForm ??= { date: new Intl.DateTimeFormat(), has24Hours: has24Hours() });

function has24Hours() {
  const clock = new Intl.DateTimeFormat(undefined, { hour: '2-digit', minute: '2-digit' });
  return normalizeDigits(clock.format(new Date(2026, 0, 1, 13))).includes('13');
}
