import { createContext, useContext, type ReactNode } from 'react';

const Lock = createContext(false);

/**
 * What stands in here can be read but not changed, such as a form whose values are on their way. A
 * button that is busy still feels taps.
 */
export const Locked = ({ when, children }: { when: boolean; children: ReactNode }) => (
  <Lock value={when}>{children}</Lock>
);

export const useIsLocked = () => useContext(Lock);
