import { useIsFocused } from '@react-navigation/native';
import { keepPreviousData, useQuery } from '@tanstack/react-query';

import { useContentLanguage } from '@/i18n/LocaleProvider';

import { homeQueries, type BusinessSearch } from './homeData';

export type BusinessesByCategory = ReturnType<typeof useBusinessesByCategory>;

/**
 * The businesses that a search leaves, by category. While the answer to another text is on its way,
 * those of the former one stay; without a search, all of them are there already.
 */
export function useBusinessesByCategory({ cities = [], query = '' }: BusinessSearch) {
  const language = useContentLanguage();
  const isSearch = cities.length > 0 || query.trim() !== '';
  const rows = useQuery({
    ...homeQueries.categoriesWithBusinesses(language, { cities, query }),
    placeholderData: isSearch ? keepPreviousData : undefined,
    subscribed: useIsFocused(),
  });
  return { isSearch, rows, cities };
}
