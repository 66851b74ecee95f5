import type { BusinessListParams } from '@/core/api/directoryApi';
import type { City } from '@/core/records/city';
import type { Id } from '@/core/records/serverRecord';
import { toContentLanguage, type AppLanguage } from '@/i18n/languages';

/** How the list of businesses is narrowed and sorted, and which of its pages is looked at. */
export interface BusinessFilters {
  page: number;
  sort: BusinessListParams['sort'];
  search: string;
  /** The ids of the ticked categories, in the order in which they were ticked. */
  categories: readonly string[];
  /** "" for all. */
  provinceId: string;
  /** None for all. */
  cityIds: readonly string[];
  discountOnly: boolean;
  safeOnly: boolean;
}

export type FilterChange =
  | Partial<BusinessFilters>
  | { toggledCategory: Id }
  /** Where the user has just come from. */
  | { route: RouteFilters };

export interface RouteFilters {
  categoryId?: Id | null;
  search?: string;
  cities?: readonly City[];
}

const NO_FILTERS = {
  search: '',
  categories: [],
  provinceId: '',
  cityIds: [],
  discountOnly: false,
  safeOnly: false,
};

/** Takes away all that narrows the list. It stays sorted as it is. */
export const CLEAR_FILTERS: FilterChange = NO_FILTERS;

export const startFilters = (route: RouteFilters) =>
  changeFilters({ ...NO_FILTERS, page: 1, sort: 'popular' }, { route });

/** Any change but that of the page leads back to the first one, in one step. */
export function changeFilters(filters: BusinessFilters, change: FilterChange): BusinessFilters {
  const first = { ...filters, page: 1 };
  if ('toggledCategory' in change) {
    const id = String(change.toggledCategory);
    const others = filters.categories.filter((one) => one !== id);
    const isTicked = others.length < filters.categories.length;
    return { ...first, categories: isTicked ? others : [...others, id] };
  }
  if ('route' in change) {
    const { categoryId, search, cities } = change.route;
    return {
      ...first,
      ...(cities?.length && placesOf(cities)),
      categories: categoryId ? [String(categoryId)] : filters.categories,
      search: search || filters.search,
    };
  }
  // A city belongs to its province.
  const cityIds = change.provinceId === undefined ? filters.cityIds : [];
  return { ...first, cityIds, ...change };
}

/** Some cities, and their province when it is one. */
function placesOf(cities: readonly City[]) {
  const [provinceId = '', ...others] = new Set(
    cities.map(({ province_id }) => String(province_id ?? '')),
  );
  return {
    provinceId: others.length ? '' : provinceId,
    cityIds: cities.map(({ id }) => String(id)),
  };
}

export const isNarrowed = (filters: BusinessFilters) =>
  !!(filters.search || filters.categories.length || filters.provinceId || filters.cityIds.length) ||
  filters.discountOnly ||
  filters.safeOnly;

/** The filters as the server knows them. */
export const toListParams = (
  filters: BusinessFilters,
  language: AppLanguage,
): BusinessListParams => ({
  language: toContentLanguage(language),
  sort: filters.sort,
  page: filters.page,
  q: filters.search.trim() ? filters.search : undefined,
  category: filters.categories.join(',') || undefined,
  province: filters.provinceId || undefined,
  city: filters.cityIds.join(',') || undefined,
  discount: filters.discountOnly || undefined,
  safe: filters.safeOnly || undefined,
});
