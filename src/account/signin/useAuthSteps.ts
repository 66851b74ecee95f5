import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useState } from 'react';

import { askFirst } from '@/core/chrome/askFirst';
import { readUserKey } from '@/core/session/useUserStore';
import { useText } from '@/i18n/LocaleProvider';

import type { AuthStep } from './authStep';
import { abandonSignIn } from './useSignIn';

/** Where the form stands. The phone's back button takes it one step back. */
export function useAuthSteps() {
  const text = useText();
  const navigation = useNavigation();
  const [steps, setSteps] = useState<AuthStep[]>(['phone']);
  const step = steps.at(-1)!;

  function setStep(next: AuthStep) {
    abandonSignIn();
    setSteps((taken) =>
      taken.includes(next) ? taken.slice(0, taken.indexOf(next) + 1) : [...taken, next],
    );
  }

  usePreventRemove(step !== 'phone', ({ data: { action } }) => {
    // The code that a registration began with is used up, so it begins again.
    const before = steps.at(step === 'completeRegister' ? 0 : -2)!;
    const leave = () => (action.type === 'GO_BACK' ? setStep(before) : navigation.dispatch(action));
    if (step !== 'completeRegister' || readUserKey()) return leave();
    askFirst(text, {
      title: text('auth.leaveRegisterTitle'),
      question: text('auth.leaveRegisterMessage'),
      action: text('auth.leave'),
      refusal: text('auth.stay'),
      isFinal: true,
      onYes: leave,
    });
  });

  return { step, setStep };
}
