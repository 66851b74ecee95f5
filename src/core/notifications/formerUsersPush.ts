import { deviceNotifications } from '@/platform/notifications';
import { secureStore } from '@/platform/secureStore';

import { deletePushToken } from './notificationsApi';
import { warnOfFailure } from './warnOfFailure';

/** Somebody who has signed out, but whose messages the backend still sends to this device. */
interface FormerUser {
  pushToken: string;
  /** The session that has ended on this device: only it can end the messages. */
  sessionToken: string | null;
}

const FORMER_USERS_ENTRY = 'push_for_former_users';

/** Keeps in mind that somebody's messages have to end, whatever becomes of the app meanwhile. */
export const noteFormerUser = async (user: FormerUser) =>
  writeFormerUsers([...(await readFormerUsers()), user]);

export const hasFormerUsers = async () => (await readFormerUsers()).length > 0;

/** Ends the messages of all who have signed out; false when some of them may still come. */
export async function endFormerUsersPush() {
  const users = await readFormerUsers();
  if (!users.length) return true;
  const left: FormerUser[] = [];
  for (const user of users) if (!(await endPush(user))) left.push(user);
  await writeFormerUsers(left);
  return !left.length;
}

/** Until the backend has been told, the device itself stops the messages. Both take a network. */
async function endPush({ pushToken, sessionToken }: FormerUser) {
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
