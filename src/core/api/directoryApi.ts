import type { ContentLanguage } from '@/i18n/languages';

import { apiPath, getData } from './http';

export const getCategorySubcategories = (category: string | number, language: ContentLanguage) =>
  getData(apiPath`/main/cat-subcategories/${category}`, { language }, { auth: false });
