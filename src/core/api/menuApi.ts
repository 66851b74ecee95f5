import type { MenuOverview } from '@/core/records/menuOverview';
import type { Id, ServerRecord } from '@/core/records/serverRecord';

import { getJson } from './getJson';
import { apiPath, getData } from './http';
import { extractApiList, firstListAt } from './records';

/** One page of a menu's items. */
export type MenuItemsPage = ServerRecord;

type Params = Record<string, unknown>;

export async function fetchBusinessMenuOverviewLite(businessId: Id, params: Params = {}) {
  const { data } = await getData<MenuOverview>(
    apiPath`/menu/${businessId}/overview-lite`,
    { preview_per_category: 8, variant_summary: 1, ...params },
    { auth: false },
  );
  return data;
}

export async function fetchBusinessMenuCategoryItems(
  businessId: Id,
  categoryId?: Id | null,
  page = 1,
  pageSize = 24,
  extra: Params = {},
) {
  const params: Params = { page, per_page: pageSize, lite: 1, variant_summary: 1, ...extra };
  if (categoryId != null && categoryId !== '') params.category_id = categoryId;
  const { data } = await getData<MenuItemsPage>(apiPath`/menu/${businessId}/items`, params, {
    auth: false,
  });
  return data;
}

export async function fetchBusinessMenuItemDetail(businessId: Id, itemId: Id, params: Params = {}) {
  const path = apiPath`/menu/${businessId}/items/${itemId}`;
  return (await getData(path, params, { auth: false })).data;
}

/** The businesses that the user ordered from last. */
export async function fetchRecentOrderedMenuBusinesses({ limit = 10 } = {}) {
  const data = await getJson('/user/menu-orders/recent-businesses', { limit });
  return firstListAt(data, ['businesses', 'data.businesses', 'data', '']);
}

/** The items that the user orders most. */
export async function fetchTopOrderedMenuItems({ limit = 12 } = {}) {
  const data = await getJson('/user/menu-orders/buy-again', { limit });
  return firstListAt(data, ['items', 'data.items', '']);
}

export const fetchHomeSpecialMenuBusinesses = (options?: HomeListOptions) =>
  fetchHomeList('/menu/home-special-businesses', options);

export const fetchHomeDiscountMenuBusinesses = (options?: HomeListOptions) =>
  fetchHomeList('/menu/home-discount-businesses', options);

interface HomeListOptions {
  language?: string;
  limit?: number;
}

async function fetchHomeList(path: string, { language = 'en', limit = 12 }: HomeListOptions = {}) {
  return extractApiList(await getJson(path, { language, limit }, { auth: false }), ['businesses']);
}
