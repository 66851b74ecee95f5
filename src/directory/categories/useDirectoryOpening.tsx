/*
 * Decides where a tap on a directory category leads, once the age question for adult categories is
 * answered. The market, a category without children and one with children each take their own way.
 * The caller draws `ageGate`, and can call `prepareCategory` when the finger goes down, before the
 * tap is complete.
 */
import { useNavigation, useRoute } from '@react-navigation/native';

import { openTab } from '@/core/navigation/openTab';
import type { BusinessCategory } from '@/core/records/business';
import type { City } from '@/core/records/city';
import { useLocale } from '@/i18n/LocaleProvider';
import { settings } from '@/platform/settings';

import { useMenuOpening } from '../businesses/useMenuOpening';
import { useAgeGate } from './useAgeGate';

/**
 * Opens a category of the directory, where all businesses are and not only those with a menu: the
 * market's own menu, the categories below it, or the list of its businesses.
 */
export function useDirectoryOpening(cities?: readonly City[]) {
  const navigation = useNavigation();
  const { locale } = useLocale();
  const menu = useMenuOpening();
  const fromDirectory = useRoute().name === 'BusinessesTab';
  const { openWithAge, ageGate } = useAgeGate(isForAdults, (category: BusinessCategory) => {
    const { id, slug, name, has_subcategories } = category;
    // Tested before `has_subcategories`, so that the market opens its menu whatever that flag
    // says.
    if (isMarket(category)) return menu.onPress(settings.marketBusinessId);
    if (!has_subcategories) {
      return openTab(navigation, {
        screen: 'BusinessesTab',
        params: { categoryId: id, cities, fromDirectory },
      });
    }
    // A category without a slug is named by its id here.
    navigation.navigate('Categories', {
      categorySlug: String(slug || id),
      categoryName: name[locale],
      cities,
      fromDirectory,
    });
  });

  // Only the market leads straight to a menu, so for other categories there is nothing to prepare.
  function prepareCategory(category: BusinessCategory) {
    if (isMarket(category)) menu.onPressIn(settings.marketBusinessId);
  }
  return { openCategory: openWithAge, prepareCategory, ageGate };
}

const isForAdults = ({ is_for_adults }: BusinessCategory) => is_for_adults;

const isMarket = ({ slug }: BusinessCategory) => slug === 'market';
