import type { FinalDraw, FinalDrawParticipant } from './finalDraw';
import { beginningOf, isSameText, repeatTo, type Reveal, ROLL_MS } from './reveal';

export interface FinalDrawRevealRecord extends Reveal {
  /** As it was when the reveal opened. */
  draw: FinalDraw;
  rollingParticipants: FinalDrawParticipant[];
}

const OPEN_MS = 78_000;

export const isFinalDrawDone = ({ status }: FinalDraw) =>
  status === 'completed' || status === 'locked';

export function canRevealFinalDraw(draw: FinalDraw) {
  const { winner, reveal } = draw;
  const hasBegun = draw.status === 'running' || isFinalDrawDone(draw);
  return hasBegun && (reveal.isAvailable || !!winner.name || !!winner.ticket);
}

/** One that plays again runs from its beginning; otherwise the time of the draw counts. */
export function buildFinalReveal(draw: FinalDraw, now: number, again = false) {
  const startedAt = again ? now : beginningOf(draw.reveal.startsAt, now);
  return {
    draw,
    key: draw.reveal.key,
    startedAt,
    winnerAt: startedAt + ROLL_MS,
    closesAt: startedAt + OPEN_MS,
    rollingParticipants: shuffledFinalDrawParticipants(draw),
  } satisfies FinalDrawRevealRecord;
}

const PLACEHOLDERS: FinalDrawParticipant[] = [
  { name: 'Final ticket holder', ticket: 'ZIZURU-2026' },
  { name: 'Correct predictor', ticket: 'Final ticket' },
];
const LEAST_ENTRIES = 18;

/** Everybody but the winner. */
export function finalDrawParticipants({ reveal, winner }: FinalDraw) {
  const others = reveal.participants.filter(
    ({ name, ticket }) =>
      !(winner.name && isSameText(name, winner.name)) &&
      !(winner.ticket && isSameText(ticket, winner.ticket)),
  );
  return repeatTo(others.length ? others : PLACEHOLDERS, LEAST_ENTRIES);
}

const ROUNDS = 6;

/** Shuffled by the draw's own key, so that every device rolls through the same names in one order. */
export function shuffledFinalDrawParticipants(draw: FinalDraw) {
  const base = finalDrawParticipants(draw);
  const pool = repeatTo(base, base.length * ROUNDS);
  let seed = 0;
  for (const character of draw.reveal.key) seed += character.charCodeAt(0);
  seed ||= 17;
  for (let i = pool.length - 1; i > 0; i--) {
    seed = (seed * 9301 + 49297) % 233280;
    const j = Math.floor((seed / 233280) * (i + 1));
    [pool[i], pool[j]] = [pool[j]!, pool[i]!];
  }
  return pool;
}
