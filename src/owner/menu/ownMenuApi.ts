/*
 * Builds the requests by which an owner's menu is read and changed. Reads go through getJson, take
 * an abort signal and name the business in the query, except the public menu, which has it in its
 * path. Changes go through a Sender that the caller hands in. Variants and their options nest
 * under an item in the paths, so their ids mean nothing here without those above them. Each post
 * carries an ifLost, while puts and deletes go without one.
 */
import type { IfLost } from '@/core/api/changes';
import type { Sender } from '@/core/api/sender';
import { getJson } from '@/core/api/getJson';
import { apiPath } from '@/core/api/http';
import { extractApiList, readId, readRecord } from '@/core/api/values';
import type { Id } from '@/core/records/serverRecord';

import { CATEGORY_NAMES } from './records/readOwnMenu';

type Body = object;

const ITEMS = '/panel/business/menu/items';
const SETTINGS = '/panel/business/menu/settings';

/** The menu as customers see it. */
export const getOwnMenuData = (businessId: Id, signal?: AbortSignal) =>
  getJson('/panel/business/menu/data', { business_id: businessId }, { signal });
export const getPublicMenuData = (businessId: Id, signal?: AbortSignal) =>
  getJson(apiPath`/menu/${businessId}`, {}, { signal });

/** All categories with all their items, hidden ones too. */
export const getOwnMenuCategories = async (businessId: Id, signal?: AbortSignal) =>
  extractApiList(
    await getJson('/panel/business/menu/categories', { business_id: businessId }, { signal }),
    CATEGORY_NAMES,
  );

/**
 * Reads the address to which addMenuItem posts, and is_hidden narrows the answer to hidden items.
 */
export const getHiddenMenuItems = async (businessId: Id, signal?: AbortSignal) =>
  extractApiList(await getJson(ITEMS, { is_hidden: 1, business_id: businessId }, { signal }));

/** The item in an answer to a change of it. */
export const itemIn = (answer: unknown) => readRecord(readRecord(answer).data || answer);

/** Pictures go in a form. */
export const addMenuItem = (by: Sender, body: Body | FormData, ifLost: IfLost) =>
  by.post(ITEMS, body, { ifLost, holds: (answer) => !!readId(itemIn(answer).id) });
export const changeMenuItem = (by: Sender, id: Id, body: Body) =>
  by.put(apiPath`/panel/business/menu/items/${id}`, body);
export const deleteMenuItem = (by: Sender, id: Id) =>
  by.delete(apiPath`/panel/business/menu/items/${id}`);

export const getMenuSettings = (businessId: Id, signal?: AbortSignal) =>
  getJson(SETTINGS, { business_id: businessId }, { signal });

/**
 * Posts a form to the address where changeMenuItem puts plain data, so the method tells the two
 * apart.
 */
export const sendMenuItemForm = (by: Sender, id: Id, form: FormData, ifLost: IfLost) =>
  by.post(apiPath`/panel/business/menu/items/${id}`, form, { ifLost });

export const addMenuVariant = (by: Sender, itemId: Id, body: Body, ifLost: IfLost) =>
  by.post(apiPath`/panel/business/menu/items/${itemId}/variants`, body, { ifLost });
export const changeMenuVariant = (by: Sender, itemId: Id, id: Id, body: Body) =>
  by.put(apiPath`/panel/business/menu/items/${itemId}/variants/${id}`, body);
export const deleteMenuVariant = (by: Sender, itemId: Id, id: Id) =>
  by.delete(apiPath`/panel/business/menu/items/${itemId}/variants/${id}`);
/**
 * The ids go from the outermost inwards: item, variant, option. All three have the same type, so
 * the compiler does not notice when two are swapped.
 */
export const deleteMenuVariantOption = (by: Sender, itemId: Id, variantId: Id, id: Id) =>
  by.delete(apiPath`/panel/business/menu/items/${itemId}/variants/${variantId}/options/${id}`);

export const saveMenuSettings = (by: Sender, body: Body) => by.put(SETTINGS, body);
/**
 * Fixes ifLost itself, where the other posts leave it to the caller.
 */
export const saveMenuSettingsForm = (by: Sender, form: FormData) =>
  by.post(SETTINGS, form, {
    ifLost: 'sendAgain',
    // The server answers others with a page.
    headers: { 'X-Requested-With': 'XMLHttpRequest' },
  });
