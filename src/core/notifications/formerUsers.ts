import { endSession } from '@/core/api/accountApi';
import { answerOf } from '@/core/api/answerOf';
import { deviceNotifications } from '@/platform/notifications';
import { secureStore } from '@/platform/secureStore';

import { deletePushToken } from './notificationsApi';
import { warnOfFailure } from './warnOfFailure';

/** Somebody who has signed out, of which the backend hasn't heard yet. */
interface FormerUser {
  /** Where their messages go; nothing once they have ended. */
  pushToken: string | null;
  /** The session that has ended on this device: only it can end the messages, and itself. */
  sessionToken: string | null;
}

const FORMER_USERS_ENTRY = 'push_for_former_users';

/** Keeps in mind what has to end, whatever becomes of the app meanwhile. */
export const noteFormerUser = async (user: FormerUser) =>
  writeFormerUsers([...(await readFormerUsers()), user]);

export const hasFormerUsers = async () => (await readFormerUsers()).length > 0;

/**
 * Ends the messages of all who have signed out, and then their sessions. False when some of the
 * messages may still come.
 */
export async function endFormerUsers() {
  const users = await readFormerUsers();
  if (!users.length) return true;
  const left: FormerUser[] = [];
  for (const user of users) {
    const pushToken = (await endPush(user)) ? null : user.pushToken;
    const isDone = !pushToken && (await endOldSession(user));
    if (!isDone) left.push({ ...user, pushToken });
  }
  await writeFormerUsers(left);
  return left.every(({ pushToken }) => !pushToken);
}

/** Until the backend has been told, the device itself stops the messages. Both take a network. */
async function endPush({ pushToken, sessionToken }: FormerUser) {
  if (!pushToken) return true;
  const answer = sessionToken ? await deletePushToken(pushToken, sessionToken) : 'refused';
  if (answer === 'deleted') return true;
  try {
    await deviceNotifications.stopPush();
    // A session that is refused can't tell the backend later either.
    return answer === 'refused';
  } catch (error) {
    warnOfFailure('Push messages for the former user could not be stopped:', error);
    return false;
  }
}

async function endOldSession({ sessionToken }: FormerUser) {
  try {
    if (sessionToken) await endSession(sessionToken);
    return true;
  } catch (error) {
    // A session that the backend doesn't know has ended.
    if ((answerOf(error)?.status ?? 500) < 500) return true;
    warnOfFailure('Logout API error:', error);
    return false;
  }
}

/** A store that can't be read holds nobody up for good. */
async function readFormerUsers(): Promise<FormerUser[]> {
  try {
    return JSON.parse((await secureStore.get(FORMER_USERS_ENTRY)) ?? '[]');
  } catch {
    return [];
  }
}

const writeFormerUsers = (users: FormerUser[]) =>
  users.length
    ? secureStore.set(FORMER_USERS_ENTRY, JSON.stringify(users))
    : secureStore.remove(FORMER_USERS_ENTRY);
