/*
 * Turns the challenge's data and the user's predictions into the rows of whichever tab is open.
 * Each row carries a `kind`, by which its type is narrowed, and a key that is unique within the
 * list. Three tabs give a row for each item, the other two a single row that holds everything.
 * Until the challenge has arrived, the list is empty.
 */
import type { Challenge } from './challenge';
import type { ChallengeTab } from './ChallengeTabs';
import type { FinalDraw } from './draws/finalDraw';
import { isCancelledMatch, type ListedMatch } from './matches/matchStates';
import { useListedMatches } from './matches/useListedMatches';
import type { FootballPrediction } from './prediction';
import type { FootballWinner } from './winners';

/** The challenge's screen is one list. What stands in it depends on the tab. */
export type ChallengeRow = { key: string } & (
  | { kind: 'match'; listed: ListedMatch }
  | { kind: 'pick'; prediction: FootballPrediction; isCancelled: boolean }
  | { kind: 'winner'; winner: FootballWinner }
  | { kind: 'finalDraw'; draw: FinalDraw }
  | { kind: 'rules'; rules: string[] }
);

const NO_PREDICTIONS: FootballPrediction[] = [];

export function useChallengeRows(
  tab: ChallengeTab,
  challenge: Challenge | undefined,
  predictions = NO_PREDICTIONS,
): ChallengeRow[] {
  // A hook has to run at each drawing, so this stands before the early return and takes an
  // undefined challenge as well.
  const listedMatches = useListedMatches(challenge, predictions);
  if (!challenge) return [];
  // Counting starts afresh with each call, so an unchanged list gets the same keys again.
  const keyFor = uniqueKeys(tab);

  switch (tab) {
    case 'matches':
      return listedMatches.map((listed) => ({
        kind: 'match',
        key: keyFor(listed.match.id),
        listed,
      }));
    case 'predictions': {
      // A prediction knows its match only by id. One whose match isn't in the list counts as not
      // cancelled.
      const cancelled = new Set(challenge.matches.filter(isCancelledMatch).map(({ id }) => id));
      return predictions.map((prediction) => ({
        kind: 'pick',
        key: keyFor(prediction.id),
        prediction,
        isCancelled: cancelled.has(prediction.matchId),
      }));
    }
    case 'winners':
      return challenge.winners.map((winner) => ({
        kind: 'winner',
        key: keyFor(winner.id),
        winner,
      }));
    case 'finalDraw':
      return [{ kind: 'finalDraw', key: tab, draw: challenge.draw }];
    case 'rules':
      return [{ kind: 'rules', key: tab, rules: challenge.rules }];
  }
}

/** Two rows with one key would stay on the screen for ever, whatever the list holds later. */
function uniqueKeys(tab: ChallengeTab) {
  const times = new Map<string | number | null, number>();
  return (id: string | number | null) => {
    // Of two winners with id 7, the first gets "winners 7 0" and the second "winners 7 1". Rows
    // with a null id are told apart in the same way.
    const before = times.get(id) ?? 0;
    times.set(id, before + 1);
    return `${tab} ${id} ${before}`;
  };
}
