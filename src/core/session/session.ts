import { forgetSession } from '@/platform/clearDevice';

import { forgetDeletedUser, noteAccountLives } from './accountDeletion';
import { isAccountDeleted } from './deviceMarks';
import {
  loadSessionUser,
  SESSION_ANONYMOUS,
  SESSION_UNAUTHORIZED,
  SESSION_UNREACHABLE,
  type SessionUser,
} from './sessionCheck';
import { endSessionDoubt } from './sessionDoubts';
import { hasStoredToken, readSessionToken, removeSession, saveSession } from './sessionToken';
import { formerMessages, runSignOutCleanups } from './signOutCleanup';
import { watchHolder } from './holder';

interface Listener {
  onUser: (user: SessionUser | null) => void;
  onLoading: (loading: boolean) => void;
}

/** How long the start waits before it asks an unreachable backend again. */
const RETRY_DELAYS_MS = [2000, 5000];

/** Signs in, signs out and checks the stored session, and tells the listener who is signed in. */
export function createSession({ onUser, onLoading }: Listener) {
  /** Checks the session again; gives the user, or null when nobody is known to be signed in. */
  async function refreshUser({ silent = false } = {}) {
    const hasLeft = watchHolder();
    if (!silent) onLoading(true);
    try {
      const { status, user } = await loadSessionUser();
      const unreachable = status === SESSION_UNREACHABLE;
      if (status !== SESSION_UNAUTHORIZED) endSessionDoubt({ unreachable });
      // The answer is about a session that has ended meanwhile, or nobody knows.
      if (hasLeft() || unreachable) return null;
      if (status === SESSION_UNAUTHORIZED) {
        await logout();
        return null;
      }
      if (status === SESSION_ANONYMOUS) void forgetDeletedUser();
      else void noteAccountLives(user);
      onUser(user);
      return user;
    } finally {
      if (!silent) onLoading(false);
    }
  }

  async function login(token: string, user: SessionUser) {
    if (user.phone) await isAccountDeleted(user.phone);
    await saveSession(token);
    onUser(user);
  }

  /**
   * Ends the session on this phone at once, since the app can be closed right after. What takes a
   * network goes on by itself, and the mark for the next start is there before.
   */
  async function logout() {
    const hasLeft = watchHolder();
    const token = await readSessionToken();
    await formerMessages.set('yes').catch(() => undefined);
    if (hasLeft()) return;
    const cleanedUp = runSignOutCleanups(token);
    const removed = removeSession();
    const hasNext = watchHolder();
    onUser(null);
    await removed;
    void cleanedUp.then(async () => {
      // No screen of theirs writes any more.
      if (!(await forgetDeletedUser()) && !hasNext()) await forgetSession();
    });
  }

  /** The check at the app's start. It gives an unreachable backend two more chances. */
  function checkAtStart() {
    const hasLeft = watchHolder();
    let stopped = false;
    let timer: ReturnType<typeof setTimeout>;
    async function check(attempt: number) {
      const found = await refreshUser({ silent: attempt > 0 });
      const delay = RETRY_DELAYS_MS[attempt];
      if (found || stopped || hasLeft() || !delay || !(await hasStoredToken())) return;
      timer = setTimeout(check, delay, attempt + 1);
    }
    check(0);
    return () => {
      stopped = true;
      clearTimeout(timer);
    };
  }

  return { refreshUser, loadUser: refreshUser, login, logout, checkAtStart };
}
