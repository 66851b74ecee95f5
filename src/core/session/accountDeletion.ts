import { deleteAccount } from '@/core/api/accountApi';
import { answerOf } from '@/core/api/answerOf';
import { openEntry } from '@/platform/deviceEntry';
import { keyValueStore } from '@/platform/keyValueStore';

/** Whose account may be gone though nobody has heard of it: the answer was lost, or the app ended. */
const unanswered = openEntry(keyValueStore, 'unanswered_deletion');

/** Deletes the signed-in user's account on the server. Rejects when it doesn't, or nobody knows. */
export async function deleteAccountOf(userKey: string) {
  await unanswered.set(userKey).catch(() => undefined);
  try {
    await deleteAccount();
  } catch (error) {
    // A server that broke can have done so after the deletion.
    if ((answerOf(error)?.status ?? 500) < 500) await noteAccountLives();
    throw error;
  }
}

/** Whose account is gone, as far as this device knows, when the server refuses its session. */
export const readUnansweredDeletion = () => unanswered.get().catch(() => null);

export const noteAccountLives = () => unanswered.remove().catch(() => undefined);
