import { postData } from '@/core/api/http';
import { valueAt } from '@/core/api/records';

import { isAuthStep, type UserInfo } from './authStep';

export const AUTH_PATH = '/user/auth';
export const RECOVERY_PATH = '/user/lostpassvcode';

/** Which step comes next for a number. One without an account is sent a code. */
export async function askForStep(userInfo: UserInfo) {
  const step = valueAt(await post(AUTH_PATH, userInfo), 'step');
  if (!isAuthStep(step)) throw new Error();
  return step;
}

export const sendCode = ({ path, phone }: { path: string; phone: string }) => post(path, { phone });

export const checkCode = ({ vcode, phone }: { vcode: string; phone: string }) =>
  post('/user/verifycode', { vcode, phone });

interface Registration extends UserInfo {
  name: string;
  fname: string;
  gender: number;
  password: string;
}

export const registerAccount = (registration: Registration) =>
  postForToken('/user/register', registration);

export const checkPassword = (login: UserInfo & { password: string }) =>
  postForToken('/user/verifypass', login);

export const CHANGED_WITHOUT_LOGIN = 'Password was changed, but login could not be completed.';

export const changePassword = (change: UserInfo & { vcode: string; password: string }) =>
  postForToken('/user/changepassword', change, CHANGED_WITHOUT_LOGIN);

/** The session's token. An answer without one is a failure. */
async function postForToken(path: string, body: object, failure = '') {
  const token = valueAt(await post(path, body), 'token');
  if (typeof token !== 'string' || !token) throw new Error(failure);
  return token;
}

/** Nobody is signed in yet, so no token goes along. */
async function post(path: string, body: object) {
  return (await postData(path, body, { auth: false })).data;
}
