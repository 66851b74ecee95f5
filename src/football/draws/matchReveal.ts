import type { FootballMatch } from '../matches/matchRecord';
import { isDrawDoneMatch } from '../matches/matchStates';
import { beginningOf, isSameText, repeatTo, type Reveal, ROLL_MS } from './reveal';

export interface MatchRevealRecord extends Reveal {
  /** As it was when the reveal opened. */
  match: FootballMatch;
}

/** How long the winner stays, if nobody closes the window. */
const WINNER_MS = 15_000;
/** An older draw opens only when somebody asks for it. */
const FRESH_MS = 600_000;

export function canRevealDraw(match: FootballMatch) {
  const { isWinnerExposed, hasNoWinner, reveal } = match.draw;
  if (!isDrawDoneMatch(match) || hasNoWinner) return false;
  return isWinnerExposed || (reveal.hasStarted && (reveal.isAvailable || reveal.isActive));
}

/** One that plays again runs from its beginning; otherwise the time of the draw counts. */
export function buildMatchReveal(match: FootballMatch, now: number, again = false) {
  const { key, startsAt, duration } = match.draw.reveal;
  const startedAt = again ? now : beginningOf(startsAt, now);
  const winnerAt = startedAt + (again ? ROLL_MS : duration);
  const closesAt = Math.max(startedAt + ROLL_MS, winnerAt) + WINNER_MS;
  return { match, key, startedAt, winnerAt, closesAt } satisfies MatchRevealRecord;
}

/**
 * The draws that open by themselves for whoever hasn't seen them, in the server's order. By a clock
 * that is days behind, all of them lie ahead: they would open one after the other.
 */
export const freshReveals = (matches: readonly FootballMatch[], now: number) =>
  matches
    .filter(canRevealDraw)
    .filter(({ draw: { reveal } }) => Math.abs(now - (reveal.startsAt ?? 0)) <= FRESH_MS)
    .map((match) => buildMatchReveal(match, now));

const PLACEHOLDERS = ['Correct predictor', 'Draw ticket holder', 'Match finalist'];
const LEAST_NAMES = 12;

/** The names that roll. The winner's isn't among them. */
export function revealParticipantsForMatch({ draw: { reveal, winner } }: FootballMatch) {
  const participants = reveal.participants.length ? reveal.participants : PLACEHOLDERS;
  const others = participants.filter((name) => !winner.name || !isSameText(name, winner.name));
  return repeatTo(others.length ? others : PLACEHOLDERS, LEAST_NAMES);
}
