import type { Id } from '@/core/records/serverRecord';
import type { ContentLanguage } from '@/i18n/languages';

import { getJson } from './getJson';
import { extractApiList } from './values';

type Params = Record<string, unknown>;

/** What everybody may read. */
const getPublic = (path: string, params?: Params, signal?: AbortSignal) =>
  getJson(path, params, { auth: false, signal });

const fetchList = async (path: string, params?: Params, signal?: AbortSignal) =>
  extractApiList(await getPublic(path, params, signal));

/** All categories of the directory, parents and children alike. */
export const fetchDirectoryCategories = (language: ContentLanguage, signal?: AbortSignal) =>
  fetchList('/main/cat-list', { language }, signal);

/** The categories with their pictures and the number of their businesses that have a menu. */
export const fetchMenuCategories = (language: ContentLanguage) =>
  fetchList('/category/list', { language });

interface SearchParams {
  /** One id, or several joined by commas. */
  city?: string;
  q?: string;
}

/** The categories, each with its businesses: all of them, or what a search leaves. */
export const fetchCategoriesWithBusinesses = (
  language: ContentLanguage,
  search: SearchParams = {},
  signal?: AbortSignal,
) => fetchList('/main/categories-with-businesses', { language, ...search }, signal);

/** Every way in which the list of all businesses can be narrowed. */
export interface BusinessListParams extends SearchParams {
  language: ContentLanguage;
  sort: 'popular' | 'newest';
  page: number;
  per_page?: number;
  /** One id, or several joined by commas. */
  category?: string;
  province?: string;
  discount?: true;
  safe?: true;
}

/** One page of all businesses, with its page numbers. */
export const fetchBusinessList = (params: BusinessListParams, signal?: AbortSignal) =>
  getPublic('/main/business-list', { ...params }, signal);

/** The banners of the home screen, or of the page that is named. */
export const fetchSlides = (language: ContentLanguage, pageName?: string, signal?: AbortSignal) =>
  fetchList('/slideshows', { page: 1, per_page: 20, page_name: pageName, language }, signal);

export const fetchProvinces = (signal?: AbortSignal) =>
  fetchList('/main/get-province', undefined, signal);

export const getAllStories = (params: Params, signal?: AbortSignal) =>
  getPublic('/stories/all', params, signal);

interface MenuBusinessesPage {
  language: ContentLanguage;
  page: number;
  per_page: number;
  /** One id, or several joined by commas. */
  category?: Id;
  q?: string;
  city?: Id;
}

/** One page of the businesses that have a menu, with its page numbers where the server sends them. */
export const fetchBusinessesWithMenu = (page: MenuBusinessesPage, signal?: AbortSignal) =>
  getPublic('/main/businesses-with-menu', { ...page }, signal);

/** The businesses that have a menu in the app itself. */
export const fetchBusinessesWithItems = (language: ContentLanguage, signal?: AbortSignal) =>
  fetchList('/menu/businesses-with-items', { language }, signal);
