import { toContentLanguage, type AppLanguage } from '@/i18n/languages';

import type { City, Province } from './city';

/** The name of a city or a province in the app's language. */
export function getCityDisplayName(place: City | Province | null, language: AppLanguage) {
  const names = place?.name_translations;
  return names?.[toContentLanguage(language)] || names?.[language] || place?.name || '';
}

/** The parts of an address that are known, each once: many a city is named like its province. */
export const partsOfPlace = (...parts: (string | undefined)[]) =>
  [...new Set(parts)].filter((part): part is string => !!part);
