/*
 * Takes a phone number with its country, asks the backend which step comes next, and goes there.
 * Typed text is filtered as it arrives and normalized with the country's dial code on submit. When
 * a failure carries a waiting time, the field and the button are blocked until a countdown ends.
 */
import { useState } from 'react';

import { explainSilence } from '@/core/api/failureReason';
import { COUNTRIES } from '@/core/phone/countries';
import {
  isPhoneText,
  normalizeInternationalPhoneNumber,
  withoutDirectionMarks,
} from '@/core/phone/phoneNumbers';
import { isAccountDeleted } from '@/core/session/deviceMarks';
import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { Field } from '@/kit/Field';
import { ZEZ_COLORS } from '@/kit/theme';

import { getAuthErrorMessage } from './authErrors';
import type { StepProps } from './authStep';
import { CountryPicker } from './CountryPicker';
import { INVALID_PHONE, showErrorToast } from './failure';
import { askForStep, readWait } from './signInApi';
import { StepLink } from './StepLink';
import { Timer } from './Timer';
import { useSingleRequest } from './useSingleRequest';

/** The first step: whose number is it? */
export function PhoneNumber({ userInfo, setUserInfo, setStep }: StepProps) {
  const text = useText();
  // The first country in the list is selected until the user picks another.
  const [country, setCountry] = useState(COUNTRIES[0]!);
  const [number, setNumber] = useState('');
  const [error, setError] = useState('');
  /** How many seconds the backend wants to be left in peace. */
  const [wait, setWait] = useState(0);
  const auth = useSingleRequest(askForStep);

  // Text that fails the check is not stored, so the field keeps the last accepted number and shows
  // the error. Direction marks are removed first, because a pasted number can carry them unseen
  // and they are not the user's mistake.
  function change(typed: string) {
    const next = withoutDirectionMarks(typed);
    if (!isPhoneText(next)) return setError(text('auth.mobileNumberOnly'));
    setNumber(next);
    setError('');
  }

  function enterPhoneNumberHandler() {
    const { isValid, phone } = normalizeInternationalPhoneNumber(number, country.dialCode);
    if (!isValid) return setError(INVALID_PHONE);
    setError('');
    // One object is both sent and stored, so the next step works with the very number that the
    // backend was asked about.
    const next = { ...userInfo, phone };
    // Clears what earlier versions of the app kept on the device.
    isAccountDeleted(phone);
    auth.mutate(next, {
      onSuccess(step) {
        // Stored before the step changes, as the next step reads the number from userInfo.
        setUserInfo(next);
        setStep(step);
      },
      onError(failure) {
        // A failure without a waiting time gives 0, which leaves the field open for another try.
        // With 60, both inputs are blocked and the button counts down from 60.
        setWait(readWait(failure) ?? 0);
        const message =
          explainSilence(text, failure) ||
          getAuthErrorMessage(
            failure,
            'Could not send verification code. Please check the phone number and try again.',
          );
        setError(message);
        showErrorToast(message);
      },
    });
  }

  // The error goes together with the wait, since the message that came with it no longer holds.
  function endWait() {
    setWait(0);
    setError('');
  }

  const waiting = wait > 0;
  return (
    <>
      <Field
        latin
        label={text('auth.phoneNumber')}
        placeholder={text('auth.phonePlaceholder')}
        value={number}
        onChangeText={change}
        onSubmitEditing={enterPhoneNumberHandler}
        blurOnSubmit={false}
        error={error}
        disabled={auth.isPending || waiting}
        keyboardType="number-pad"
        autoComplete="tel"
        before={<CountryPicker selected={country} onSelect={setCountry} />}
      />
      <Button
        text={text(waiting ? 'auth.retryAfter' : 'auth.loginOrRegister')}
        before={waiting && <Timer sec={wait} color={ZEZ_COLORS.card} onEnd={endWait} />}
        onPress={enterPhoneNumberHandler}
        busy={auth.isPending}
        disabled={waiting}
      />
      <StepLink
        text={text('auth.forgotPasswordQuestion')}
        onPress={() => setStep('passwordRecovery')}
      />
    </>
  );
}
