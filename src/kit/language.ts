import { createContext, useContext } from 'react';

import type { Direction } from '@/platform/direction';

/** What controls say by themselves, mostly to screen readers. */
const WORDS = {
  back: 'Back',
  checkConnection: 'Check your connection and try again.',
  clear: 'Clear',
  close: 'Close',
  refresh: 'Refresh',
  retry: 'Retry',
  search: 'Search',
};
export type ControlWords = typeof WORDS;

/** What the controls have to know of the app's language: its fonts, its direction, a few words. */
export const LanguageContext = createContext<{
  language: string;
  direction: Direction;
  words?: ControlWords;
}>({ language: 'en', direction: 'ltr' });

export const useLanguage = () => useContext(LanguageContext);
export const useWords = () => useContext(LanguageContext).words ?? WORDS;
