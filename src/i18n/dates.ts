import { textIn, type MessageKey } from './i18n';

const DAY_AND_TIME = {
  weekday: 'long',
  day: '2-digit',
  hour: '2-digit',
  minute: '2-digit',
} as const;

/** A day with its time, such as "Wednesday 03 Jun, 09:05", as the device's clock shows it. */
export const formatDayAndTime = (date: Date, language: string) =>
  language === 'ku'
    ? formatInKurdish(date)
    : getFormat(language === 'ar' ? 'ar-IQ' : 'en-GB', 'short').format(date);

const formats = new Map<string, Intl.DateTimeFormat>();

/** Making a format takes much longer than using it. */
function getFormat(locale: string, month: 'short' | 'long') {
  const key = `${locale} ${month}`;
  let format = formats.get(key);
  if (!format) {
    format = new Intl.DateTimeFormat(locale, { ...DAY_AND_TIME, month });
    formats.set(key, format);
  }
  return format;
}

/** Browsers and many phones know no Kurdish, so its names of days and months are the app's own. */
function formatInKurdish(date: Date) {
  const text = textIn('ku');
  return getFormat('en-GB', 'long')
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
