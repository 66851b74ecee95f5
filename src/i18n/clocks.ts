import { twoDigits } from './numbers';

/** The server's business is in Iraq: what names no zone goes by Baghdad, wherever the phone is. */
export const BAGHDAD = 'Asia/Baghdad';

const MINUTE = 60_000;
/** Iraq's clocks are three hours ahead of UTC all year. */
const BAGHDAD_OFFSET = 180 * MINUTE;

/** What the phone's clock and calendar show at an instant, or those of a zone. */
export function readClock(instant: number, zone?: string) {
  const offset = zone ? offsetAt(instant, zone) : -new Date(instant).getTimezoneOffset() * MINUTE;
  const shown = new Date(instant + offset);
  return {
    year: shown.getUTCFullYear(),
    /** 1 to 12. */
    month: shown.getUTCMonth() + 1,
    day: shown.getUTCDate(),
    /** From 0 for Sunday. */
    weekday: shown.getUTCDay(),
    hour: shown.getUTCHours(),
    minute: shown.getUTCMinutes(),
  };
}

/** "18:05", by the phone's clock or a zone's; "" without an instant. */
export function formatClock(instant: number | null, zone?: string) {
  if (instant === null) return '';
  const { hour, minute } = readClock(instant, zone);
  return `${twoDigits(hour)}:${twoDigits(minute)}`;
}

/** The instant at which a zone's clocks show what UTC's show at another one. */
export const whenShown = (shown: number, zone = BAGHDAD) =>
  // The second look is for the days on which clocks are put forward or back.
  shown - offsetAt(shown - offsetAt(shown, zone), zone);

/** How far a zone's clocks are ahead of UTC. Unknown zones go by Baghdad's. */
function offsetAt(instant: number, zone: string) {
  const format = zone === BAGHDAD ? null : getFormat(zone);
  if (!format) return BAGHDAD_OFFSET;
  const parts: Record<string, number> = {};
  for (const { type, value } of format.formatToParts(instant)) parts[type] = Number(value);
  const { year, month, day, hour, minute, second } = parts;
  const shown = Date.UTC(year!, month! - 1, day, hour! % 24, minute, second);
  return shown - Math.floor(instant / 1000) * 1000;
}

/** Making a format takes much longer than using it. Null for a zone that the device doesn't know. */
const formats = new Map<string, Intl.DateTimeFormat | null>();

function getFormat(zone: string) {
  let format = formats.get(zone);
  if (format === undefined) {
    format = createFormat(zone);
    formats.set(zone, format);
  }
  return format;
}

function createFormat(timeZone: string) {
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
