/*
 * Asks for menus, their items and lists of businesses through getJson, each function setting the
 * path and parameters of its request. Menu and home requests go out with auth: false, while those
 * under /user leave that option out. Menus and items are handed on as they came, and the casts
 * check nothing; the recent, top and home lists are taken out of whatever the reply wraps them in.
 */
import type { Id, ServerRecord } from '@/core/records/serverRecord';

import { getJson } from './getJson';
import { apiPath } from './http';
import { extractApiList, firstListAt } from './values';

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

export async function fetchBusinessMenuCategoryItems(
  businessId: Id,
  categoryId?: Id | null,
  page = 1,
  pageSize = 24,
  extra: Params = {},
  signal?: AbortSignal,
) {
  // extra is spread last, so it can replace the page, its size or the lite flag.
  const params: Params = { page, per_page: pageSize, lite: 1, variant_summary: 1, ...extra };
  // An id of 0 is still sent. Without a category, a category_id from extra stands; otherwise this
  // one replaces it.
  if (categoryId != null && categoryId !== '') params.category_id = categoryId;
  const path = apiPath`/menu/${businessId}/items`;
  return (await getJson(path, params, { auth: false, signal })) as MenuItemsPage;
}

/**
 * Takes no signal, so a caller that loses interest can't cancel it.
 */
export const fetchBusinessMenuItemDetail = (businessId: Id, itemId: Id, params: Params = {}) =>
  getJson(apiPath`/menu/${businessId}/items/${itemId}`, params, { auth: false });

/** What the user ordered before at one business. */
export const fetchBuyAgainItems = (businessId: Id, signal?: AbortSignal) =>
  getJson(
    '/user/menu-orders/buy-again',
    { business_id: businessId, limit: 30, per_page: 30 },
    { signal },
  );

/** The businesses that the user ordered from last. */
export async function fetchRecentOrderedMenuBusinesses({ limit = 10 } = {}) {
  const data = await getJson('/user/menu-orders/recent-businesses', { limit });
  return firstListAt(data, ['businesses', 'data.businesses', 'data', '']);
}

/** The items that the user orders most. */
export async function fetchTopOrderedMenuItems({ limit = 12 } = {}) {
  // The same path as in fetchBuyAgainItems, but with no business_id to narrow it.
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

/**
 * A caller that leaves out the language gets 'en', whatever the user has chosen.
 */
async function fetchHomeList(path: string, { language = 'en', limit = 12 }: HomeListOptions = {}) {
  const reply = await getJson(path, { language, limit }, { auth: false });
  return extractApiList(reply, ['businesses']);
}
