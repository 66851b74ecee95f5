import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { safeGoBack } from '@/core/navigation/safeGoBack';
import { useUserKey } from '@/core/session/userKey';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { getMultiBusinessCopy } from '@/orders/multiBusinessCopy';
import { showDialog } from '@/platform/dialogs';

import { useMultiBusinessCartStore } from '../stores/useMultiBusinessCartStore';
import { getMultiBusinessCheckoutAvailability } from './orderGroupApi';

/**
 * Asks whether one order can go to several businesses, each time that the checkout comes to the
 * front, and says so when it can't. Tells whether the question is open. Guests are asked to sign in
 * before they order.
 */
export function useAvailabilityCheck() {
  const text = useText();
  const { unavailable } = getMultiBusinessCopy(useLocale().locale);
  const navigation = useNavigation();
  const isSignedIn = !!useUserKey();
  const wanted = useIsFocused() && isSignedIn;
  const [answered, setAnswered] = useState(false);

  const receive = useEffectEvent((enabled: boolean) => {
    setAnswered(true);
    if (enabled) return;
    const leave = { text: 'OK', onPress: () => safeGoBack(navigation) };
    showDialog({ title: '', text: unavailable, buttons: [leave] });
  });
  const fail = useEffectEvent(() => {
    setAnswered(true);
    showDialog({ title: '', text: unavailable, buttons: [{ text: text('common.ok') }] });
  });

  useEffect(() => {
    if (!wanted) return;
    let inFront = true;
    getMultiBusinessCheckoutAvailability({ force: true }).then(
      (availability) => {
        if (!inFront) return;
        useMultiBusinessCartStore.getState().setAvailability(availability);
        receive(availability.enabled === true);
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
