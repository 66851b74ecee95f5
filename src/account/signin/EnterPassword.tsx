/*
 * Takes the password for the phone number in userInfo and signs in through useSignIn with
 * checkPassword. The button and the keyboard share one handler. The header's edit link and the
 * link for a forgotten password leave for other steps through setStep.
 */
import { useState } from 'react';

import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';

import { getRefusalText, LOGIN_REFUSALS } from './authErrors';
import type { StepProps } from './authStep';
import { showErrorToast } from './failure';
import { PasswordField } from './PasswordField';
import { PhoneHeader } from './PhoneHeader';
import { checkPassword } from './signInApi';
import { StepLink } from './StepLink';
import { useSignIn } from './useSignIn';

/** The number has an account, so its password signs in. */
export function EnterPassword({ userInfo, setStep }: Omit<StepProps, 'setUserInfo'>) {
  const text = useText();
  const [password, setPassword] = useState('');
  const [error, setError] = useState('');
  const { signIn, busy } = useSignIn(checkPassword, 'auth.loginSuccess');

  function enterPasswordHandler() {
    // A password of 5 characters or fewer is turned down here without a request, one of 6 is sent.
    // The keyboard can submit an empty field although the button is disabled then, so this check
    // covers that too.
    if (password.length < 6) return setError(text('auth.passwordRequired'));
    setError('');
    // A refusal appears both at the field and as a toast, with the same words.
    signIn({ ...userInfo, password }, (failure) => {
      const message = getRefusalText(text, failure, LOGIN_REFUSALS);
      setError(message);
      showErrorToast(message);
    });
  }

  return (
    <>
      <PhoneHeader
        text={text('auth.loginWithPhone')}
        phone={userInfo.phone}
        onEdit={() => setStep('phone')}
      />
      <PasswordField
        kind="current-password"
        phone={userInfo.phone}
        value={password}
        onChange={setPassword}
        onSubmit={enterPasswordHandler}
        error={error}
        onError={setError}
        disabled={busy}
        autoFocus
      />
      <Button
        text={text('auth.confirmAndContinue')}
        onPress={enterPasswordHandler}
        busy={busy}
        disabled={!password}
      />
      <StepLink
        text={text('auth.forgotPasswordQuestion')}
        onPress={() => setStep('passwordRecovery')}
      />
    </>
  );
}
