import type { Id, ServerRecord } from '@/core/records/serverRecord';

import { getJson } from './getJson';
import { apiPath } from './http';
import { expectList, listPlaces } from './values';

/** One page of a menu's items. */
export type MenuItemsPage = ServerRecord;

type Params = Record<string, unknown>;

/** A menu with the first items of each category. */
export const fetchBusinessMenuOverviewLite = (
  businessId: Id,
  params: Params = {},
  signal?: AbortSignal,
) =>
  getJson(
    apiPath`/menu/${businessId}/overview-lite`,
    { preview_per_category: 8, variant_summary: 1, ...params },
    { auth: false, signal },
  ) as Promise<ServerRecord>;

/** The whole menu in one answer, for when the light one fails. */
export const fetchBusinessMenuOverview = (businessId: Id, signal?: AbortSignal, timeout?: number) =>
  getJson(
    apiPath`/menu/${businessId}/overview`,
    {},
    { auth: false, signal, timeout },
  ) as Promise<ServerRecord>;

/** Where a page has its items. */
export const MENU_ITEM_PLACES = ['data', 'data.items', 'items', 'data.data'];

export async function fetchBusinessMenuCategoryItems(
  businessId: Id,
  categoryId?: Id | null,
  page = 1,
  pageSize = 24,
  extra: Params = {},
  signal?: AbortSignal,
) {
  const params: Params = { page, per_page: pageSize, lite: 1, variant_summary: 1, ...extra };
  if (categoryId != null && categoryId !== '') params.category_id = categoryId;
  const path = apiPath`/menu/${businessId}/items`;
  const reply = await getJson(path, params, { auth: false, signal });
  expectList(reply, MENU_ITEM_PLACES);
  return reply as MenuItemsPage;
}

export const fetchBusinessMenuItemDetail = (businessId: Id, itemId: Id, params: Params = {}) =>
  getJson(apiPath`/menu/${businessId}/items/${itemId}`, params, { auth: false });

/** Where the reply about what was ordered before has its rows. */
export const BUY_AGAIN_PLACES = [
  'items',
  'data.items',
  'data.data',
  'data',
  'result.items',
  'result',
  '',
];

/** What the user ordered before at one business. */
export async function fetchBuyAgainItems(businessId: Id, signal?: AbortSignal) {
  const params = { business_id: businessId, limit: 30, per_page: 30 };
  const reply = await getJson('/user/menu-orders/buy-again', params, { signal });
  expectList(reply, BUY_AGAIN_PLACES);
  return reply;
}

/** The businesses that the user ordered from last. */
export async function fetchRecentOrderedMenuBusinesses({ limit = 10 } = {}) {
  const data = await getJson('/user/menu-orders/recent-businesses', { limit });
  return expectList(data, ['businesses', 'data.businesses', 'data', '']);
}

/** The items that the user orders most. */
export async function fetchTopOrderedMenuItems({ limit = 12 } = {}) {
  const data = await getJson('/user/menu-orders/buy-again', { limit });
  return expectList(data, ['items', 'data.items', '']);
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
  const reply = await getJson(path, { language, limit }, { auth: false });
  return expectList(reply, listPlaces(['businesses']));
}
