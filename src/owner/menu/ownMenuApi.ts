import { getJson } from '@/core/api/getJson';
import { apiPath } from '@/core/api/http';
import { deleteAction, postAction, putAction } from '@/core/api/postAction';
import type { Id } from '@/core/records/serverRecord';

type Body = Record<string, unknown>;

const ITEMS = '/panel/business/menu/items';
const SETTINGS = '/panel/business/menu/settings';

/** The menu as customers see it. */
export const getOwnMenuData = (businessId: Id, signal?: AbortSignal) =>
  getJson('/panel/business/menu/data', { business_id: businessId }, { signal });
export const getPublicMenuData = (businessId: Id, signal?: AbortSignal) =>
  getJson(apiPath`/menu/${businessId}`, {}, { signal });

/** All categories with all their items, hidden ones too. */
export const getOwnMenuCategories = (businessId: Id, signal?: AbortSignal) =>
  getJson('/panel/business/menu/categories', { business_id: businessId }, { signal });

export const getHiddenMenuItems = (businessId: Id, signal?: AbortSignal) =>
  getJson(ITEMS, { is_hidden: 1, business_id: businessId }, { signal });

export const addMenuItem = (body: Body) => postAction(ITEMS, body);
export const changeMenuItem = (id: Id, body: Body) => putAction(apiPath`/panel/business/menu/items/${id}`, body);
export const deleteMenuItem = (id: Id) => deleteAction(apiPath`/panel/business/menu/items/${id}`);

export const getMenuSettings = (businessId: Id, signal?: AbortSignal) =>
  getJson(SETTINGS, { business_id: businessId }, { signal });
