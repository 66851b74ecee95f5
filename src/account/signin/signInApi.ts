import type { IfLost } from '@/core/api/changes';
import { Sender } from '@/core/api/sender';
import { valueAt } from '@/core/api/values';

import { isAuthStep, type UserInfo } from './authStep';
import { forgetSentCode, hasSentCode, noteSentCode } from './sentCode';

export const AUTH_PATH = '/user/auth';
export const RECOVERY_PATH = '/user/lostpassvcode';
const SIGN_IN_PATH = '/user/verifypass';

interface Login extends UserInfo {
  password: string;
}

interface Options {
  ifLost?: IfLost;
  doneStatus?: number;
}

/** Which step comes next for a number. One without an account is sent a code, unless it has one. */
export async function askForStep(userInfo: UserInfo) {
  const { phone } = userInfo;
  if (await hasSentCode(AUTH_PATH, phone)) return 'register';
  const answer = await post(AUTH_PATH, userInfo, CODE_SENT);
  const step = answer === undefined ? 'register' : valueAt(answer, 'step');
  if (!isAuthStep(step)) throw new Error();
  if (step === 'register') noteSentCode(AUTH_PATH, phone);
  return step;
}

/** For a new password. */
export async function askForCode(phone: string) {
  if (!(await hasSentCode(RECOVERY_PATH, phone))) await sendCode({ path: RECOVERY_PATH, phone });
}

export async function sendCode({ path, phone }: { path: string; phone: string }) {
  await post(path, { phone }, CODE_SENT);
  noteSentCode(path, phone);
}

/** Who asks for another code at once is told to wait for the first. */
const CODE_SENT = { doneStatus: 429 };

export async function checkCode({ vcode, phone }: { vcode: string; phone: string }) {
  await post('/user/verifycode', { vcode, phone });
  // Whoever leaves the registration now begins again with a new one.
  forgetSentCode();
}

interface Registration extends Login {
  name: string;
  fname: string;
  gender: number;
}

export function registerAccount(registration: Registration) {
  // From now on the number may have an account, whatever becomes of the answer.
  forgetSentCode();
  return postForToken('/user/register', registration, { ifLost: () => signIn(registration) });
}

export const checkPassword = (login: Login) => postForToken(SIGN_IN_PATH, login);

export const CHANGED_WITHOUT_LOGIN = 'Password was changed, but login could not be completed.';

export const changePassword = (change: Login & { vcode: string }) =>
  postForToken(
    '/user/changepassword',
    change,
    { ifLost: () => signIn(change) },
    CHANGED_WITHOUT_LOGIN,
  );

/** A code serves only once. Whoever can sign in with the new password needs no other one. */
const signIn = ({ phone, password }: Login) => post(SIGN_IN_PATH, { phone, password });

/** The session's token. An answer without one is a failure. */
async function postForToken(path: string, body: object, options?: Options, failure = '') {
  const token = valueAt(await post(path, body, options), 'token');
  if (typeof token !== 'string' || !token) throw new Error(failure);
  forgetSentCode();
  return token;
}

/** Nobody is signed in yet, so no token goes along. */
const post = (path: string, body: object, options?: Options) =>
  new Sender().post(path, body, { auth: false, ifLost: 'sendAgain', ...options });
