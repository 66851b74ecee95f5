import { toContentLanguage, type AppLanguage } from '@/i18n/languages';

import type { City, Province } from './city';

/** The name of a city or a province in the app's language. */
export function getCityDisplayName(place: City | Province | null, language: AppLanguage) {
  const names = place?.name_translations;
  return names?.[toContentLanguage(language)] || names?.[language] || place?.name || '';
}
