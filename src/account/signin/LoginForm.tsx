import { useState } from 'react';
import { View } from 'react-native';

import type { UserInfo } from './authStep';
import { CompleteRegister } from './CompleteRegister';
import { EnterPassword } from './EnterPassword';
import { PasswordRecovery } from './PasswordRecovery';
import { PasswordRecoverySubmit } from './PasswordRecoverySubmit';
import { PhoneNumber } from './PhoneNumber';
import { useAuthSteps } from './useAuthSteps';
import { VerificationCode } from './VerificationCode';

const STEPS = {
  phone: PhoneNumber,
  register: VerificationCode,
  completeRegister: CompleteRegister,
  login: EnterPassword,
  passwordRecovery: PasswordRecovery,
  passwordRecoverySubmit: PasswordRecoverySubmit,
};

/** One step at a time, each starting afresh; only `userInfo` outlives them. */
export function LoginForm() {
  const { step, setStep } = useAuthSteps();
  const [userInfo, setUserInfo] = useState<UserInfo>({ phone: '' });
  const Step = STEPS[step];
  return (
    // To a password manager, each step is a form of its own.
    <View key={step} role="form" style={{ gap: 16 }}>
      <Step userInfo={userInfo} setUserInfo={setUserInfo} setStep={setStep} />
    </View>
  );
}
