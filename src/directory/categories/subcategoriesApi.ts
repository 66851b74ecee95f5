import { getJson } from '@/core/api/getJson';
import { apiPath } from '@/core/api/http';
import type { Id } from '@/core/records/serverRecord';
import type { ContentLanguage } from '@/i18n/languages';

/** A category, named by its slug or its id, and those below it. */
export const getCategorySubcategories = (
  category: Id,
  language: ContentLanguage,
  signal?: AbortSignal,
) => getJson(apiPath`/main/cat-subcategories/${category}`, { language }, { auth: false, signal });
