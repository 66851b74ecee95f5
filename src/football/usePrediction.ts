import { createContext, useContext, useState } from 'react';

import { answerOf } from '@/core/api/answerOf';
import { refusalMessage, refusedFields } from '@/core/api/refusalMessage';
import { serverNow } from '@/core/api/serverClock';
import { useServerChange } from '@/core/api/useServerChange';
import { useUserKey } from '@/core/session/userKey';
import type { TextLookup } from '@/i18n/i18n';
import { useText } from '@/i18n/LocaleProvider';
import { showToast } from '@/platform/toast';

import { submitFootballPrediction } from './challengeApi';
import type { FootballMatch } from './matches/matchRecord';
import { hasLockPassed } from './matches/matchStates';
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
  const userKey = useUserKey();
  const reload = useChallengeReload();
  const [asked, setAsked] = useState<Choosing | null>(null);

  const { run, running } = useServerChange({
    of: ['football prediction'],
    send: (by, { match, choice }: Choosing) => submitFootballPrediction(by, match.id!, choice),
    async onDone() {
      showToast({
        kind: 'success',
        title: text('footballChallenge.predictionSaved'),
        text: text('footballChallenge.predictionSavedBody'),
      });
      await reload();
    },
    async onFailed(error, { match }) {
      // The list knows better, such as of a prediction from another device.
      const reloading = reload();
      if (!answerOf(error)) {
        return showToast({ kind: 'error', title: text('common.mayHaveArrived') });
      }
      await reloading;
      showToast({
        kind: 'error',
        title: text('footballChallenge.predictionFailed'),
        text: predictionErrorMessage(error, match, text),
      });
    },
  });

  return {
    /** What the user is asked about: whether they mean it, or to sign in first. */
    asked,
    isGuest: !userKey,
    /** What is on its way to the server. Nothing else can be chosen meanwhile. */
    submitting: running[0] ?? null,
    choose: setAsked,
    cancel: () => setAsked(null),
    confirm() {
      setAsked(null);
      if (asked && userKey) run(asked);
    },
  };
}

type Prediction = Pick<ReturnType<typeof usePrediction>, 'choose' | 'submitting'>;

/** For the buttons of the matches: only they are drawn anew when something is sent. */
export const PredictionContext = createContext<Prediction | null>(null);
export const useChoosing = () => useContext(PredictionContext)!;

/** The server says no in English. The app has words of its own for what happens to people. */
function predictionErrorMessage(error: unknown, match: FootballMatch, text: TextLookup) {
  const [problem = ''] = Object.values(refusedFields(error));
  const reason = refusalMessage(error) || problem;
  if (/already submitted/i.test(reason)) return text('footballChallenge.alreadySubmitted');
  if (hasLockPassed(match, serverNow())) return text('footballChallenge.predictionClosedBody');
  return reason || text('footballChallenge.predictionFailedBody');
}
