/*
 * Builds a `Localized` by asking `read` once for each language.
 */
import type { Localized } from './localized';

export const readLocalized = (read: (language: keyof Localized) => string): Localized => ({
  en: read('en'),
  ar: read('ar'),
  ku: read('ku'),
});
