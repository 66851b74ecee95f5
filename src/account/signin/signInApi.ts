import { type IfLost, Sender } from '@/core/api/changes';
import { valueAt } from '@/core/api/records';

import { isAuthStep, type UserInfo } from './authStep';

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

/** Which step comes next for a number. One without an account is sent a code. */
export async function askForStep(userInfo: UserInfo) {
  const answer = await post(AUTH_PATH, userInfo, CODE_SENT);
  const step = answer === undefined ? 'register' : valueAt(answer, 'step');
  if (!isAuthStep(step)) throw new Error();
  return step;
}

export const sendCode = ({ path, phone }: { path: string; phone: string }) =>
  post(path, { phone }, CODE_SENT);

/** Who asks for another code at once is told to wait for the first. */
const CODE_SENT = { doneStatus: 429 };

export const checkCode = ({ vcode, phone }: { vcode: string; phone: string }) =>
  post('/user/verifycode', { vcode, phone });

interface Registration extends Login {
  name: string;
  fname: string;
  gender: number;
}

export const registerAccount = (registration: Registration) =>
  postForToken('/user/register', registration, { ifLost: () => signIn(registration) });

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
  return token;
}

/** Nobody is signed in yet, so no token goes along. */
const post = (path: string, body: object, options?: Options) =>
  new Sender().post(path, body, { auth: false, ifLost: 'sendAgain', ...options });
