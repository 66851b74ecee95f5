/*
 * Finds items to suggest beside the one shown, first among those the app already holds: the items
 * of the categories merged with the list's. Only when none of them is similar does it ask the
 * server for a sample and choose from that, by the same limit.
 */
import { useQuery } from '@tanstack/react-query';

import { listMenuItems } from '@/catalogue/categories/menuCategories';
import { getSimilarMenuItems } from '@/catalogue/items/similarItems';
import { mergeSearchableItems } from '@/catalogue/search/searchIndex';
import type { MenuCategory, MenuItem } from '@/core/records/menuItem';
import { useLocale } from '@/i18n/LocaleProvider';

import { menuSampleQuery } from './menuSearchQuery';

interface Menu {
  businessId: string;
  categories: readonly MenuCategory[];
  /** What the list shows. */
  items: readonly MenuItem[];
  isFashion: boolean;
}

/** What else to look at beside an item. Nothing is looked for while no item is shown. */
export function useSimilarItems(item: MenuItem | null, menu: Menu) {
  const { businessId, categories, items, isFashion } = menu;
  const { locale } = useLocale();
  const limit = isFashion ? 10 : 8;
  const known = item ? mergeSearchableItems([listMenuItems(categories, locale), items]) : [];
  const similar = getSimilarMenuItems(item, known, limit, locale);
  // Being disabled only stops the fetching: a sample that was loaded before is still given from
  // the cache.
  const sample = useQuery({
    ...menuSampleQuery(businessId, locale),
    enabled: !!item && !similar.length,
  });
  return similar.length ? similar : getSimilarMenuItems(item, sample.data, limit, locale);
}
