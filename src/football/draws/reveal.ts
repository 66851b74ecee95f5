import type { KeptName } from '@/platform/kept';

/** The showing of a draw: names roll, the last seconds are counted down, and the winner appears. */
export interface Reveal {
  /** Under which the device remembers that it was seen. */
  key: KeptName;
  /** From which the roll counts: everybody who watches sees the same name at the same moment. */
  startedAt: number;
  /** When the winner appears. */
  winnerAt: number;
  /** When it closes by itself. */
  closesAt: number;
}

export const ROLL_MS = 60_000;
const COUNTDOWN_FROM = 3;

/**
 * A draw that lies ahead by a phone's clock has begun all the same: the clock is behind. It begins
 * now, since nobody can leave it before its end.
 */
export const beginningOf = (startsAt: number | null, now: number) => Math.min(startsAt ?? now, now);

/**
 * The last seconds before the winner appears, 0 from then on, and null while names roll. The very
 * last one lasts until the winner's name has arrived, or nobody believes in it any more.
 */
export function revealCountdown(
  { winnerAt, closesAt }: Reveal,
  now: number,
  isWinnerKnown: boolean,
) {
  const isOver = now >= (isWinnerKnown ? winnerAt : closesAt);
  const seconds = isOver ? 0 : Math.max(1, Math.ceil((winnerAt - now) / 1000));
  return seconds <= COUNTDOWN_FROM ? seconds : null;
}

/** Which of the rolling names is to be seen. */
export const rollingIndex = ({ startedAt }: Reveal, now: number, step: number, count: number) =>
  Math.floor(Math.max(0, now - startedAt) / step) % count;

/** Repeats a list end to end, so that a few names roll as well as many. */
export const repeatTo = <T>(list: readonly T[], least: number): T[] =>
  Array.from({ length: Math.max(least, list.length) }, (_, i) => list[i % list.length]!);

export const isSameText = (one: string, other: string) =>
  one.trim().toLowerCase() === other.trim().toLowerCase();
