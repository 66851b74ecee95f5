import { endSession } from '@/core/api/accountApi';
import { Sender } from '@/core/api/sender';
import { readStoredToken } from '@/core/session/sessionToken';
import { formerMessages } from '@/core/session/signOutCleanup';
import type { AppLanguage } from '@/i18n/languages';
import { createTurns } from '@/platform/inTurn';
import { keyValueStore } from '@/platform/keyValueStore';
import { deviceNotifications } from '@/platform/notifications';

import { getDevicePushToken } from './devicePushToken';
import { deletePushToken } from './notificationsApi';
import { unlessAborted } from './unlessAborted';
import { warnOfFailure } from './warnOfFailure';

interface Wish {
  userKey: string;
  /** The backend writes its messages in this language. */
  language: AppLanguage;
  onPushToken: (pushToken: string) => void;
}

const PUSH_TOKEN_ENTRY = 'push_token';

let latest: Wish | null = null;
/** Ends the work on the latest wish. */
let work = new AbortController();
/** What the backend was told last for the user who is signed in. */
let registered = '';
const inTurn = createTurns();

/**
 * Registers this device for a user's push messages, or for nobody's. One registration runs at a
 * time. A newer wish ends it early and is carried out next.
 */
export function syncPushToken(wish: Wish | null) {
  const signal = supersede(wish);
  return enqueue(async () => {
    if (!wish) registered = '';
    await endFormerMessages();
    if (wish) await register(wish, signal);
  });
}

/**
 * Ends the messages and the session of a user who signs out, or whose session was refused. The session
 * has to last as long as the last work for that user.
 */
export async function forgetDevice(sessionToken: string | null, lastWork?: Promise<unknown>) {
  supersede(null);
  await enqueue(async () => {
    registered = '';
    await deviceNotifications.clear();
    await endFormerMessages(sessionToken);
  });
  await lastWork;
  if (!sessionToken) return;
  await endSession(sessionToken).catch((error) => warnOfFailure('Logout API error:', error));
}

/** After a sign-out without a network, messages may be left to end, and a user to register. */
export async function finishSignOuts() {
  if (await formerMessages.get()) await syncPushToken(latest);
}

/**
 * Rejects as long as messages for a former user can come: a device that is registered again would get
 * them as well.
 */
async function endFormerMessages(sessionToken: string | null = null) {
  if (!(await formerMessages.get())) return;
  const pushToken = await keyValueStore.get(PUSH_TOKEN_ENTRY);
  const isEnded = !pushToken || (sessionToken && (await deletePushToken(pushToken, sessionToken)));
  // The backend goes on sending them, so the device gives up the address that they go to.
  if (!isEnded) await deviceNotifications.stopPush();
  // What has come meanwhile was for them, too.
  await deviceNotifications.clear();
  await formerMessages.remove();
}

function supersede(wish: Wish | null) {
  work.abort();
  work = new AbortController();
  latest = wish;
  return work.signal;
}

const enqueue = (step: () => Promise<void>) =>
  inTurn(step).catch((error) => warnOfFailure('Push registration flow failed:', error));

async function register({ userKey, language, onPushToken }: Wish, signal: AbortSignal) {
  const sessionToken = await tryThrice(readUsableToken, 500, signal);
  if (signal.aborted) return;
  if (!sessionToken) {
    console.warn('Push token sync stopped: auth token was not ready after login.');
    return;
  }
  const pushToken = await getDevicePushToken(signal);
  if (!pushToken || signal.aborted) return;

  onPushToken(pushToken);
  await keyValueStore.set(PUSH_TOKEN_ENTRY, pushToken).catch(() => undefined);
  const registration = `android:${userKey}:${pushToken}:${language}`;
  if (registration === registered) return;
  const tell = () => registerPushToken(pushToken, sessionToken, language);
  if (await tryThrice(tell, 1200, signal)) registered = registration;
  else if (!signal.aborted) console.warn('Push token sync failed after retries.');
}

/** The token of a real session. The backend knows nothing of those of demonstrations. */
async function readUsableToken() {
  try {
    const token = await readStoredToken();
    return token?.startsWith('demo-token-') ? null : token;
  } catch (error) {
    warnOfFailure('Push token sync could not read auth token:', error);
    return null;
  }
}

async function registerPushToken(token: string, sessionToken: string, language: AppLanguage) {
  try {
    const names = { language, locale: language, language_code: language };
    const body = { token, platform: 'android', ...names };
    const ifLost = { because: 'It is tried three times as it is.' };
    await new Sender().post('/user/push-token', body, { token: sessionToken, ifLost });
    return true;
  } catch (error) {
    warnOfFailure('Push token sync failed:', error);
    return false;
  }
}

/** Waits longer after each try, and gives up when the result is no longer wanted. */
async function tryThrice<T>(attempt: () => Promise<T>, pause: number, signal: AbortSignal) {
  for (let tries = 1; tries <= 3 && !signal.aborted; tries++) {
    const result = await attempt();
    if (result) return result;
    await unlessAborted(signal, new Promise((end) => setTimeout(end, pause * tries)));
  }
  return null;
}
