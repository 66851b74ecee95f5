/** The server's business is in Iraq: a time that names no zone is Baghdad's, wherever the phone is. */
export const BAGHDAD = 'Asia/Baghdad';

const MINUTE = 60_000;
const BAGHDAD_OFFSET = 180 * MINUTE;

const TIME =
  /^(\d{4}-\d\d-\d\d)(?:[T ](\d\d:\d\d)(:\d\d)?(?:\.(\d{1,3})\d*)?)? ?(?:(Z)|([+-])(\d\d):?(\d\d))?$/i;

/**
 * The instant of a server's time, in milliseconds; null when it can't be read. A time without an
 * offset, such as "2026-03-05 14:22:00", is the zone's own: many phones can't read those themselves.
 */
export function toInstant(value: unknown, zone = BAGHDAD): number | null {
  const [, date, clock = '00:00', seconds = ':00', fraction = '0', utc, sign, hours, minutes] =
    TIME.exec(String(value ?? '').trim()) ?? [];
  const written = Date.parse(`${date}T${clock}${seconds}.${fraction.padEnd(3, '0')}Z`);
  if (Number.isNaN(written)) return null;
  if (utc) return written;
  if (sign) return written - Number(sign + 1) * (Number(hours) * 60 + Number(minutes)) * MINUTE;
  // The second look is for the days on which clocks are put forward or back.
  return written - offsetAt(written - offsetAt(written, zone), zone);
}

/** How far a zone's clocks are ahead of UTC. Unknown zones go by Baghdad's. */
export function offsetAt(instant: number, zone: string) {
  const clock = zone === BAGHDAD ? null : clockOf(zone);
  if (!clock) return BAGHDAD_OFFSET;
  const parts: Record<string, number> = {};
  for (const { type, value } of clock.formatToParts(instant)) parts[type] = Number(value);
  const { year, month, day, hour, minute, second } = parts;
  const shown = Date.UTC(year!, month! - 1, day, hour! % 24, minute, second);
  return shown - Math.floor(instant / 1000) * 1000;
}

const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

/**
 * The day of an instant by a zone's calendar, such as "19 Jul 2026", alike in every language. Written
 * by hand: the platform's own formats are slow on a cheap phone.
 */
export function formatDay(instant: number | null, zone = BAGHDAD) {
  if (instant === null) return '-';
  const date = new Date(instant + offsetAt(instant, zone));
  const day = String(date.getUTCDate()).padStart(2, '0');
  return `${day} ${MONTHS[date.getUTCMonth()]} ${date.getUTCFullYear()}`;
}

const clocks = new Map<string, Intl.DateTimeFormat | null>();

/** Tells what clocks in a zone show; null for a zone that the device doesn't know. */
export function clockOf(zone: string) {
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
