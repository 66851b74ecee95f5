import { answerOf } from '@/core/api/answerOf';
import type { ChangeOptions } from '@/core/api/changes';
import { Sender } from '@/core/api/sender';
import { readWord, valueAt } from '@/core/api/values';

import { isAuthStep, type UserInfo } from './authStep';
import { forgetSentCode, hasSentCode, noteSentCode } from './sentCode';

export const AUTH_PATH = '/user/auth';
export const RECOVERY_PATH = '/user/lostpassvcode';

interface Login extends UserInfo {
  password: string;
}

/** Which step comes next for a number. One without an account is sent a code, unless it has one. */
export async function askForStep(userInfo: UserInfo) {
  const { phone } = userInfo;
  if (await hasSentCode(AUTH_PATH, phone)) return 'register';
  const step = valueAt(await requestCode(AUTH_PATH, userInfo), 'step');
  if (!isAuthStep(step)) throw new Error();
  if (step === 'register') noteSentCode(AUTH_PATH, phone);
  return step;
}

/** For a new password. */
export async function askForCode(phone: string) {
  if (!(await hasSentCode(RECOVERY_PATH, phone))) await sendCode({ path: RECOVERY_PATH, phone });
}

export async function sendCode({ path, phone }: { path: string; phone: string }) {
  await requestCode(path, { phone });
  noteSentCode(path, phone);
}

/** The last request for a code whose answer got lost, with the number that it was for. */
let unheard = '';

async function requestCode(path: string, userInfo: UserInfo) {
  const request = `${path} ${userInfo.phone}`;
  try {
    return await post(path, userInfo);
  } catch (error) {
    // Whoever has to wait for another code has been sent one.
    if (unheard === request && readWait(error) !== undefined) return { step: 'register' };
    if (!answerOf(error)) {
      unheard = request;
      forgetSentCode();
    }
    throw error;
  }
}

/** How many seconds the backend wants to be left in peace; nothing when it doesn't say. */
export function readWait(error: unknown) {
  const time = valueAt(answerOf(error)?.data, 'time');
  return typeof time === 'number' ? Math.round(time) : undefined;
}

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

export async function registerAccount(registration: Registration) {
  // From now on the number may have an account, whatever becomes of the answer.
  forgetSentCode();
  const options = { ifLost: signInWith(registration), holds: hasToken };
  return readToken(await post('/user/register', registration, options));
}

export async function checkPassword(login: Login) {
  const token = readToken(await post('/user/verifypass', login, { holds: hasToken }));
  forgetSentCode();
  return token;
}

export const CHANGED_WITHOUT_LOGIN = 'Password was changed, but login could not be completed.';

export async function changePassword(change: Login & { vcode: string }) {
  const answer = await post('/user/changepassword', change, { ifLost: signInWith(change) });
  forgetSentCode();
  if (!hasToken(answer)) throw new Error(CHANGED_WITHOUT_LOGIN);
  return readToken(answer);
}

/** With these, the server says that nobody has this number and password. */
const UNKNOWN_LOGIN = [400, 401, 422];

/** A code serves only once. Whoever can sign in with the new password needs no other one. */
const signInWith =
  ({ phone, password }: Login) =>
  async () => {
    try {
      return await post('/user/verifypass', { phone, password }, { holds: hasToken });
    } catch (error) {
      if (UNKNOWN_LOGIN.includes(answerOf(error)?.status ?? 0)) return undefined;
      throw error;
    }
  };

/** The session's token. An answer without one is no sign-in. */
const readToken = (answer: unknown) => readWord(valueAt(answer, 'token'));
const hasToken = (answer: unknown) => !!readToken(answer);

/** Nobody is signed in yet, so no token goes along. Each press sends it once. */
const post = (path: string, body: object, options?: Partial<ChangeOptions>) =>
  new Sender().post(path, body, { auth: false, ifLost: ONCE, ...options });

const ONCE = {
  because: 'Codes and wrong passwords are counted. Whoever needs another try presses.',
};
