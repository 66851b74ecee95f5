import { useEffect } from 'react';

import { serverNow } from '@/core/api/serverClock';
import { useTicking } from '@/core/navigation/useTicking';
import { noteCover } from '@/platform/cover';

import type { Challenge } from '../challenge';
import type { FootballPrediction } from '../prediction';
import { lastLock, sortedMatches, type ListedMatch } from './matchStates';

/** The matches in the order of the list. They are put in order when one closes, not each second. */
export function useListedMatches(
  challenge: Challenge | undefined,
  predictions: readonly FootballPrediction[],
): ListedMatch[] {
  const { matches = [], campaignEnded = false } = challenge ?? {};
  const now = useTicking(1000, () => lastLock(matches, serverNow()));
  const predictionsByMatch = new Map(
    predictions.flatMap((one) => (one.matchId === null ? [] : [[one.matchId, one] as const])),
  );
  const listed = sortedMatches(matches, { now, campaignEnded, predictionsByMatch });

  // When one closes or is predicted, the next moves up, under a finger that wasn't meant for it.
  const open = listed.flatMap(({ match, isOpen }) => (isOpen ? match.id : [])).join();
  useEffect(() => noteCover(), [open]);
  return listed;
}
