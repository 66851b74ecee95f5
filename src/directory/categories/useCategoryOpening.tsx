/*
 * Takes a tapped category through the age question, if it is one for smokers, and then to the list
 * of its businesses. The route's parameters are built only after that, from the category, the
 * given list, the city and the language. The caller must draw `ageGate`, or a restricted tap shows
 * nothing.
 */
import { useNavigation } from '@react-navigation/native';

import type { BusinessCategory } from '@/core/records/business';
import { useLocale } from '@/i18n/LocaleProvider';

import { useMenusCity } from '../cities/menusCity';
import { categoryRouteParams, isVipSmokersCategory } from './categoryOpening';
import type { HomeCategory } from './homeCategories';
import { useAgeGate } from './useAgeGate';

/** Opens the menus of a category's businesses, wherever it was tapped. */
export function useCategoryOpening(categories: BusinessCategory[]) {
  const navigation = useNavigation();
  const { locale } = useLocale();
  const city = useMenusCity((state) => state.city);
  const { openWithAge, ageGate } = useAgeGate(isVipSmokersCategory, (category: HomeCategory) => {
    const params = categoryRouteParams(category, { categories, city, language: locale });
    // Without parameters the tap leads nowhere.
    if (params) navigation.navigate('CategoryBusinesses', params);
  });
  return { openCategory: openWithAge, ageGate };
}
