import { textIn, type MessageKey } from './i18n';

const DAY_AND_TIME = {
  weekday: 'long',
  day: '2-digit',
  month: 'short',
  hour: '2-digit',
  minute: '2-digit',
} as const;

/** A day with its time, such as "Wednesday 03 Jun, 09:05", as the device's clock shows it. */
export function formatDayAndTime(date: Date, language: string) {
  if (language === 'ku') return formatInKurdish(date);
  const locale = language === 'ar' ? 'ar-IQ' : 'en-GB';
  return new Intl.DateTimeFormat(locale, DAY_AND_TIME).format(date);
}

/** Browsers and many phones know no Kurdish, so its names of days and months are the app's own. */
function formatInKurdish(date: Date) {
  const text = textIn('ku');
  return new Intl.DateTimeFormat('en-GB', { ...DAY_AND_TIME, month: 'long' })
    .formatToParts(date)
    .map(({ type, value }) => {
      if (type === 'weekday') {
        return text(`businessManagement.monthGrid.weekday${value}` as MessageKey);
      }
      if (type === 'month') return text(`businessManagement.reports.month${value}` as MessageKey);
      return type === 'literal' ? value.replace(/,| at/, '،') : value;
    })
    .join('');
}
