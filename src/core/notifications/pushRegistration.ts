import { postData } from '@/core/api/http';
import { readStoredToken } from '@/core/session/sessionToken';
import type { AppLanguage } from '@/i18n/languages';
import { keyValueStore } from '@/platform/keyValueStore';
import { deviceNotifications } from '@/platform/notifications';

import { getDevicePushToken } from './devicePushToken';
import { deletePushToken } from './notificationsApi';
import { warnOfFailure } from './warnOfFailure';

interface Wish {
  userKey: string;
  /** The backend writes its messages in this language. */
  language: AppLanguage;
  onPushToken: (pushToken: string) => void;
}

const PUSH_TOKEN_ENTRY = 'push_token';
/** Is there while messages for somebody who has signed out may still come. */
const FORMER_USER_ENTRY = 'push_for_former_user';

let latest: Wish | null = null;
/** What the backend was told last for the user who is signed in. */
let registered = '';
let queue: Promise<unknown> = Promise.resolve();

/**
 * Registers this device for a user's push messages, or for nobody's. One registration runs at a
 * time. A newer wish ends it early and is carried out next.
 */
export function syncPushToken(wish: Wish | null) {
  latest = wish;
  return enqueue(async () => {
    if (!wish) registered = '';
    await stopFormerUsersPush();
    if (wish) await register(wish);
  });
}

/**
 * Ends the messages for a user who signs out. When the backend can't be told, the device itself
 * has to stop them, or the next person would read them. Without a network, neither can be done
 * before the next sync.
 */
export function forgetDevice(sessionToken: string | null) {
  latest = null;
  return enqueue(async () => {
    registered = '';
    const pushToken = await keyValueStore.get(PUSH_TOKEN_ENTRY);
    if (!pushToken) return;
    await keyValueStore.set(FORMER_USER_ENTRY, 'yes');
    if (sessionToken && (await deletePushToken(pushToken, sessionToken))) {
      await keyValueStore.remove(FORMER_USER_ENTRY);
    } else {
      await stopFormerUsersPush();
    }
  });
}

async function stopFormerUsersPush() {
  try {
    if (!(await keyValueStore.get(FORMER_USER_ENTRY))) return;
    await deviceNotifications.stopPush();
    await keyValueStore.remove(FORMER_USER_ENTRY);
  } catch (error) {
    warnOfFailure('Push messages for the former user could not be stopped:', error);
  }
}

function enqueue(step: () => Promise<void>) {
  queue = queue.then(step).catch((error) => {
    warnOfFailure('Push registration flow failed:', error);
  });
  return queue;
}

async function register(wish: Wish) {
  const { userKey, language, onPushToken } = wish;
  const isLatest = () => wish === latest;

  const sessionToken = await tryThrice(readUsableToken, 500, isLatest);
  if (!isLatest()) return;
  if (!sessionToken) {
    console.warn('Push token sync stopped: auth token was not ready after login.');
    return;
  }
  const pushToken = await getDevicePushToken();
  if (!pushToken || !isLatest()) return;

  onPushToken(pushToken);
  await keyValueStore.set(PUSH_TOKEN_ENTRY, pushToken).catch(() => undefined);
  const registration = `android:${userKey}:${pushToken}:${language}`;
  if (registration === registered) return;
  const tell = () => registerPushToken(pushToken, sessionToken, language);
  if (await tryThrice(tell, 1200, isLatest)) registered = registration;
  else if (isLatest()) console.warn('Push token sync failed after retries.');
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
    await postData('/user/push-token', body, { token: sessionToken });
    return true;
  } catch (error) {
    warnOfFailure('Push token sync failed:', error);
    return false;
  }
}

/** Waits longer after each try, and gives up when the result is no longer wanted. */
async function tryThrice<T>(attempt: () => Promise<T>, pause: number, isWanted: () => boolean) {
  for (let tries = 1; tries <= 3 && isWanted(); tries++) {
    const result = await attempt();
    if (result) return result;
    await new Promise((resolve) => setTimeout(resolve, pause * tries));
  }
  return null;
}
