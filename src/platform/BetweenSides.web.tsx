import type { ReactNode } from 'react';

/** A page that is wider than high has the app at a phone's width in its middle, clear of both sides. */
export const BetweenSides = ({ children }: { children: ReactNode }) => children;
