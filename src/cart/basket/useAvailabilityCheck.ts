import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { showMessage } from '@/core/chrome/showAlert';
import { useUserKey } from '@/core/session/userKey';
import { useText } from '@/i18n/LocaleProvider';

import { useMultiBusinessCartStore } from '../stores/useMultiBusinessCartStore';
import { getMultiBusinessCheckoutAvailability } from './orderGroupApi';

/**
 * Asks whether one order can go to several businesses, each time that the checkout comes to the
 * front, and says so when nobody can tell. Gives whether the question is open. Guests are asked to
 * sign in before they order.
 */
export function useAvailabilityCheck() {
  const text = useText();
  const isSignedIn = !!useUserKey();
  const wanted = useIsFocused() && isSignedIn;
  const [answered, setAnswered] = useState(false);

  const fail = useEffectEvent(() => {
    setAnswered(true);
    showMessage(text, text('multiBusiness.unavailable'));
  });

  useEffect(() => {
    if (!wanted) return;
    let inFront = true;
    getMultiBusinessCheckoutAvailability({ force: true }).then(
      (availability) => {
        if (!inFront) return;
        useMultiBusinessCartStore.getState().setAvailability(availability);
        setAnswered(true);
      },
      () => inFront && fail(),
    );
    return () => {
      inFront = false;
      setAnswered(false);
    };
  }, [wanted]);
  return wanted && !answered;
}
