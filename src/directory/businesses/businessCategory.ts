/*
 * Looks for the label in the record's own text for the language, then in the name of category,
 * then in cats; with none of them it is ''.
 */
import { getName } from '@/catalogue/items/itemNames';
import { firstText, isRecord, readEach } from '@/core/api/values';
import type { ServerRecord } from '@/core/records/serverRecord';
import type { ContentLanguage } from '@/i18n/languages';

/** What kind of business it is. */
export function getBusinessCategoryLabel(business: ServerRecord, language: ContentLanguage) {
  const { cats, category } = business;
  // The entries of cats wrap their category in a field of their own; the first that holds a record
  // counts.
  const first = readEach(cats, ({ categories }) => categories).find(isRecord);
  return (
    firstText(business[`category_${language}`]) ||
    [category, first]
      .filter(isRecord)
      .map((one) => getName(one, language))
      .find(Boolean) ||
    ''
  );
}
