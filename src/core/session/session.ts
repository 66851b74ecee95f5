import { forgetPerson, forgetSession } from '@/platform/clearDevice';

import { deleteAccountOf, noteAccountLives, readUnansweredDeletion } from './accountDeletion';
import { isAccountDeleted } from './deviceMarks';
import {
  loadSessionUser,
  SESSION_UNAUTHORIZED,
  SESSION_UNREACHABLE,
  type SessionUser,
} from './sessionCheck';
import { endSessionDoubt } from './sessionDoubts';
import { hasStoredToken, readSessionToken, removeSession, saveSession } from './sessionToken';
import { runSignOutCleanups } from './signOutCleanup';
import { readUserKey } from './useUserStore';
import { noteSignOut } from './watchHolder';

interface Listener {
  onUser: (user: SessionUser | null) => void;
  onLoading: (loading: boolean) => void;
}

/** How long the start waits before it asks an unreachable backend again. */
const RETRY_DELAYS_MS = [2000, 5000];

/** Signs in, signs out and checks the stored session, and tells the listener who is signed in. */
export function createSession({ onUser, onLoading }: Listener) {
  // Counts sign-ins and sign-outs, so that a slower answer to an earlier question is known as old.
  let changes = 0;

  /** Checks the session again; gives the user, or null when nobody is known to be signed in. */
  async function refreshUser({ silent = false } = {}) {
    const asked = changes;
    if (!silent) onLoading(true);
    try {
      const check = await loadSessionUser();
      const refused = check.status === SESSION_UNAUTHORIZED;
      const deletedUser = refused ? await readUnansweredDeletion() : null;
      const stored = await readSessionToken();
      // The store takes its time, so whoever signed in meanwhile is looked for after it.
      const outdated = check.token !== stored || changes !== asked;
      const unreachable = check.status === SESSION_UNREACHABLE;
      if (!refused) endSessionDoubt({ unreachable });
      if (outdated || unreachable) return null;
      if (!refused) {
        void noteAccountLives();
        onUser(check.user);
        return check.user;
      }
      const clearingUp = runSignOutCleanups(check.token);
      onUser(null);
      await removeSession();
      void clearingUp.then(() => clearDevice(asked, deletedUser));
      return null;
    } finally {
      if (!silent) onLoading(false);
    }
  }

  async function login(token: string, user: SessionUser) {
    changes++;
    if (user.phone) await isAccountDeleted(user.phone);
    await saveSession(token);
    onUser(user);
  }

  const logout = () => leave(null);

  /** Deletes the account, and with it all that the device keeps of its owner. */
  async function deleteAccount() {
    const deletedUser = readUserKey();
    if (!deletedUser) throw new Error('Nobody is signed in');
    const asked = changes;
    await deleteAccountOf(deletedUser);
    // Somebody else may have signed in by then, and stays.
    await (changes === asked ? leave(deletedUser) : forgetPerson(deletedUser));
  }

  async function leave(deleted: string | null) {
    const change = ++changes;
    noteSignOut();
    const token = await readSessionToken();
    // Afterwards nobody could ask any more whether the account is gone. Its owner wanted that.
    const deletedUser = deleted ?? (await readUnansweredDeletion());
    await runSignOutCleanups(token);
    const stored = await readSessionToken();
    // Somebody may have signed in while the clean-ups ran.
    if (changes === change) {
      onUser(null);
      // Another token belongs to somebody whose sign-in hasn't come to its end yet.
      if (!token || stored === token) await removeSession();
    }
    await clearDevice(change, deletedUser);
  }

  /** Clears what is left, now that no screen of the user writes any more. */
  async function clearDevice(change: number, deletedUser: string | null) {
    if (deletedUser) await forgetPerson(deletedUser);
    else if (changes === change) await forgetSession();
  }

  /** The check at the app's start. It gives an unreachable backend two more chances. */
  function checkAtStart() {
    let stopped = false;
    let timer: ReturnType<typeof setTimeout>;
    async function check(attempt: number) {
      const found = await refreshUser({ silent: attempt > 0 });
      const delay = RETRY_DELAYS_MS[attempt];
      if (found || stopped || changes > 0 || !delay || !(await hasStoredToken())) return;
      timer = setTimeout(check, delay, attempt + 1);
    }
    check(0);
    return () => {
      stopped = true;
      clearTimeout(timer);
    };
  }

  return { refreshUser, loadUser: refreshUser, login, logout, deleteAccount, checkAtStart };
}
