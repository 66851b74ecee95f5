/*
 * Checks the typed number, asks the backend to send a code to it, and moves on to the step where
 * the code and a new password are entered. A refusal keeps the user here, while a request that got
 * no answer leads on just like a success.
 */
import { useState } from 'react';

import { answerOf } from '@/core/api/answerOf';
import { normalizeIraqiPhoneNumber } from '@/core/phone/phoneNumbers';
import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { Field } from '@/kit/Field';

import { getAuthErrorMessage } from './authErrors';
import type { StepProps } from './authStep';
import { INVALID_PHONE, showErrorToast } from './failure';
import { askForCode } from './signInApi';
import { StepLink } from './StepLink';
import { useSingleRequest } from './useSingleRequest';

/** Sends a code to the number whose password is forgotten. */
export function PasswordRecovery({ userInfo, setUserInfo, setStep }: StepProps) {
  const text = useText();
  // Starts with the number already known from an earlier step, so it need not be typed again.
  const [number, setNumber] = useState(userInfo.phone);
  const [error, setError] = useState('');
  const ask = useSingleRequest(askForCode);

  // Also reached from the keyboard's submit key, which the button's `disabled` does not stop, so
  // the number is checked here.
  function enterPhoneNumberHandler() {
    const { isValid, phone } = normalizeIraqiPhoneNumber(number);
    if (!isValid) return setError(INVALID_PHONE);
    setError('');
    // Stores the normalized number, not the typed text, for the next step to show and send.
    function goOn() {
      setUserInfo({ phone });
      setStep('passwordRecoverySubmit');
    }
    ask.mutate(phone, {
      onSuccess: goOn,
      onError(failure) {
        // An answer means that the backend refused, so its message is shown and the step stays.
        // Without one, the code may have been sent all the same, and staying here would leave the
        // user nowhere to enter it.
        if (answerOf(failure)) {
          const message = getAuthErrorMessage(failure);
          setError(message);
          return showErrorToast(message);
        }
        showErrorToast(text('auth.codeMayArrive'));
        goOn();
      },
    });
  }

  return (
    <>
      <Field
        latin
        label={text('auth.phoneNumber')}
        placeholder={text('auth.phoneRecoveryPlaceholder')}
        value={number}
        onChangeText={(typed) => {
          setNumber(typed);
          setError('');
        }}
        onSubmitEditing={enterPhoneNumberHandler}
        blurOnSubmit={false}
        error={error}
        disabled={ask.isPending}
        keyboardType="phone-pad"
        autoComplete="tel"
        autoFocus
      />
      <Button
        text={text('auth.sendVerificationCode')}
        onPress={enterPhoneNumberHandler}
        busy={ask.isPending}
        disabled={!number}
      />
      <StepLink text={text('auth.loginOrRegister')} onPress={() => setStep('phone')} />
    </>
  );
}
