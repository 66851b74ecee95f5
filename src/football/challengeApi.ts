import type { Sender } from '@/core/api/sender';
import { getJson } from '@/core/api/getJson';
import { apiPath } from '@/core/api/http';
import { expectList, listPlaces } from '@/core/api/values';

import { readPredictions } from './challenge';
import type { PredictionChoice } from './prediction';

interface Options {
  auth?: boolean;
  /** The names of the list that it is about. An answer without one has failed. */
  lists?: string[];
}

const reader =
  (path: string, { auth = true, lists }: Options = {}) =>
  async (signal?: AbortSignal) => {
    const answer = await getJson(`/football-challenge${path}`, undefined, { auth, signal });
    if (lists) expectList(answer, placesOf(lists));
    return answer;
  };

const placesOf = (names: string[]) => [
  ...listPlaces(names),
  ...names.flatMap((name) => [`${name}.data`, `data.${name}.data`]),
];

// Guests may read these too. For somebody who has signed in, the first three hold their own figures.
export const getFootballChallengeOverview = reader('');
export const getFootballChallengeMatches = reader('/matches', { lists: ['matches'] });
export const getFootballFinalDraw = reader('/final-draw');
export const getFootballChallengeWinners = reader('/winners', { auth: false });
export const getFootballChallengeRules = reader('/rules', { auth: false });

export const getMyFootballPredictions = reader('/my-predictions', {
  lists: ['predictions', 'my_predictions'],
});

/** The server takes one prediction for each match. */
export const submitFootballPrediction = (
  by: Sender,
  matchId: number,
  prediction: PredictionChoice,
) =>
  by.post(
    apiPath`/football-challenge/matches/${matchId}/predict`,
    { prediction },
    {
      ifLost: async () =>
        readPredictions(await getMyFootballPredictions()).find(
          (own) => own.matchId === matchId && own.choice === prediction,
        ),
    },
  );
