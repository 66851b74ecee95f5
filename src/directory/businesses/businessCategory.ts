import { getName } from '@/catalogue/items/itemNames';
import { firstText, isRecord } from '@/core/api/records';
import type { Business } from '@/core/records/business';
import type { ContentLanguage } from '@/i18n/languages';

/** What kind of business it is. */
export function getBusinessCategoryLabel(business: Business, language: ContentLanguage) {
  const { cats, category } = business;
  const first = Array.isArray(cats) && isRecord(cats[0]) ? cats[0].categories : undefined;
  return (
    firstText(business[`category_${language}`]) ||
    [category, first]
      .filter(isRecord)
      .map((one) => getName(one, language))
      .find(Boolean) ||
    ''
  );
}
