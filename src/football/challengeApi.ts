import { getJson } from '@/core/api/getJson';
import { apiPath, BackendError, postData, type LastAnswer } from '@/core/api/http';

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

export async function submitFootballPrediction(matchId: number, prediction: PredictionChoice) {
  const path = apiPath`/football-challenge/matches/${matchId}/predict`;
  const { data } = await postData(path, { prediction });
  // The answer says nothing else than its status, but a network's sign-in page has a good one too.
  if (typeof data === 'string' && data.trim()) throw new BackendError(`No JSON from ${path}`);
}
