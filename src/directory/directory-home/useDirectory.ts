import { useInfiniteQuery } from '@tanstack/react-query';
import { startTransition, useEffect, useState } from 'react';

import { joinPages } from '@/core/api/pages';
import type { Business, BusinessCategory, CategoryWithBusinesses } from '@/core/records/business';
import type { City } from '@/core/records/city';
import { useContentLanguage } from '@/i18n/LocaleProvider';

import { dedupeBusinessList } from '../businesses/businessLists';
import { popularBusinessesQuery } from '../businesses/popularBusinesses';
import { keepThose } from '../categories/directoryCategories';
import { useBusinessesByCategory } from '../home/useBusinessesByCategory';
import { useDirectoryCategories } from '../home/useDirectoryCategories';
import { filterAndRankSearch, prepareSearch } from '../search/multilingualSearch';
import { rankDirectory } from './rankDirectory';

const MOST_SLIDERS = 6;

/** How many are in sight. The others would hold up what a letter finds. */
const FIRST_SLIDERS = 2;
const PAUSE_MS = 400;

/** A row of the page: a category's businesses, or two businesses beside each other. */
export type DirectoryPart = { category: CategoryWithBusinesses } | { businesses: Business[] };

/** The businesses of some cities, or of all. The server knows the cities, and the device the text. */
export function useDirectory(cities: readonly City[], query: string) {
  const { rows } = useBusinessesByCategory({ cities });
  const { categories, isLoading } = useDirectoryCategories();
  const popular = usePopularBusinesses(!cities.length && rows.data?.length === 0);

  const served = rows.data ?? [];
  const searchable = listSearchable(served, popular.businesses, categories);
  useEffect(() => prepareSearch(searchable), [searchable]);

  const isTyping = useIsTyping(query);
  const inCities = cities.length && rows.data ? keepThose(categories, served) : categories;
  const found = rankDirectory({ categories: inCities, rows: served }, query);
  const parts: DirectoryPart[] = popular.isShown
    ? inPairs(filterAndRankSearch(popular.businesses, query))
    : found.rows
        .slice(0, isTyping ? FIRST_SLIDERS : MOST_SLIDERS)
        .map((category) => ({ category }));
  return {
    rows,
    popular,
    parts,
    /** Nothing while they are loading. */
    categories: isLoading ? undefined : found.categories,
    searchable,
  };
}

/** Whether a text has changed just now. */
function useIsTyping(query: string) {
  const [settled, setSettled] = useState(query);
  useEffect(() => {
    const timer = setTimeout(() => startTransition(() => setSettled(query)), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [query]);
  return query !== settled;
}

/** They stand in while no category has businesses. */
function usePopularBusinesses(isShown: boolean) {
  const language = useContentLanguage();
  const list = useInfiniteQuery({ ...popularBusinessesQuery(language), enabled: isShown });
  const businesses = isShown ? joinPages(list.data?.pages, ({ id }) => id) : NONE;
  return { isShown, list, businesses };
}

const NONE: Business[] = [];

const listSearchable = (
  rows: readonly CategoryWithBusinesses[],
  popular: readonly Business[],
  categories: readonly BusinessCategory[],
) => [
  ...dedupeBusinessList([...popular, ...rows.flatMap(({ businesses }) => businesses ?? [])]),
  ...categories,
];

const inPairs = (businesses: readonly Business[]) =>
  businesses.flatMap((_, i) => (i % 2 ? [] : [{ businesses: businesses.slice(i, i + 2) }]));
