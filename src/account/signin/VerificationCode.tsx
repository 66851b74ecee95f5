/*
 * Checks the one-time code for a phone number and moves the form on to completeRegister once the
 * server accepts it. The code reaches `checkCode` from the input's finish or submit, or from the
 * button, and by each way it goes through the same handler and the same single request. A failure
 * leaves the step where it is and shows one message twice, at the input and as a toast. What an
 * earlier attempt left behind decides how a later refusal is worded.
 */
import { useState } from 'react';

import { answerOf } from '@/core/api/answerOf';
import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';

import { getRefusalText } from './authErrors';
import type { StepProps } from './authStep';
import { showErrorToast } from './failure';
import { OTPInput } from './OTPInput';
import { PhoneHeader } from './PhoneHeader';
import { ResendTimer } from './ResendTimer';
import { checkCode } from './signInApi';
import { useSingleRequest } from './useSingleRequest';

/** A new number proves with a one-time code that it is the user's. */
export function VerificationCode({ userInfo, setUserInfo, setStep }: StepProps) {
  const text = useText();
  const [vcode, setVcode] = useState('');
  const [error, setError] = useState('');
  /** A code that the server may have accepted without our hearing of it. It serves only once. */
  const [unheard, setUnheard] = useState('');
  // Turning true changes the key of ResendTimer, so React mounts a new one that starts with a wait
  // of 0 instead of 90 seconds.
  const [isUsedUp, setUsedUp] = useState(false);
  const check = useSingleRequest(checkCode);

  // Takes the code as an argument, so it doesn't depend on `vcode` having been rendered yet.
  function enterVerificationCodeHandler(code: string) {
    setError('');
    check.mutate(
      { vcode: code, phone: userInfo.phone },
      {
        onSuccess() {
          setUserInfo({ ...userInfo, vcode: code });
          setStep('completeRegister');
        },
        onError(failure) {
          const isRefused = !!answerOf(failure);
          if (!isRefused) setUnheard(code);
          // Say 123456 is sent and the connection drops: it becomes `unheard`. If the same code is
          // then refused, the first attempt may have used it up, so the user is told that and not
          // that it is wrong. A refusal of another code keeps its usual text.
          const mayBeUsedUp = isRefused && code === unheard;
          if (mayBeUsedUp) setUsedUp(true);
          const message = mayBeUsedUp ? text('auth.codeUsedUp') : getRefusalText(text, failure);
          setError(message);
          showErrorToast(message);
        },
      },
    );
  }

  const complete = vcode.length === 6;
  const confirm = () => enterVerificationCodeHandler(vcode);
  return (
    <>
      <PhoneHeader
        text={text('auth.verificationCodeSent')}
        phone={userInfo.phone}
        onEdit={() => setStep('phone')}
      />
      <OTPInput
        value={vcode}
        onChange={(code) => {
          setVcode(code);
          setError('');
        }}
        onFinish={enterVerificationCodeHandler}
        onSubmit={() => complete && confirm()}
        error={error}
        isDisabled={check.isPending}
      />
      <ResendTimer
        key={String(isUsedUp)}
        userInfo={userInfo}
        min={isUsedUp ? 0 : 1}
        sec={isUsedUp ? 0 : 30}
      />
      <Button
        text={text('auth.confirmAndContinue')}
        onPress={confirm}
        busy={check.isPending}
        disabled={!complete}
      />
    </>
  );
}
