import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import type { BusinessCategory } from '@/core/records/business';
import { toContentLanguage } from '@/i18n/languages';
import { useLocale } from '@/i18n/LocaleProvider';

import { useMenusCity } from '../cities/menusCity';
import { CategoryAgeGate } from './CategoryAgeGate';
import { categoryRouteParams, isVipSmokersCategory } from './categoryOpening';
import type { HomeCategory } from './homeCategories';

/**
 * Opens a category's businesses, wherever it was tapped. A category for smokers first asks for the
 * age, each time; the screen draws that question, `ageGate`.
 */
export function useCategoryOpening(categories: BusinessCategory[]) {
  const navigation = useNavigation();
  const { locale } = useLocale();
  const city = useMenusCity((state) => state.city);
  const [pending, setPending] = useState<HomeCategory | null>(null);

  function open(category: HomeCategory) {
    const language = toContentLanguage(locale);
    const params = categoryRouteParams(category, { categories, city, language });
    if (params) navigation.navigate('CategoryBusinesses', params);
  }

  function openCategory(category: HomeCategory) {
    if (!isVipSmokersCategory(category)) return open(category);
    setPending(category);
  }

  const ageGate = (
    <CategoryAgeGate
      open={!!pending}
      onCancel={() => setPending(null)}
      onConfirm={() => {
        setPending(null);
        if (pending) open(pending);
      }}
    />
  );
  return { openCategory, ageGate };
}
