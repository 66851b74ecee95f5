import { useMutation, useQueryClient } from '@tanstack/react-query';
import { createContext, useContext, useState } from 'react';

import { readRecord, readWord, valueAt } from '@/core/api/records';
import { useUserKey } from '@/core/session/userKey';
import type { TextLookup } from '@/i18n/i18n';
import { useText } from '@/i18n/LocaleProvider';
import { showToast } from '@/platform/toast';

import { submitFootballPrediction } from './challengeApi';
import type { FootballMatch } from './matches/matchRecord';
import type { PredictionChoice } from './prediction';
import { useChallengeReload } from './useChallenge';

/** A match and what somebody thinks of it. */
export interface Choosing {
  match: FootballMatch;
  choice: PredictionChoice;
}

const SUBMISSION = ['football-prediction'];

/** The way of a prediction: a choice, the question whether it is meant, and the server's word. */
export function usePrediction() {
  const text = useText();
  const client = useQueryClient();
  const userKey = useUserKey();
  const reload = useChallengeReload();
  const [asked, setAsked] = useState<Choosing | null>(null);

  const { mutate, isPending, variables } = useMutation({
    mutationKey: SUBMISSION,
    // Kept back until there is a connection again, it would come when nobody expects it any more.
    mutationFn: ({ match, choice }: Choosing) => submitFootballPrediction(match.id!, choice),
    async onSuccess() {
      showToast({
        kind: 'success',
        title: text('footballChallenge.predictionSaved'),
        text: text('footballChallenge.predictionSavedBody'),
      });
      await reload();
    },
    async onError(error) {
      const message = predictionErrorMessage(error, text);
      // The prediction from another device, or of a request whose answer was lost.
      if (/already submitted/i.test(message)) await reload();
      showToast({
        kind: 'error',
        title: text('footballChallenge.predictionFailed'),
        text: message,
      });
    },
  });

  return {
    /** What the user is asked about: whether they mean it, or to sign in first. */
    asked,
    isGuest: !userKey,
    /** What is on its way to the server. Nothing else can be chosen meanwhile. */
    submitting: isPending ? variables : null,
    choose: setAsked,
    cancel: () => setAsked(null),
    confirm() {
      setAsked(null);
      // A second tap comes before anything is drawn anew.
      if (asked && userKey && !client.isMutating({ mutationKey: SUBMISSION })) mutate(asked);
    },
  };
}

type Prediction = Pick<ReturnType<typeof usePrediction>, 'choose' | 'submitting'>;

/** For the buttons of the matches: only they are drawn anew when something is sent. */
export const PredictionContext = createContext<Prediction | null>(null);
export const useChoosing = () => useContext(PredictionContext)!;

/** The server's own words, also when only a field of the request has some. */
function predictionErrorMessage(error: unknown, text: TextLookup) {
  const problems = Object.values(readRecord(valueAt(error, 'refusal.errors'))).flat();
  return (
    readWord(valueAt(error, 'refusal.message'), ...problems) ||
    text('footballChallenge.predictionFailedBody')
  );
}
