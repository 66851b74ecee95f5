import { twoDigits } from '@/i18n/numbers';

/** Seconds as a clock shows them: 0:59, 10:00 and 1:02:05. */
export function formatShiftClock(seconds: unknown) {
  const all = Math.max(0, Math.floor(Number(seconds) || 0));
  const hours = Math.floor(all / 3600);
  const minutes = Math.floor((all % 3600) / 60);
  const rest = twoDigits(all % 60);
  return hours ? `${hours}:${twoDigits(minutes)}:${rest}` : `${minutes}:${rest}`;
}

/** The seconds since a shift began, which can lie a little ahead: the server's clock is an estimate. */
export const elapsedSeconds = (startedAt: number | null, now: number) =>
  startedAt === null ? 0 : Math.max(0, Math.floor((now - startedAt) / 1000));
