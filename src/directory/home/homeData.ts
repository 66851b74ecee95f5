import { queryOptions } from '@tanstack/react-query';

import { BackendError } from '@/core/api/BackendError';
import {
  fetchCategoriesWithBusinesses,
  fetchDirectoryCategories,
  fetchSlides,
  getAllStories,
} from '@/core/api/directoryApi';
import {
  fetchHomeDiscountMenuBusinesses,
  fetchHomeSpecialMenuBusinesses,
} from '@/core/api/menuApi';
import { queryClient } from '@/core/api/queryClient';
import { extractApiList } from '@/core/api/values';
import type {
  Business,
  BusinessCategory,
  CategoryWithBusinesses,
  HomeSlide,
} from '@/core/records/business';
import type { City } from '@/core/records/city';
import type { ContentLanguage } from '@/i18n/languages';

import { dedupeBusinessList } from '../businesses/businessLists';
import { readBusinessStories, type BusinessStory } from '../stories/stories';
import {
  filterValidHomeBusinesses,
  filterValidHomeCategories,
  readCategoriesWithBusinesses,
  readSlides,
} from './homeRecords';

/** What the app's opening screens show, in one language. What never arrived is an empty list. */
export interface HomeCacheEntry {
  categories: BusinessCategory[];
  categoriesWithBusinesses: CategoryWithBusinesses[];
  /** The businesses of all these categories, each once. */
  businesses: Business[];
  specialBusinesses: Business[];
  discountBusinesses: Business[];
  slides: HomeSlide[];
  stories: BusinessStory[];
}

export interface BusinessSearch {
  cities?: readonly City[];
  query?: string;
}

/** A return to a screen within this time asks for nothing. */
export const FRESH_MS = 5 * 60 * 1000;

const forTheRun = { staleTime: FRESH_MS, gcTime: Infinity };

/** What the first tab shows stays for the run, and waits on the device for the next one. */
export const keptForTheRun = { ...forTheRun, meta: { keep: (data: unknown) => data } };

const CURATED_LIMIT = 12;
/** Businesses that Ziruzi recommends. */
const curatedQuery =
  (name: string, load: typeof fetchHomeSpecialMenuBusinesses) => (language: ContentLanguage) =>
    queryOptions({
      queryKey: ['home', name, language],
      queryFn: async () =>
        filterValidHomeBusinesses(await load({ language, limit: CURATED_LIMIT })),
      ...keptForTheRun,
    });

export const homeQueries = {
  categories: (language: ContentLanguage) =>
    queryOptions({
      queryKey: ['home', 'categories', language],
      queryFn: async ({ signal }) => {
        const categories = await fetchDirectoryCategories(language, signal);
        // A directory without any is one that has just failed.
        if (!categories.length) throw new BackendError('No categories');
        return filterValidHomeCategories(categories);
      },
      ...forTheRun,
    }),
  /** All businesses by category, or those in some cities that a text finds. */
  categoriesWithBusinesses: (
    language: ContentLanguage,
    { cities = [], query = '' }: BusinessSearch = {},
  ) => {
    const city = cities.map(({ id }) => id).join(',');
    const q = query.trim() && query;
    return queryOptions({
      queryKey: ['home', 'categories-with-businesses', language, city, q],
      queryFn: async ({ signal }) => {
        const search = { city: city || undefined, q: q || undefined };
        return readCategoriesWithBusinesses(
          await fetchCategoriesWithBusinesses(language, search, signal),
        );
      },
      staleTime: FRESH_MS,
      gcTime: city || q ? FRESH_MS : Infinity,
    });
  },
  slides: (language: ContentLanguage) =>
    queryOptions({
      queryKey: ['home', 'slides', language],
      queryFn: async ({ signal }) => readSlides(await fetchSlides(language, undefined, signal)),
      ...forTheRun,
    }),
  specialBusinesses: curatedQuery('special', fetchHomeSpecialMenuBusinesses),
  discountBusinesses: curatedQuery('discount', fetchHomeDiscountMenuBusinesses),
  stories: (language: ContentLanguage) =>
    queryOptions({
      queryKey: ['home', 'stories', language],
      queryFn: async ({ signal }) =>
        readBusinessStories(
          extractApiList(await getAllStories({ page: 1, per_page: 20, language }, signal)),
        ),
      ...keptForTheRun,
    }),
};

/** For whoever has published a story: the first tab asks again when it comes into view. */
export const refreshStories = () =>
  queryClient.invalidateQueries({ queryKey: ['home', 'stories'] });

/** What is in memory of a language's home data; nothing while nothing is. */
export function getHomeCache(language: ContentLanguage): HomeCacheEntry | undefined {
  const categoriesWithBusinesses =
    queryClient.getQueryData(homeQueries.categoriesWithBusinesses(language).queryKey) ?? [];
  const entry = {
    categories: queryClient.getQueryData(homeQueries.categories(language).queryKey) ?? [],
    categoriesWithBusinesses,
    businesses: dedupeBusinessList(
      categoriesWithBusinesses.flatMap(({ businesses }) => businesses),
    ),
    specialBusinesses:
      queryClient.getQueryData(homeQueries.specialBusinesses(language).queryKey) ?? [],
    discountBusinesses:
      queryClient.getQueryData(homeQueries.discountBusinesses(language).queryKey) ?? [],
    slides: queryClient.getQueryData(homeQueries.slides(language).queryKey) ?? [],
    stories: queryClient.getQueryData(homeQueries.stories(language).queryKey) ?? [],
  };
  return Object.values(entry).some((list) => list.length > 0) ? entry : undefined;
}

/** Loads a language's home data into memory, except for what is fresh there. Never rejects. */
export async function prefetchHomeData(language: ContentLanguage) {
  void warmHomeCuratedSections(language);
  await Promise.all([
    queryClient.prefetchQuery(homeQueries.categories(language)),
    queryClient.prefetchQuery(homeQueries.slides(language)),
    queryClient.prefetchQuery(homeQueries.categoriesWithBusinesses(language)),
  ]);
  return getHomeCache(language);
}

/** Loads the businesses that Ziruzi recommends. Never rejects. */
export const warmHomeCuratedSections = (language: ContentLanguage) =>
  Promise.all([
    queryClient.prefetchQuery(homeQueries.specialBusinesses(language)),
    queryClient.prefetchQuery(homeQueries.discountBusinesses(language)),
  ]);
