import { getData } from '@/core/api/http';
import { queryClient } from '@/core/api/queryClient';
import { extractApiList } from '@/core/api/records';
import type { ContentLanguage } from '@/i18n/languages';

/** The home data of one language; a part that could not be loaded is missing. */
export interface HomeCacheEntry {
  categories?: unknown[];
  categoriesWithBusinesses?: unknown[];
  slides?: unknown[];
}

const homeDataQuery = (language: ContentLanguage) => ({
  queryKey: ['home', language],
  queryFn: () => loadHomeData(language),
});

/** Loads a language's home data into memory, unless it is there or on its way. Never rejects. */
export const prefetchHomeData = (language: ContentLanguage) =>
  queryClient
    .fetchQuery({ ...homeDataQuery(language), staleTime: Infinity })
    .catch(() => undefined);

/** The app's start waits for this, so that the first tab can draw from memory. */
export const warmHomeDataCache = prefetchHomeData;

export const getHomeCache = (language: ContentLanguage) =>
  queryClient.getQueryData<HomeCacheEntry>(homeDataQuery(language).queryKey);

async function loadHomeData(language: ContentLanguage): Promise<HomeCacheEntry> {
  const list = async (path: string, params = {}) =>
    extractApiList((await getData(path, { language, ...params }, { auth: false })).data);
  const [categories, categoriesWithBusinesses, slides] = await Promise.allSettled([
    list('/main/cat-list'),
    list('/main/categories-with-businesses'),
    list('/slideshows', { page: 1, per_page: 20 }),
  ]);
  const results = [categories, categoriesWithBusinesses, slides];
  if (results.every((result) => result.status === 'rejected')) throw new Error('No home data');
  return {
    categories: valueOf(categories),
    categoriesWithBusinesses: valueOf(categoriesWithBusinesses),
    slides: valueOf(slides),
  };
}

const valueOf = <T>(result: PromiseSettledResult<T>) =>
  result.status === 'fulfilled' ? result.value : undefined;
