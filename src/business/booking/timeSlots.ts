import { extractApiList, firstListAt, isRecord, readEach, readWord } from '@/core/api/values';
import { twoDigits } from '@/i18n/numbers';

/** A time of day, such as "09:30", at which a service can begin. */
export interface TimeSlot {
  time: string;
  status: 'available' | 'full';
}

/** In minutes since midnight; for a day of which the server tells nothing. */
const USUAL_HOURS = { opens: 540, closes: 1260 };

interface Day {
  /** The replies of the server. */
  available: unknown;
  busy?: unknown;
  /** How long the service takes, in minutes. */
  duration: number;
}

/** The times of a day, one after another as long as the service takes. */
export function listTimeSlots({ available, busy, duration }: Day): TimeSlot[] {
  const free = extractApiList(available, ['available'])
    .map((entry) => readWord(isRecord(entry) ? entry.time : entry))
    .filter(Boolean);
  const listed = free.map((time): TimeSlot => ({ time, status: 'available' }));
  if (duration <= 0) return listed;

  const taken = readEach(firstListAt(busy, ['busy_slots', '']), ({ start, end }) =>
    start && end ? [start, end] : [],
  );
  const minutes = [...free, ...taken.flat()].map(toMinutes).filter(Number.isFinite);
  const from = minutes.length ? Math.min(...minutes) : USUAL_HOURS.opens;
  const to = minutes.length ? Math.max(...minutes) : USUAL_HOURS.closes;
  return Array.from({ length: Math.floor((to - from) / duration) + 1 }, (_, step) => {
    const time = formatMinutes(from + step * duration);
    return { time, status: free.includes(time) ? 'available' : 'full' };
  });
}

/** A day as requests name it. The server also writes 2025/3/7. */
export function readBookingDay(day: unknown) {
  const written = readWord(isRecord(day) ? day.date : day);
  const [, year, month, date] = /^(\d{4})\/(\d{1,2})\/(\d{1,2})$/.exec(written) ?? [];
  return year ? [year, month!.padStart(2, '0'), date!.padStart(2, '0')].join('-') : written;
}

function toMinutes(time: unknown) {
  const [, hours, minutes] = /(\d{1,2}):(\d\d)/.exec(String(time)) ?? [];
  return Number(hours) * 60 + Number(minutes);
}

const formatMinutes = (minutes: number) =>
  [Math.floor(minutes / 60), minutes % 60].map(twoDigits).join(':');
