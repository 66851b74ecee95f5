/*
 * Tells whether something is open now, when it opens next and how its hours read. There are two
 * kinds of hours: a daily window counted from the backend's start, and a week of clock times in
 * Baghdad. Both give the same shape, so the choice between them for a business is made in one
 * place, where a fixed setting can also overrule them.
 */
import type { Business, DailyHours, Week, Weekday } from '../directory/business';
import type { State } from '../state';

const HOUR = 3_600_000;
/** Baghdad's clock is three hours ahead of UTC, all year. */
const BAGHDAD = 3 * HOUR;
const DAY = 24 * HOUR;
/** The first of 1970 was a Thursday. */
export const WEEKDAYS: Weekday[] = [
  'thursday',
  'friday',
  'saturday',
  'sunday',
  'monday',
  'tuesday',
  'wednesday',
];

export function describeHours(
  { from, to }: DailyHours,
  { startedAt }: Pick<State, 'startedAt'>,
  now = Date.now(),
) {
  // The window counts from the full hour in which the backend started. Started at 10:20 with hours
  // 2 to 5, it opens at 12:00 and closes at 15:00.
  const startHour = Math.floor(startedAt / HOUR) * HOUR;
  const length = (to - from) * HOUR;
  const first = startHour + from * HOUR;
  // The latest opening that isn't after now. Before the very first one, the floor gives -1 and so
  // yesterday's window, which lets hours past midnight work too.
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

/**
 * Shifts the instant so that its UTC digits show Baghdad's time; the shifted date serves for
 * nothing else.
 */
const clock = (instant: number) => new Date(instant + BAGHDAD).toISOString().slice(11, 16);

function describeWeek(week: Week, now = Date.now()) {
  // Days are numbered from the first of 1970 by Baghdad's midnight, so the remainder by 7 is an
  // index into WEEKDAYS.
  const yesterday = Math.floor((now + BAGHDAD) / DAY) - 1;
  // Yesterday's evening may last into today, and whoever opens once a week opens again in seven days.
  const days = Array.from({ length: 9 }, (_, index) => {
    const { open, close, isClosed } = week[WEEKDAYS[(yesterday + index) % 7]!];
    const midnight = (yesterday + index) * DAY - BAGHDAD;
    const [from, to] = [open, close].map((time) => midnight + minutesOf(time) * 60_000) as [
      number,
      number,
    ];
    // A closing time not after the opening belongs to the next day: 18:00 - 02:00 lasts eight
    // hours, and equal times last a whole day.
    return { from, to: to > from ? to : to + DAY, text: `${open} - ${close}`, isClosed };
  });
  const openDays = days.filter(({ isClosed }) => !isClosed);
  const isOpen = openDays.some(({ from, to }) => from <= now && now < to);
  // The days are in order, so the first later opening is the next. A week that is closed
  // throughout has none.
  const next = isOpen ? undefined : openDays.find(({ from }) => from > now);
  const today = days[1];
  return {
    isOpen,
    nextOpening: next ? new Date(next.from).toISOString() : null,
    text: today && !today.isClosed ? today.text : undefined,
    schedule: Object.fromEntries(
      Object.entries(week).map(([day, { open, close, isClosed }]) => [
        day,
        { open, close, is_closed: isClosed },
      ]),
    ),
  };
}

/**
 * Needs two digits for the hour: "09:30" gives 570.
 */
const minutesOf = (time: string) => Number(time.slice(0, 2)) * 60 + Number(time.slice(3));

/** Whether a business takes orders now: by its hours, or as a test has set it. */
export function readOpenness(business: Business, state: Pick<State, 'startedAt'>) {
  const { isAlwaysOpen, week, hours: daily } = business;
  const byHours = week ? describeWeek(week) : daily && describeHours(daily, state);
  const hours = isAlwaysOpen ? undefined : byHours;
  // The defaults apply only to what is undefined, so isOpen set to false beats the hours. Without
  // any hours a business is open.
  const { isOpen = hours?.isOpen ?? true, isMenuActive = true } = business;
  return { isOpen, isMenuActive, hours, nextOpening: isOpen ? null : (hours?.nextOpening ?? null) };
}
