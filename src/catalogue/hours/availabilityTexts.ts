/*
 * Turns loosely shaped records about opening hours into the short texts and the state that a menu
 * shows. The header's hours are looked up under many names, first in the settings and then in the
 * business, and the first value that yields a text wins. The state depends on switches and flags
 * alone, not on those hours.
 */
import { firstOf, firstText, isRecord } from '@/core/api/values';
import { isExplicitFalse, isSet } from '@/core/records/explicitFlags';
import { toInstant } from '@/core/records/instant';
import type { ServerRecord } from '@/core/records/serverRecord';
import { BAGHDAD, formatClock } from '@/i18n/clocks';
import { textIn } from '@/i18n/i18n';
import type { AppLanguage } from '@/i18n/languages';

/** What stands on an item that can't be ordered now, such as "Opens at 18:00". */
export function getMenuItemUnavailableText(
  { available_again_at: again }: { available_again_at?: string | null },
  lang: AppLanguage,
) {
  const text = textIn(lang);
  const time = formatClock(toInstant(again), BAGHDAD);
  // Without a time to show, the text only says that the item is unavailable now.
  return time
    ? text('menuItems.availableAgainAt', undefined, { time })
    : text('menuItems.unavailableNow');
}

type Settings = ServerRecord | null;
type Business = ServerRecord | null;

/** Today's opening hours as a menu's header shows them; "" when nobody tells them. */
export const getCompactMenuHoursText = (settings: Settings, business: Business) =>
  formatCompactHoursValue([
    ...[...TODAYS_HOURS, ...TODAYS_HOURS_OF_SETTINGS].map((name) => settings?.[name]),
    ...[...TODAYS_HOURS, ...TODAYS_HOURS_OF_BUSINESS].map((name) => business?.[name]),
  ]);

/**
 * These names are tried in both records, ahead of the names particular to each.
 */
const TODAYS_HOURS = [
  'current_day_hours',
  'today_hours',
  'today_working_hours',
  'working_hours_today',
  'opening_hours_today',
];
const TODAYS_HOURS_OF_SETTINGS = [
  'currentDayHours',
  'todayHours',
  'workingTime',
  'working_time',
  'hours_text',
  'opening_hours_text',
];
const TODAYS_HOURS_OF_BUSINESS = ['working_time', 'hours_text'];

/** Hours come as a text, a list of them, or a record of two times. */
export function formatCompactHoursValue(value: unknown): string {
  // Entries that give no text are passed over, so ['', ' 10-22 '] results in "10-22".
  if (Array.isArray(value)) return value.map(formatCompactHoursValue).find(Boolean) ?? '';
  if (typeof value === 'number') return value ? String(value) : '';
  if (!isRecord(value)) return firstText(value);
  // Only the first name with a truthy value is read; if that value yields no text, later names are
  // not tried. The value may itself be a list or record, hence the call back into
  // formatCompactHoursValue.
  const read = (names: string[]) => formatCompactHoursValue(firstOf(value, names, Boolean));
  const open = read(OPENINGS);
  const close = read(CLOSINGS);
  // A ready text goes before the two times, and a single time is not shown.
  return read(HOURS_TEXTS) || (open && close ? `${open} - ${close}` : '');
}

const HOURS_TEXTS = ['text', 'label', 'display', 'hours', 'value'];
const OPENINGS = ['open_time', 'openTime', 'opens_at', 'open', 'from', 'start_time', 'start'];
const CLOSINGS = ['close_time', 'closeTime', 'closes_at', 'close', 'to', 'end_time', 'end'];

/**
 * A switch that is explicitly off in either record decides before the open flags are looked at. A
 * switch that is missing turns nothing off.
 */
export function getCompactMenuStatusTone(
  settings: Settings,
  business: Business,
  alwaysOpen: unknown,
  openNow: unknown,
) {
  const isOff = (name: string) =>
    isExplicitFalse(settings?.[name]) || isExplicitFalse(business?.[name]);
  if (MENU_SWITCHES.some(isOff)) return 'unavailable';
  return isSet(alwaysOpen) || isSet(openNow) ? 'open' : 'closed';
}

const MENU_SWITCHES = [
  'menu_active',
  'is_menu_active',
  'menu_enabled',
  'is_menu_enabled',
  'is_active',
];
