import { useMutation, useMutationState, useQueryClient } from '@tanstack/react-query';
import { createContext, useContext, useState } from 'react';

import { BackendError } from '@/core/api/BackendError';
import { explainSilence } from '@/core/api/failureReason';
import { refusalMessage, refusedFields } from '@/core/api/refusalMessage';
import { useUserKey, watchUser } from '@/core/session/userKey';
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

/** The way of a prediction: a choice, the question whether it is meant, and the server's word. */
export function usePrediction() {
  const text = useText();
  const client = useQueryClient();
  const userKey = useUserKey();
  const reload = useChallengeReload();
  const mutationKey = ['football-prediction', userKey];
  const [asked, setAsked] = useState<Choosing | null>(null);

  const { mutate } = useMutation({
    mutationKey,
    onMutate: () => watchUser(),
    mutationFn: ({ match, choice }: Choosing) => submitFootballPrediction(match.id!, choice),
    async onSuccess(_answer, _choosing, hasChangedHands) {
      if (hasChangedHands()) return;
      showToast({
        kind: 'success',
        title: text('footballChallenge.predictionSaved'),
        text: text('footballChallenge.predictionSavedBody'),
      });
      await reload();
    },
    async onError(error, _choosing, hasChangedHands) {
      if (hasChangedHands?.()) return;
      // The list knows better, such as of a prediction from another device.
      if (isRefusal(error)) await reload();
      showToast({
        kind: 'error',
        title: text('footballChallenge.predictionFailed'),
        text: predictionErrorMessage(error, text),
      });
    },
  });

  // Also when the screen was left meanwhile: what is chosen now would be dropped.
  const [submitting = null] = useMutationState({
    filters: { mutationKey, status: 'pending' },
    select: ({ state }) => state.variables as Choosing,
  });

  return {
    /** What the user is asked about: whether they mean it, or to sign in first. */
    asked,
    isGuest: !userKey,
    /** What is on its way to the server. Nothing else can be chosen meanwhile. */
    submitting,
    choose: setAsked,
    cancel: () => setAsked(null),
    confirm() {
      setAsked(null);
      // A second tap comes before anything is drawn anew.
      if (asked && userKey && !client.isMutating({ mutationKey })) mutate(asked);
    },
  };
}

type Prediction = Pick<ReturnType<typeof usePrediction>, 'choose' | 'submitting'>;

/** For the buttons of the matches: only they are drawn anew when something is sent. */
export const PredictionContext = createContext<Prediction | null>(null);
export const useChoosing = () => useContext(PredictionContext)!;

const isRefusal = (error: unknown) => error instanceof BackendError && !!error.refusal;

/** The server says no in English. The app has words of its own for what happens to people. */
function predictionErrorMessage(error: unknown, text: TextLookup) {
  const [problem = ''] = Object.values(refusedFields(error));
  const reason = refusalMessage(error) || problem;
  if (/already submitted/i.test(reason)) return text('footballChallenge.alreadySubmitted');
  const isClosed = error instanceof BackendError && error.response?.status === 422;
  if (isClosed) return text('footballChallenge.predictionClosedBody');
  return reason || explainSilence(text, error) || text('footballChallenge.predictionFailedBody');
}
