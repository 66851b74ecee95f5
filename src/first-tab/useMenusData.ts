import { useIsFocused } from '@react-navigation/native';
import { keepPreviousData, useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';

import { provincesQuery } from '@/core/api/provinces';
import { retryFailed } from '@/core/api/queryClient';
import { buildMenusHomeCategories } from '@/directory/categories/homeCategories';
import { restoreMenusCity, settleMenusCity } from '@/directory/cities/cityChoice';
import { useMenusCity } from '@/directory/cities/menusCity';
import { homeQueries } from '@/directory/home/homeData';
import { toContentLanguage } from '@/i18n/languages';
import { useLocale } from '@/i18n/LocaleProvider';

import { menusQueries } from './menusData';

const NO_COUNTS = { byId: {}, byKey: {} };

/** What the first tab shows of the chosen city. It is looked after while the tab is in front. */
export function useMenusData() {
  const subscribed = useIsFocused();
  const { locale } = useLocale();
  const language = toContentLanguage(locale);
  const { city, restored } = useMenusCity();
  useEffect(() => void restoreMenusCity(), []);

  const menus = useQuery({
    ...menusQueries.categories(language),
    placeholderData: keepPreviousData,
    subscribed,
  });
  // The directory's own categories stand in for those that can't be loaded.
  const directory = useQuery({ ...homeQueries.categories(language), subscribed });
  const found = useQuery({
    ...menusQueries.businesses(language, city),
    placeholderData: keepPreviousData,
    enabled: restored,
    subscribed,
  });
  const slides = useQuery({ ...menusQueries.slides(language), subscribed });
  useProvinces(subscribed && !found.isLoading);

  // A former city's businesses stand in for the counts, but aren't shown as this one's.
  const isLoading = !restored || found.isLoading || found.isPlaceholderData;
  const businessesFailed = found.isError && !found.data;
  const categories = menus.data ?? directory.data ?? [];
  const counts = found.data?.counts ?? NO_COUNTS;
  const { hero, chips } = buildMenusHomeCategories({ categories, counts, language: locale });
  return {
    city,
    categories,
    hero,
    chips,
    slides: slides.data ?? [],
    businesses: isLoading ? undefined : (found.data?.businesses ?? []),
    ready: !menus.isLoading && restored && !found.isLoading,
    /** Something couldn't be loaded. What the page holds stays. */
    failed: (menus.isError || found.isError) && !businessesFailed,
    /** Nobody knows which businesses the city has. */
    businessesFailed,
    retry: retryFailed,
  };
}

/** The served cities are asked for once the tab has what it shows. */
function useProvinces(enabled: boolean) {
  const { data } = useQuery({ ...provincesQuery, enabled });
  useEffect(() => {
    if (data) void settleMenusCity(data);
  }, [data]);
}
