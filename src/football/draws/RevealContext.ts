import { createContext, useContext } from 'react';

import type { useReveals } from './useReveals';

type Reveals = ReturnType<typeof useReveals>;

interface Value extends Pick<Reveals, 'openMatchReveal' | 'openFinalDrawReveal'> {
  /** The match whose draw is being shown. */
  matchId: number | null;
  isFinalOpen: boolean;
}

/** For the draws in the list: only they are drawn anew when a reveal opens or closes. */
export const RevealContext = createContext<Value | null>(null);
export const useOpenReveals = () => useContext(RevealContext)!;
