import type { Sender } from '@/core/api/sender';
import { getJson } from '@/core/api/getJson';
import { apiPath } from '@/core/api/http';

import { readPredictions } from './challenge';
import type { PredictionChoice } from './prediction';

const reader =
  (path: string, { auth = true } = {}) =>
  (signal?: AbortSignal) =>
    getJson(`/football-challenge${path}`, undefined, { auth, signal });

// Guests may read these too. For somebody who has signed in, the first three hold their own figures.
export const getFootballChallengeOverview = reader('');
export const getFootballChallengeMatches = reader('/matches');
export const getFootballFinalDraw = reader('/final-draw');
export const getFootballChallengeWinners = reader('/winners', { auth: false });
export const getFootballChallengeRules = reader('/rules', { auth: false });

export const getMyFootballPredictions = reader('/my-predictions');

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
