import {
  useQueryClient,
  type QueryClient,
  type QueryKey,
  type RefetchOptions,
  type UseQueryResult,
} from '@tanstack/react-query';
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
/** How old what seldom changes may be, unless the overview tells of news. */
const MATCHES_MS = 10000;
const WINNERS_MS = 60000;
const RULES_MS = 10 * 60000;

const challengeKey = (userKey: string | null) => ['football-challenge', userKey];
const partsKey = (userKey: string | null) => ['football-challenge-parts', userKey];

/** What everybody sees of the challenge, with the user's own figures. */
export function useChallenge() {
  const userKey = useUserKey();
  return useLoad(
    usePolledQuery({
      queryKey: [...challengeKey(userKey), 'campaign'],
      queryFn: ({ client, signal }) => loadCampaign(client, partsKey(userKey), signal),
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

/** Asks for all of it anew, also for what would still be fresh. */
export function useChallengeReload() {
  const client = useQueryClient();
  const userKey = useUserKey();
  return (options?: RefetchOptions) => {
    void client.invalidateQueries({ queryKey: partsKey(userKey), refetchType: 'none' });
    return client.refetchQueries({ queryKey: challengeKey(userKey), type: 'active' }, options);
  };
}

/**
 * All parts at once: shown together, they have to agree. The long ones are asked for now and then, and
 * when the overview, which counts matches and winners, says something new.
 */
async function loadCampaign(client: QueryClient, key: QueryKey, signal: AbortSignal) {
  const part = (name: string, load: () => Promise<unknown>, staleTime: number) =>
    client.fetchQuery({ queryKey: [...key, name], queryFn: () => load(), staleTime });
  const loadLong = (hasNews = false) =>
    Promise.all([
      part('matches', getFootballChallengeMatches, hasNews ? 0 : MATCHES_MS),
      part('winners', getFootballChallengeWinners, hasNews ? 0 : WINNERS_MS),
      part('rules', getFootballChallengeRules, RULES_MS),
    ]);
  const [overview, draw, known] = await Promise.all([
    getFootballChallengeOverview(signal),
    getFootballFinalDraw(signal),
    loadLong(),
  ]);
  const overviewKey = [...key, 'overview'];
  const last = client.getQueryData(overviewKey);
  // What says the same stays the same object there.
  const hasNews = client.setQueryData(overviewKey, overview) !== last && last !== undefined;
  const [matches, winners, rules] = hasNews ? await loadLong(true) : known;
  return readChallenge({ overview, matches, winners, rules, draw });
}
