import type { Challenge } from './challenge';
import type { ChallengeTab } from './ChallengeTabs';
import type { FinalDraw } from './draws/finalDraw';
import { isCancelledMatch, lastLock, sortedMatches, type ListedMatch } from './matches/matchStates';
import type { FootballPrediction } from './prediction';
import { useTicking } from './ticks';
import type { FootballWinner } from './winners';

/** The challenge's screen is one list. What stands in it depends on the tab. */
export type ChallengeRow =
  | { kind: 'match'; id: string | number; listed: ListedMatch }
  | { kind: 'pick'; id: string; prediction: FootballPrediction; isCancelled: boolean }
  | { kind: 'winner'; id: string; winner: FootballWinner }
  | { kind: 'finalDraw'; id: ''; draw: FinalDraw }
  | { kind: 'rules'; id: ''; rules: string[] };

const NO_PREDICTIONS: FootballPrediction[] = [];

export function useChallengeRows(
  tab: ChallengeTab,
  challenge: Challenge | undefined,
  predictions = NO_PREDICTIONS,
): ChallengeRow[] {
  const matches = challenge?.matches ?? [];
  // The list is put in order when a match closes, not each second.
  const now = useTicking(1000, () => lastLock(matches, Date.now()));
  if (!challenge) return [];

  switch (tab) {
    case 'matches': {
      const { campaignEnded } = challenge;
      const predictionsByMatch = new Map(
        predictions.flatMap((one) => (one.matchId === null ? [] : [[one.matchId, one] as const])),
      );
      return sortedMatches(matches, { now, campaignEnded, predictionsByMatch }).map(
        (listed, i) => ({ kind: 'match', id: listed.match.id ?? `#${i}`, listed }),
      );
    }
    case 'predictions': {
      const cancelled = new Set(matches.filter(isCancelledMatch).map(({ id }) => id));
      return predictions.map((prediction) => ({
        kind: 'pick',
        id: prediction.id,
        prediction,
        isCancelled: cancelled.has(prediction.matchId),
      }));
    }
    case 'winners':
      return challenge.winners.map((winner) => ({ kind: 'winner', id: winner.id, winner }));
    case 'finalDraw':
      return [{ kind: 'finalDraw', id: '', draw: challenge.draw }];
    case 'rules':
      return [{ kind: 'rules', id: '', rules: challenge.rules }];
  }
}
