import { queryOptions } from '@tanstack/react-query';

import { fetchBusinessesWithMenu, fetchMenuCategories, fetchSlides } from '@/core/api/directoryApi';
import { queryClient } from '@/core/api/queryClient';
import { sourceOf } from '@/core/api/values';
import type { Business } from '@/core/records/business';
import type { City } from '@/core/records/city';
import { readBusiness } from '@/core/records/readBusiness';
import { dedupeBusinessList, readBusinessPage } from '@/directory/businesses/businessLists';
import {
  getBusinessCategoryCounts,
  type BusinessCategoryCounts,
} from '@/directory/categories/categoryKeys';
import { businessMatchesCity } from '@/directory/cities/cities';
import { keptForTheRun } from '@/directory/home/homeData';
import { filterValidHomeCategories, readSlides } from '@/directory/home/homeRecords';
import type { ContentLanguage } from '@/i18n/languages';

/** The businesses with a menu in one city, or in all. */
export interface MenuBusinesses {
  businesses: Business[];
  /** What the categories hold of them. */
  counts: BusinessCategoryCounts;
}

/** The first page is small, so that it is there soon. */
const FIRST_PAGE_SIZE = 20;
const PAGE_SIZE = 100;
const MOST_PAGES = 20;

/** How many businesses the next start of the app finds on the device. */
const KEPT_BUSINESSES = 30;

// These requests don't end when the user looks at another screen: they will be back.
export const menusQueries = {
  categories: (language: ContentLanguage) =>
    queryOptions({
      queryKey: ['menus', 'categories', language],
      queryFn: async () => filterValidHomeCategories(await fetchMenuCategories(language)),
      ...keptForTheRun,
    }),
  slides: (language: ContentLanguage) =>
    queryOptions({
      queryKey: ['menus', 'slides', language],
      queryFn: async () => readSlides(await fetchSlides(language, 'menu')),
      ...keptForTheRun,
    }),
  businesses: (language: ContentLanguage, city: City | null) =>
    queryOptions({
      queryKey: ['menus', 'businesses', language, city?.id ? String(city.id) : null],
      queryFn: () => loadMenuBusinesses(language, city),
      ...keptForTheRun,
      meta: {
        keep: ({ businesses, counts }: MenuBusinesses): MenuBusinesses => ({
          // By then, others may be open.
          businesses: businesses
            .slice(0, KEPT_BUSINESSES)
            .map((business) =>
              readBusiness({ ...sourceOf(business), is_open_now: null, next_open_at: null }),
            ),
          counts,
        }),
      },
    }),
};

/** Loads all pages. Where nothing is known yet, the first one shows while the others come. */
async function loadMenuBusinesses(
  language: ContentLanguage,
  city: City | null,
): Promise<MenuBusinesses> {
  const { queryKey } = menusQueries.businesses(language, city);
  if (!queryClient.getQueryData(queryKey)) {
    const { rows } = await fetchMenuBusinesses(language, city, 1, FIRST_PAGE_SIZE);
    if (rows.length) queryClient.setQueryData(queryKey, withCounts(rows));
  }
  const all = await fetchAllMenuBusinessesForCity(language, city);
  return withCounts(all.length ? all : knownBusinessesIn(language, city));
}

const withCounts = (rows: Business[]): MenuBusinesses => {
  const businesses = dedupeBusinessList(rows);
  return { businesses, counts: getBusinessCategoryCounts(businesses) };
};

/** What the list of all cities has of a city for which the server names no business. */
const knownBusinessesIn = (language: ContentLanguage, city: City | null): Business[] =>
  queryClient
    .getQueryData(menusQueries.businesses(language, null).queryKey)
    ?.businesses.filter((business) => businessMatchesCity(business, city)) ?? [];

async function fetchAllMenuBusinessesForCity(language: ContentLanguage, city: City | null) {
  const all: Business[] = [];
  for (let page = 1, last = 1; page <= last && page <= MOST_PAGES; page++) {
    const { rows, meta } = await fetchMenuBusinesses(language, city, page, PAGE_SIZE);
    all.push(...rows);
    last = meta.lastPage;
  }
  return all;
}

async function fetchMenuBusinesses(
  language: ContentLanguage,
  city: City | null,
  page: number,
  pageSize: number,
) {
  const reply = await fetchBusinessesWithMenu({
    language,
    page,
    per_page: pageSize,
    city: city?.id,
  });
  return readBusinessPage(reply, page, FIRST_PAGE_SIZE);
}
