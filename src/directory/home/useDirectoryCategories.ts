import { useIsFocused } from '@react-navigation/native';
import { queryOptions, useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';

import { toContentLanguage, type AppLanguage } from '@/i18n/languages';
import { useLocale } from '@/i18n/LocaleProvider';

import { buildHomeCategoryFallbackItems } from '../categories/homeCategories';
import { persistHomeCategories, restoreHomeCategories } from '../categories/homeCategoriesCopy';
import { homeQueries } from './homeData';

/** The pauses before the second and the third try. */
const PAUSES_MS = [600, 1200];

/**
 * The categories of the directory. Those that the device has kept stand in until the server's are
 * there, and without any, those that the app knows itself.
 */
export function useDirectoryCategories() {
  const { locale } = useLocale();
  const served = useQuery({
    ...homeQueries.categories(toContentLanguage(locale)),
    retry: PAUSES_MS.length,
    retryDelay: (failures) => PAUSES_MS[failures]!,
    subscribed: useIsFocused(),
  });
  const kept = useQuery({ ...keptCategoriesQuery(locale), enabled: !served.data });
  useEffect(() => {
    if (served.data) void persistHomeCategories(locale, served.data);
  }, [served.data, locale]);

  const known = served.data ?? (kept.data?.length ? kept.data : undefined);
  return {
    categories: known ?? FALLBACKS,
    isKnown: !!known,
    isLoading: !known && served.isPending,
  };
}

const FALLBACKS = buildHomeCategoryFallbackItems();

const keptCategoriesQuery = (language: AppLanguage) =>
  queryOptions({
    queryKey: ['kept-categories', language],
    queryFn: () => restoreHomeCategories(language),
    staleTime: Infinity,
  });
