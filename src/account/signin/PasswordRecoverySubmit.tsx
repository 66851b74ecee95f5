/*
 * Collects the code and a new password, then changes the password and signs in through useSignIn.
 * The button and the submit keys of both inputs lead to one handler, which checks the entries
 * before it sends them. Failures of the request appear as toasts, while errors found beforehand
 * stand under the inputs.
 */
import { useState } from 'react';

import { explainSilence } from '@/core/api/failureReason';
import { formatIraqiPhoneNumber } from '@/core/phone/phoneNumbers';
import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';

import { getAuthErrorMessage, RECOVERY_REFUSALS, translateRefusal } from './authErrors';
import type { StepProps } from './authStep';
import { INVALID_PHONE, showErrorToast } from './failure';
import { OTPInput } from './OTPInput';
import { PasswordField } from './PasswordField';
import { PhoneHeader } from './PhoneHeader';
import { ResendTimer } from './ResendTimer';
import { CHANGED_WITHOUT_LOGIN, changePassword, RECOVERY_PATH } from './signInApi';
import { useSignIn } from './useSignIn';

/** With the code that was sent, the user chooses a new password. */
export function PasswordRecoverySubmit({ userInfo, setStep }: StepProps) {
  const text = useText();
  const [vcode, setVcode] = useState('');
  const [password, setPassword] = useState('');
  // The `phone` error is shown under the code boxes, since this step has no field for the number.
  const [errors, setErrors] = useState({ password: '', phone: '' });
  const { signIn, busy } = useSignIn(changePassword, 'auth.passwordChangeSuccess');
  // Six matches the default length of OTPInput.
  const complete = vcode.length === 6 && !!password;

  function passwordRecoverySubmitHandler() {
    const phone = formatIraqiPhoneNumber(userInfo.phone);
    const found = {
      password: password.length < 8 ? text('auth.passwordMinLength') : '',
      phone: phone ? '' : INVALID_PHONE,
    };
    setErrors(found);
    // The submit keys get here even while the button is disabled. With five digits and a password
    // of nine characters, no error is set and the handler simply stops.
    if (!complete || found.password || found.phone) return;
    // The formatted phone comes after the spread so that it replaces the one in userInfo. For the
    // message, a known refusal comes first, then an explanation for a missing answer, then the
    // general text. With `issued` set, the missing answer is not explained and the general text is
    // CHANGED_WITHOUT_LOGIN, as asking to check the code would mislead.
    signIn({ ...userInfo, phone, vcode, password }, (failure, issued) =>
      showErrorToast(
        translateRefusal(text, failure, RECOVERY_REFUSALS) ||
          (!issued && explainSilence(text, failure)) ||
          getAuthErrorMessage(
            failure,
            issued
              ? CHANGED_WITHOUT_LOGIN
              : 'Could not reset password. Please check the code and try again.',
          ),
      ),
    );
  }

  // OTPInput gets no onFinish here: a full code must not submit while the password may still be
  // missing. The first wait for a new code is 1:30, or 90 seconds.
  return (
    <>
      <PhoneHeader
        text={text('auth.passwordRecoveryCodeSent')}
        phone={userInfo.phone}
        onEdit={() => setStep('passwordRecovery')}
      />
      <OTPInput
        value={vcode}
        onChange={(code) => {
          setVcode(code);
          // Builds on the earlier state, so that typing a code leaves the password's error in
          // place.
          setErrors((earlier) => ({ ...earlier, phone: '' }));
        }}
        onSubmit={passwordRecoverySubmitHandler}
        error={errors.phone}
        isDisabled={busy}
      />
      <PasswordField
        kind="new-password"
        phone={userInfo.phone}
        value={password}
        onChange={setPassword}
        onSubmit={passwordRecoverySubmitHandler}
        error={errors.password}
        onError={(error) => setErrors((earlier) => ({ ...earlier, password: error }))}
        hint={text('auth.passwordHint')}
        disabled={busy}
      />
      <ResendTimer userInfo={userInfo} min={1} sec={30} link={RECOVERY_PATH} />
      <Button
        text={text('auth.confirmAndContinue')}
        onPress={passwordRecoverySubmitHandler}
        busy={busy}
        disabled={!complete}
      />
    </>
  );
}
