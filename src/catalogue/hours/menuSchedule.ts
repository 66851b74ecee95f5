import { firstText, isRecord, readRecord } from '@/core/api/values';
import { isExplicitTrue } from '@/core/records/explicitFlags';
import type { ServerRecord } from '@/core/records/serverRecord';
import { BAGHDAD, readClock, whenShown } from '@/i18n/clocks';

// Opening hours are Baghdad's, whatever zone the phone is set to. Instants are milliseconds.

const WEEKDAYS = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'];

interface CalendarDate {
  year: number;
  /** 1 to 12. */
  month: number;
  day: number;
}

export interface MenuCalendarDate extends CalendarDate {
  /** Such as "friday". */
  weekday: string;
}

interface BaghdadTime extends CalendarDate {
  hour: number;
  minute: number;
}

export interface MenuScheduleWindow {
  opensAt: number;
  closesAt: number;
}

/** When the opening hours end that it is now; null outside of them. */
export function getActiveMenuScheduleClose(schedule: unknown, now: number) {
  const hours = normalizeMenuSchedule(schedule);
  const today = readClock(now, BAGHDAD);
  // Yesterday's can last until after midnight.
  for (const days of [-1, 0]) {
    const window = getMenuScheduleWindowForDate(hours, shiftMenuCalendarDate(today, days));
    if (window && now >= window.opensAt && now < window.closesAt) return window.closesAt;
  }
  return null;
}

/** By day of the week, each with its "HH:MM". Closing before opening means on the next day. */
type MenuSchedule = ServerRecord;

/** The opening hours that begin on a date. */
export function getMenuScheduleWindowForDate(
  schedule: MenuSchedule,
  date: MenuCalendarDate,
): MenuScheduleWindow | null {
  const hours = readRecord(schedule[date.weekday]);
  const open = parseScheduleClock(hours.open);
  const close = parseScheduleClock(hours.close);
  if (!open || !close || isExplicitTrue(hours.is_closed)) return null;
  const closesNextDay = close.hour * 60 + close.minute < open.hour * 60 + open.minute;
  const closingDate = shiftMenuCalendarDate(date, closesNextDay ? 1 : 0);
  return {
    opensAt: getBaghdadTimestamp({ ...date, ...open }),
    closesAt: getBaghdadTimestamp({ ...closingDate, ...close }),
  };
}

/** Schedules come as records, or as the JSON of one. */
export function normalizeMenuSchedule(value: unknown): MenuSchedule {
  try {
    const schedule: unknown = firstText(value) ? JSON.parse(firstText(value)) : value;
    return isRecord(schedule) ? schedule : {};
  } catch {
    return {};
  }
}

export function parseScheduleClock(value: unknown) {
  const clock = /^([01]\d|2[0-3]):([0-5]\d)$/.exec(String(value));
  return clock && { hour: Number(clock[1]), minute: Number(clock[2]) };
}

export function shiftMenuCalendarDate(date: CalendarDate, days: number): MenuCalendarDate {
  const shifted = new Date(Date.UTC(date.year, date.month - 1, date.day + days));
  return {
    year: shifted.getUTCFullYear(),
    month: shifted.getUTCMonth() + 1,
    day: shifted.getUTCDate(),
    weekday: WEEKDAYS[shifted.getUTCDay()]!,
  };
}

/** The instant at which clocks in Baghdad show a time. */
export const getBaghdadTimestamp = ({ year, month, day, hour, minute }: BaghdadTime) =>
  whenShown(Date.UTC(year, month - 1, day, hour, minute));
