import { getName } from '@/catalogue/items/itemNames';
import { firstText, isRecord } from '@/core/api/values';
import type { ServerRecord } from '@/core/records/serverRecord';
import type { ContentLanguage } from '@/i18n/languages';

/** In which city a business is. The server names it in several languages, or in one. */
export const getBusinessCity = ({ city_name, city }: ServerRecord, language: ContentLanguage) =>
  [city_name, city]
    .map((place) => (isRecord(place) ? getName(place, language) : firstText(place)))
    .find(Boolean) ?? '';
