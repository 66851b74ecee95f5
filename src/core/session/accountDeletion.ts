import { deleteAccount } from '@/core/api/accountApi';
import { answerOf } from '@/core/api/answerOf';
import type { Sender } from '@/core/api/sender';
import { forgetPerson } from '@/platform/clearDevice';
import { openEntry } from '@/platform/deviceEntry';
import { keyValueStore } from '@/platform/keyValueStore';

import { getUserKey, type SessionUser } from './sessionCheck';
import { readUserKey } from './useUserStore';

/** Whose account is gone, or may be though nobody has heard of it. It stays until they are forgotten. */
const deleted = openEntry(keyValueStore, 'deleted_user');
const readDeletedUser = () => deleted.get().catch(() => null);

/** Deletes the signed-in user's account on the server. Rejects when it doesn't, or nobody knows. */
export async function deleteOwnAccount(by: Sender) {
  const userKey = readUserKey();
  if (!userKey) throw new Error('Nobody is signed in');
  const mayBeGone = (await readDeletedUser()) === userKey;
  await deleted.set(userKey).catch(() => undefined);
  try {
    await deleteAccount(by);
  } catch (error) {
    const status = answerOf(error)?.status;
    // The account's session went with it when it was deleted before.
    if (mayBeGone && status === 401) return;
    // Who they are can have been asked before, and answered since.
    await (status ? deleted.remove() : deleted.set(userKey));
    throw error;
  }
}

/** Their session is good, so the account is there. */
export async function noteAccountLives(user: SessionUser | null) {
  if ((await readDeletedUser()) === getUserKey(user)) await deleted.remove();
}

/** Clears the phone of whose account may be gone, once they have left it. Tells whether it was anybody's. */
export async function forgetDeletedUser() {
  const userKey = await readDeletedUser();
  if (!userKey) return false;
  await forgetPerson(userKey);
  await deleted.remove();
  return true;
}
