import type { RootParams } from '@/core/navigation/routes';
import type { BusinessCategory } from '@/core/records/business';
import { isForSmokers } from '@/core/records/categoryKey';
import type { City } from '@/core/records/city';
import type { AppLanguage } from '@/i18n/languages';

import { matchKeysOf } from './categoryKeys';
import { getDisplayCategoryLabel } from './categoryLabels';
import type { HomeCategory } from './homeCategories';

/** Whether a category is for smokers, who have to be over 21. */
export const isVipSmokersCategory = (category: BusinessCategory) => isForSmokers(category.names);

interface Surroundings {
  /** All categories that the server knows. */
  categories: BusinessCategory[];
  city: City | null;
  language: AppLanguage;
}

/** What the list of a category's businesses is told; nothing for a category that isn't real. */
export function categoryRouteParams(
  tapped: HomeCategory,
  { categories, city, language }: Surroundings,
): RootParams['CategoryBusinesses'] | undefined {
  const category: HomeCategory | undefined = tapped._isHomeCategoryFallback
    ? findRealCategoryForFallback(tapped, categories)
    : tapped;
  if (!category?.id) return undefined;
  const { id, slug, _mergedCafeCategoryId: cafeId } = category;
  return {
    categoryId: cafeId ? `${id},${cafeId}` : id,
    categoryName: getDisplayCategoryLabel(category, language),
    categorySlug: slug || undefined,
    category,
    selectedCity: city ?? undefined,
  };
}

function findRealCategoryForFallback(fallback: HomeCategory, categories: BusinessCategory[]) {
  const names = matchKeysOf(fallback.names);
  return categories.find(
    (category) => category.id && [...matchKeysOf(category.names)].some((key) => names.has(key)),
  );
}
