import { createContext, useContext } from 'react';

import type { Direction } from '@/platform/direction';

/** What the controls have to know of the app's language: its fonts and its direction. */
export const LanguageContext = createContext<{ language: string; direction: Direction }>({
  language: 'en',
  direction: 'ltr',
});

export const useLanguage = () => useContext(LanguageContext);
