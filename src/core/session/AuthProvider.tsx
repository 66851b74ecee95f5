import { createContext, useContext, useEffect, useState, type ReactNode } from 'react';

import { onForeground } from '@/platform/appState';

import { createSession } from './session';
import { getUserKey, type SessionUser } from './sessionCheck';
import { onSessionDoubt } from './sessionDoubts';
import { useUserStore } from './useUserStore';

interface AuthValue extends Omit<ReturnType<typeof createSession>, 'checkAtStart'> {
  user: SessionUser | null;
  /** Nobody is signed in. While the backend is out of reach, a stored session may still be good. */
  isGuest: boolean;
  /** True until the first check of the stored session has ended. */
  loading: boolean;
}

const AuthContext = createContext<AuthValue | null>(null);

export function AuthProvider({ children }: { children: ReactNode }) {
  // Android can begin the screens anew while the rest of the app lives on, such as a sign-out.
  const record = useUserStore((store) => store.user);
  const user = getUserKey(record) ? record : null;
  const isGuest = !user && record !== useUserStore.getInitialState().user;
  const [loading, setLoading] = useState(true);
  const [{ checkAtStart, ...actions }] = useState(() =>
    createSession({
      onLoading: setLoading,
      onUser: (next) => useUserStore.getState().setUser(next ?? {}),
    }),
  );
  useEffect(checkAtStart, [checkAtStart]);

  // A backend that was out of reach at the start would leave a signed-in user a guest for the run.
  const { refreshUser } = actions;
  useEffect(() => {
    if (!user) return onForeground(() => refreshUser({ silent: true }));
  }, [user, refreshUser]);

  // A session can end during the run, and the backend be reached again. Any request may be the first
  // to hear of it.
  useEffect(() => onSessionDoubt(() => refreshUser({ silent: true })), [refreshUser]);

  return <AuthContext value={{ user, isGuest, loading, ...actions }}>{children}</AuthContext>;
}

export function useAuth() {
  const value = useContext(AuthContext);
  if (!value) throw new Error('useAuth must be used within AuthProvider');
  return value;
}
