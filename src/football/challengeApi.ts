import { getJson } from '@/core/api/getJson';
import { apiPath, type LastAnswer } from '@/core/api/http';
import { postAction } from '@/core/api/postAction';

import type { PredictionChoice } from './prediction';

/** A read of the challenge. It is polled, so an answer that says nothing new stays the same record. */
function polled(path: string, { auth = true } = {}) {
  const last: LastAnswer = {};
  return (signal?: AbortSignal) =>
    getJson(`/football-challenge${path}`, undefined, { auth, last, signal });
}

// Guests may read these too. For somebody who has signed in, the first three hold their own figures.
export const getFootballChallengeOverview = polled('');
export const getFootballChallengeMatches = polled('/matches');
export const getFootballFinalDraw = polled('/final-draw');
export const getFootballChallengeWinners = polled('/winners', { auth: false });
export const getFootballChallengeRules = polled('/rules', { auth: false });

export const getMyFootballPredictions = polled('/my-predictions');

export const submitFootballPrediction = (matchId: number, prediction: PredictionChoice) =>
  postAction(apiPath`/football-challenge/matches/${matchId}/predict`, { prediction });
