import type { i18n } from './i18n';

/** The statistics of the owner's dashboard come with English or Persian names, to be translated. */
type Translation = Pick<typeof i18n, 't'>;

/** The text of a key, or of a short key in a namespace; else the fallback, else the key itself. */
export function safeTranslate(
  translation: Translation,
  key: string,
  fallback = '',
  namespace = 'dashboard',
) {
  if (!key) return fallback;
  const keys = key.includes('.') || !namespace ? [key] : [`${namespace}.${key}`, key];
  for (const candidate of keys) {
    const found = translation.t(candidate, { defaultValue: '' });
    if (found) return found;
  }
  return fallback || key;
}

// No screen calls what follows yet.

// From the first day of the week: Persian name, Persian initial, key.
const DAYS = [
  ['شنبه', 'ش', 'saturday'],
  ['یکشنبه', 'ی', 'sunday'],
  ['دوشنبه', 'د', 'monday'],
  ['سه\u200cشنبه', 'س', 'tuesday'],
  ['چهارشنبه', 'چ', 'wednesday'],
  ['پنجشنبه', 'پ', 'thursday'],
  ['جمعه', 'ج', 'friday'],
] as const;

const findDay = (name: string) =>
  DAYS.find(([persian, initial, key]) => [persian, initial, key, key.slice(0, 3)].includes(name));

export function translateDayLabel(label: unknown, translation: Translation) {
  const text = String(label ?? '');
  const name = text.trim().toLowerCase();
  // Several initials stand for a span of days, which is called by its first.
  const initials = /^[شیدسچپج ]+$/.test(name) ? name[0]! : '';
  const day = findDay(name) ?? findDay(initials);
  if (day) return safeTranslate(translation, day[2], text);
  return text || safeTranslate(translation, 'unspecified', '-');
}

export function translateWeekLabel(label: unknown, translation: Translation) {
  const text = String(label ?? '');
  const [, , number] =
    /^(#|week\s*)?(\d+)$/i.exec(text.trim()) ?? /(هفته)\s*(\d+)/.exec(text) ?? [];
  if (number) {
    return safeTranslate(translation, 'weekNumber', 'Week {number}').replace('{number}', number);
  }
  return text || safeTranslate(translation, 'unspecified', '-');
}

const EMPLOYEE_STATISTICS: Record<string, string> = {
  activeemployees: 'activeEmployees',
  'active employees': 'activeEmployees',
  avgreservationsperemployee: 'avgReservationsPerEmployee',
  'avg reservations/employee': 'avgReservationsPerEmployee',
  bestemployeeofmonth: 'bestEmployeeOfMonth',
  'best employee of month': 'bestEmployeeOfMonth',
  'best employee of months': 'bestEmployeeOfMonth',
};

export function translateEmployeeKey(key: unknown, translation: Translation) {
  const name = String(key ?? '').trim();
  const statistic = EMPLOYEE_STATISTICS[name.toLowerCase()];
  return statistic ? safeTranslate(translation, statistic, name) : name;
}
