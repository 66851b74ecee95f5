/*
 * Checks file sizes, digits, amounts and dashboard labels in one table of results and expected
 * values.
 */
import { translateDayLabel, translateEmployeeKey, translateWeekLabel } from './dashboardLabels';
import { convertDigits, parseNumericValue } from './digits';
import { i18n, setLocale } from './i18n';
import { getFileSize } from './utilities';

beforeAll(() => setLocale('en'));

// The unit of a size is chosen before rounding: one byte less than a megabyte is still counted in
// KB and rounds up to 1024. Only Persian digits turn into ASCII ones, so the Arabic ٣ stays. A
// letter counts as something to group behind, hence "IQ,123", and "1.2.3" is no number, hence 0.
test.each([
  [getFileSize(0), '0 Bytes'],
  [getFileSize(1000), '1000 Bytes'],
  [getFileSize(1536), '1.5 KB'],
  [getFileSize(1536, 0), '2 KB'],
  [getFileSize(1024 * 1024 - 1), '1024 KB'],
  [getFileSize(1024 ** 4), '1024 GB'],
  [convertDigits(1234567, 'fa', true), '۱,۲۳۴,۵۶۷'],
  [convertDigits('۱۲۳۴ ٣', 'en', true), '1,234 ٣'],
  [convertDigits('IQ123', 'en', true), 'IQ,123'],
  [convertDigits(0), ''],
  [parseNumericValue('12,500 IQD'), 12500],
  [parseNumericValue('1.2.3'), 0],
  [translateDayLabel(' Sat ', i18n), 'Saturday'],
  [translateDayLabel('ش ی د س چ پ ج', i18n), 'Saturday'],
  [translateDayLabel('دس', i18n), 'Monday'],
  [translateDayLabel('Holiday', i18n), 'Holiday'],
  [translateDayLabel(undefined, i18n), 'Unspecified'],
  [translateWeekLabel('#3', i18n), 'Week 3'],
  [translateWeekLabel('WEEK3', i18n), 'Week 3'],
  [translateWeekLabel('هفته 3', i18n), 'Week 3'],
  [translateWeekLabel('Week three', i18n), 'Week three'],
  [translateEmployeeKey('ACTIVE EMPLOYEES', i18n), 'Active Employees'],
  [translateEmployeeKey(' Other ', i18n), 'Other'],
])('%p is %p', (actual, expected) => {
  expect(actual).toBe(expected);
});
