import { restoreKeptAnswers } from '@/core/api/keptAnswers';
import { queryClient } from '@/core/api/queryClient';
import { restoreMenusCity } from '@/directory/cities/cityChoice';
import { prefetchHomeData } from '@/directory/home/homeData';
import type { ContentLanguage } from '@/i18n/languages';

import { menusQueries } from './menusData';

/**
 * Loads what the first tab shows, and then what the other opening screens do. The app's start waits
 * until the first tab has something to draw, from the last run or from the server. Never rejects.
 */
export async function warmHomeDataCache(language: ContentLanguage) {
  const [city] = await Promise.all([restoreMenusCity(), restoreKeptAnswers()]);
  const categories = menusQueries.categories(language);
  const loads = [
    queryClient.prefetchQuery(categories),
    queryClient.prefetchQuery(menusQueries.slides(language)),
  ];
  void queryClient.prefetchQuery(menusQueries.businesses(language, city));
  void prefetchHomeData(language);
  if (!queryClient.getQueryData(categories.queryKey)) await Promise.all(loads);
}
