import type { Dispatch, SetStateAction } from 'react';

const AUTH_STEPS = [
  'phone',
  'register',
  'completeRegister',
  'login',
  'passwordRecovery',
  'passwordRecoverySubmit',
] as const;

/** Where the sign-in form stands. */
export type AuthStep = (typeof AUTH_STEPS)[number];

export const isAuthStep = (value: unknown): value is AuthStep =>
  AUTH_STEPS.includes(value as AuthStep);

/** What the steps hand on to each other. */
export interface UserInfo {
  /** In international form, such as +9647701234567; empty until a step has asked for it. */
  phone: string;
  /** The one-time code that the backend has accepted. */
  vcode?: string;
}

export interface StepProps {
  userInfo: UserInfo;
  setUserInfo: Dispatch<SetStateAction<UserInfo>>;
  setStep: (step: AuthStep) => void;
}
