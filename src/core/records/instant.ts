import { BAGHDAD, whenShown } from '@/i18n/clocks';

const MINUTE = 60_000;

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
  return whenShown(written, zone);
}
