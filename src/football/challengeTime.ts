import { BAGHDAD, formatDay, offsetAt } from '@/core/records/instant';

export { BAGHDAD, toInstant as timestampFromScheduledAt } from '@/core/records/instant';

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

/** Such as "19 Jul 2026, 22:00", by the zone's clocks. */
export function formatDate(instant: number | null, zone = BAGHDAD) {
  if (instant === null) return '-';
  const date = new Date(instant + offsetAt(instant, zone));
  return `${formatDay(instant, zone)}, ${padTime(date.getUTCHours())}:${padTime(date.getUTCMinutes())}`;
}
