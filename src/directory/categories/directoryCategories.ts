import { firstText, valueAt } from '@/core/api/records';
import type { BusinessCategory } from '@/core/records/business';
import type { ContentLanguage } from '@/i18n/languages';

import { saysYes } from '../businesses/saysYes';
import { parentOf } from './homeCategories';
import { namesOfCategory, normalizeCategoryKey } from './categoryKeys';

/** The name that the directory gives to a category. */
export const nameOfCategory = (category: BusinessCategory, language: ContentLanguage) =>
  firstText(valueAt(category, `name_translations.${language}`), category.name);

/** The categories that belong to no other. */
export const listRootCategories = (categories: readonly BusinessCategory[]) =>
  categories.filter((category) => !saysYes(parentOf(category)));

/** The categories that are among some others, in their own order. */
export function keepThose(categories: BusinessCategory[], others: readonly BusinessCategory[]) {
  const ids = new Set(others.map(({ id }) => String(id)));
  return categories.filter(({ id }) => ids.has(String(id)));
}

/** Whether the directory asks for the age before it opens a category. */
export const isForAdults = (category: BusinessCategory) =>
  [...namesOfCategory(category), category.key, category.name_en]
    .map(normalizeCategoryKey)
    .some((key) => key.includes('vip') && /smok(e|ing)/.test(key));
