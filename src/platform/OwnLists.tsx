import type { ReactNode } from 'react';

/**
 * What a window holds. A phone's windows let the lists in them scroll by themselves, although the
 * window was opened from within a list.
 */
export const OwnLists = ({ children }: { children: ReactNode }) => children;
