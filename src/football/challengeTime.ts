import { formatDayAndClock } from '@/i18n/dates';
import { twoDigits } from '@/i18n/numbers';

export { toInstant as timestampFromScheduledAt } from '@/core/records/instant';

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

export const padTime = (value: number) => twoDigits(Math.max(0, value));

/** By the zone's clocks. */
export const formatDate = (instant: number | null, zone?: string) =>
  formatDayAndClock(instant, zone) || '-';
