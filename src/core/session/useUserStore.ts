import { create } from 'zustand';

import { getUserKey, type SessionUser } from './sessionCheck';

interface UserStore {
  /** The signed-in user; an empty record without one. */
  user: SessionUser;
  loading: Record<string, unknown>;
  setUser: (user: SessionUser) => void;
  setLoading: (loading: Record<string, unknown>) => void;
}

/** The signed-in user for code that runs outside of components. */
export const useUserStore = create<UserStore>((set) => ({
  user: {},
  loading: {},
  setUser: (user) => set({ user }),
  setLoading: (loading) => set({ loading }),
}));

/** Their key; null for nobody. */
export const readUserKey = () => getUserKey(useUserStore.getState().user);
