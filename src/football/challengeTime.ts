/** The challenge runs by Baghdad's clocks, wherever the phone is. */
export const BAGHDAD = 'Asia/Baghdad';

const MINUTE = 60_000;
const BAGHDAD_OFFSET = 180 * MINUTE;

const TIME =
  /^(\d{4}-\d\d-\d\d)(?:[T ](\d\d:\d\d)(:\d\d)?(?:\.(\d{1,3})\d*)?)? ?(?:(Z)|([+-])(\d\d):?(\d\d))?$/i;

/**
 * The instant of a server's time, in milliseconds; null when it can't be read. A time without an
 * offset is the zone's own.
 */
export function timestampFromScheduledAt(value: unknown, zone = BAGHDAD): number | null {
  const [, date, clock = '00:00', seconds = ':00', fraction = '0', utc, sign, hours, minutes] =
    TIME.exec(String(value ?? '').trim()) ?? [];
  const written = Date.parse(`${date}T${clock}${seconds}.${fraction.padEnd(3, '0')}Z`);
  if (Number.isNaN(written)) return null;
  if (utc) return written;
  if (sign) return written - Number(sign + 1) * (Number(hours) * 60 + Number(minutes)) * MINUTE;
  // The second look is for the days on which clocks are put forward or back.
  return written - offsetAt(written - offsetAt(written, zone), zone);
}

export interface CountdownParts {
  expired: boolean;
  days: number;
  hours: number;
  minutes: number;
  seconds: number;
}

/** What is left until an instant. Its last second shows zeros, but is not over yet. */
export function countdownParts(instant: number | null, now: number): CountdownParts | null {
  if (instant === null) return null;
  const left = Math.max(0, Math.floor((instant - now) / 1000));
  return {
    expired: instant <= now,
    days: Math.floor(left / 86400),
    hours: Math.floor(left / 3600) % 24,
    minutes: Math.floor(left / 60) % 60,
    seconds: left % 60,
  };
}

/** Such as "1d 01:01:01". */
export function compactCountdown({ days, hours, minutes, seconds }: CountdownParts) {
  const clock = [hours, minutes, seconds].map(padTime).join(':');
  return days ? `${days}d ${clock}` : clock;
}

export const padTime = (value: number) => String(value > 0 ? value : 0).padStart(2, '0');

const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

/**
 * Such as "19 Jul 2026, 22:00", by the zone's clocks. Written by hand: a hundred matches show two
 * times each, and the platform's own formats are slow on a cheap phone.
 */
export function formatDate(instant: number | null, zone = BAGHDAD) {
  if (instant === null) return '-';
  const date = new Date(instant + offsetAt(instant, zone));
  const day = `${padTime(date.getUTCDate())} ${MONTHS[date.getUTCMonth()]} ${date.getUTCFullYear()}`;
  return `${day}, ${padTime(date.getUTCHours())}:${padTime(date.getUTCMinutes())}`;
}

/** How far a zone's clocks are ahead of UTC. Unknown zones go by Baghdad's. */
function offsetAt(instant: number, zone: string) {
  const clock = zone === BAGHDAD ? null : clockOf(zone);
  if (!clock) return BAGHDAD_OFFSET;
  const parts: Record<string, number> = {};
  for (const { type, value } of clock.formatToParts(instant)) parts[type] = Number(value);
  const { year, month, day, hour, minute, second } = parts;
  const shown = Date.UTC(year!, month! - 1, day, hour! % 24, minute, second);
  return shown - Math.floor(instant / 1000) * 1000;
}

const clocks = new Map<string, Intl.DateTimeFormat | null>();

function clockOf(zone: string) {
  let clock = clocks.get(zone);
  if (clock === undefined) {
    clock = createClock(zone);
    clocks.set(zone, clock);
  }
  return clock;
}

function createClock(timeZone: string) {
  try {
    return new Intl.DateTimeFormat('en-US', {
      timeZone,
      hourCycle: 'h23',
      year: 'numeric',
      month: 'numeric',
      day: 'numeric',
      hour: 'numeric',
      minute: 'numeric',
      second: 'numeric',
    });
  } catch {
    return null;
  }
}
