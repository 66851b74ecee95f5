import type { Pick } from '../prediction';
import type { FootballMatch } from './matchRecord';

const DRAWN = ['draw_done', 'draw_done_no_winner'];
const CANCELLED = ['cancelled', 'canceled'];
const CLOSED = ['locked', 'finished', ...DRAWN, ...CANCELLED];
const ANNOUNCED = ['draft', 'scheduled', 'pending'];

export const normalStatus = ({ status }: FootballMatch) => status.toLowerCase();

const isOneOf = (statuses: string[], match: FootballMatch) =>
  statuses.includes(normalStatus(match));

export const isCancelledMatch = (match: FootballMatch) => isOneOf(CANCELLED, match);

export const isAnnouncedMatch = (match: FootballMatch) => isOneOf(ANNOUNCED, match);

/** Its prize draw is over, with or without a winner. */
export const isDrawDoneMatch = (match: FootballMatch) => isOneOf(DRAWN, match);

export const isResultRegisteredMatch = (match: FootballMatch) =>
  !!match.result || isOneOf(['finished', ...DRAWN], match);

/** The very moment of the lock is already too late. */
export const hasLockPassed = ({ locksAt }: FootballMatch, now: number) =>
  locksAt !== null && now >= locksAt;

export const isPredictionClosedMatch = (match: FootballMatch, now: number) =>
  hasLockPassed(match, now) || isOneOf(CLOSED, match);

/** Whether somebody who has no pick for it yet may predict it. Without a time nobody may. */
export const isUpcomingPredictionOpenMatch = (match: FootballMatch, now: number) =>
  match.id !== null &&
  normalStatus(match) === 'active' &&
  match.locksAt !== null &&
  !match.isLocked &&
  !isResultRegisteredMatch(match) &&
  !isPredictionClosedMatch(match, now);

/**
 * When a match closed last. It serves as the present for all that depends on which ones are closed,
 * and stays the same until the next one closes.
 */
export function lastLock(matches: readonly FootballMatch[], now: number) {
  let last = 0;
  for (const { locksAt } of matches) {
    if (locksAt !== null && locksAt <= now && locksAt > last) last = locksAt;
  }
  return last;
}

export interface ListedMatch {
  match: FootballMatch;
  pick: Pick | null;
  /** The user may predict it. */
  isOpen: boolean;
  isClosed: boolean;
}

interface Circumstances {
  now: number;
  campaignEnded: boolean;
  /** The user's predictions, by the match's id. */
  predictionsByMatch: ReadonlyMap<number, Pick>;
}

/** The matches in the order of the list, each with what it means to this user. */
export const sortedMatches = (
  matches: readonly FootballMatch[],
  { now, campaignEnded, predictionsByMatch }: Circumstances,
): ListedMatch[] =>
  matches
    .map((match) => {
      const pick = predictionsByMatch.get(match.id ?? 0) ?? match.ownPick;
      const isOpen = !campaignEnded && !pick && isUpcomingPredictionOpenMatch(match, now);
      const isClosed = isPredictionClosedMatch(match, now);
      return { match, pick, isOpen, isClosed, priority: matchSortPriority(match, isOpen) };
    })
    .sort(
      (a, b) =>
        a.priority - b.priority ||
        a.match.listedAt - b.match.listedAt ||
        numberOf(a.match) - numberOf(b.match),
    )
    .map(({ priority: _, ...listed }) => listed);

const numberOf = ({ number, id }: FootballMatch) => number ?? id ?? 0;

/** What the user can do comes first, then what goes on, what has just ended, what lies ahead. */
function matchSortPriority(match: FootballMatch, isOpen: boolean) {
  const { isLocked, isWinnerExposed } = match.draw;
  if (isOpen) return 10;
  if (isOneOf(['active', 'locked'], match) && !isResultRegisteredMatch(match)) return 20;
  if (isResultRegisteredMatch(match) && !isDrawDoneMatch(match)) return 30;
  if (isDrawDoneMatch(match)) return isLocked || isWinnerExposed ? 90 : 40;
  if (isAnnouncedMatch(match)) return 50;
  return isLocked || isWinnerExposed || isCancelledMatch(match) || isOneOf(['completed'], match)
    ? 90
    : 60;
}
