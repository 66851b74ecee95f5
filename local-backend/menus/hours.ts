import type { Business, DailyHours } from '../directory/business';
import type { State } from '../state';

const HOUR = 3_600_000;
/** Baghdad's clock is three hours ahead of UTC, all year. */
const BAGHDAD = 3 * HOUR;
const DAY = 24 * HOUR;
const WEEKDAYS = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'];

export function describeHours(
  { from, to }: DailyHours,
  { startedAt }: Pick<State, 'startedAt'>,
  now = Date.now(),
) {
  const startHour = Math.floor(startedAt / HOUR) * HOUR;
  const length = (to - from) * HOUR;
  const first = startHour + from * HOUR;
  const today = first + Math.floor((now - first) / DAY) * DAY;
  const isOpen = now < today + length;
  const day = { open: clock(today), close: clock(today + length), is_closed: false };
  return {
    isOpen,
    nextOpening: isOpen ? null : new Date(today + DAY).toISOString(),
    text: `${day.open} - ${day.close}`,
    schedule: Object.fromEntries(WEEKDAYS.map((weekday) => [weekday, day])),
  };
}

const clock = (instant: number) => new Date(instant + BAGHDAD).toISOString().slice(11, 16);

/** Whether a business takes orders now: by its hours, or as a test has set it. */
export function readOpenness(business: Business, state: Pick<State, 'startedAt'>) {
  const hours = business.hours && describeHours(business.hours, state);
  const { isOpen = hours?.isOpen ?? true, isMenuActive = true } = business;
  return { isOpen, isMenuActive, hours, nextOpening: isOpen ? null : (hours?.nextOpening ?? null) };
}
