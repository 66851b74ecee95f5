/*
 * Builds the cached query for one category and the categories directly in its reply. The key holds
 * the category as it was named, so a slug and an id of the same category make two entries. It also
 * holds the app's language, while the request sends the content language derived from it.
 */
import { queryOptions } from '@tanstack/react-query';

import { getJson } from '@/core/api/getJson';
import { apiPath } from '@/core/api/http';
import { firstListAt, readEach, valueAt } from '@/core/api/values';
import { toContentLanguage, type AppLanguage } from '@/i18n/languages';

import { filterValidHomeCategories } from '../home/homeRecords';
import { readCategory } from './readCategory';

/** A category, named by its slug or its id, and those below it. */
export const subcategoriesQuery = (category: string, language: AppLanguage) =>
  queryOptions({
    queryKey: ['subcategories', category, language],
    // React Query's signal is handed on, so that a cancelled query can stop its request.
    queryFn: async ({ signal }) => {
      const reply = await getJson(
        apiPath`/main/cat-subcategories/${category}`,
        { language: toContentLanguage(language) },
        { auth: false, signal },
      );
      return {
        main: readEach([valueAt(reply, 'main_category')], readCategory)[0],
        categories: filterValidHomeCategories(firstListAt(reply, ['subcategories'])),
      };
    },
  });
