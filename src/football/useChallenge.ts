import { useQueryClient, type RefetchOptions, type UseQueryResult } from '@tanstack/react-query';
import { useState } from 'react';

import { usePolledQuery } from '@/core/api/usePolledQuery';
import { useUserKey } from '@/core/session/userKey';

import { readChallenge, readPredictions } from './challenge';
import {
  getFootballChallengeMatches,
  getFootballChallengeOverview,
  getFootballChallengeRules,
  getFootballChallengeWinners,
  getFootballFinalDraw,
  getMyFootballPredictions,
} from './challengeApi';

const POLL_MS = 3000;

const challengeKey = (userKey: string | null) => ['football-challenge', userKey];

/** What everybody sees of the challenge, with the user's own figures. */
export function useChallenge() {
  const userKey = useUserKey();
  return useLoad(
    usePolledQuery({
      queryKey: [...challengeKey(userKey), 'campaign'],
      queryFn: ({ signal }) => loadCampaign(signal),
      interval: POLL_MS,
    }),
  );
}

/** The user's own predictions; a guest has none. */
export function useMyPredictions() {
  const userKey = useUserKey();
  return useLoad(
    usePolledQuery({
      queryKey: [...challengeKey(userKey), 'predictions'],
      queryFn: async ({ signal }) => readPredictions(await getMyFootballPredictions(signal)),
      interval: POLL_MS,
      enabled: !!userKey,
    }),
  );
}

export interface Load<Data> {
  /** What arrived last, whatever fails later. */
  data?: Data;
  /** Why there is nothing yet. It stands until something arrives, however often that is tried. */
  failure: Error | null;
}

function useLoad<Data>({ data, error, errorUpdateCount }: UseQueryResult<Data>): Load<Data> {
  const [lastError, setLastError] = useState(error);
  if (error && error !== lastError) setLastError(error);
  return { data, failure: data || !errorUpdateCount ? null : lastError };
}

/** Asks for all of it anew. An answer that is on its way already may be older than what happened. */
export function useChallengeReload() {
  const client = useQueryClient();
  const userKey = useUserKey();
  return (options?: RefetchOptions) =>
    client.refetchQueries({ queryKey: challengeKey(userKey), type: 'active' }, options);
}

/** All parts at once: shown together, they have to agree. */
async function loadCampaign(signal: AbortSignal) {
  const [overview, matches, winners, rules, draw] = await Promise.all([
    getFootballChallengeOverview(signal),
    getFootballChallengeMatches(signal),
    getFootballChallengeWinners(signal),
    getFootballChallengeRules(signal),
    getFootballFinalDraw(signal),
  ]);
  return readChallenge({ overview, matches, winners, rules, draw });
}
