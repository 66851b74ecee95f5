import type { AppLanguage } from './languages';

/** The texts that name the languages of the app, in the order in which they are offered. */
export const LANGUAGE_NAMES = {
  en: 'navigation.english',
  ar: 'navigation.arabic',
  ku: 'navigation.kurdish',
} as const satisfies Record<AppLanguage, string>;

export const LANGUAGES = Object.keys(LANGUAGE_NAMES) as AppLanguage[];
