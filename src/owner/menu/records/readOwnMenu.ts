import { getName } from '@/catalogue/items/itemNames';
import { getMenuCurrency } from '@/catalogue/items/prices';
import { readMenuItem } from '@/catalogue/items/readMenuItem';
import {
  getMenuBannerSource,
  getMenuImageUri,
  getOwnBannerSource,
} from '@/catalogue/pictures/imageAddresses';
import { extractApiList, firstText, isRecord, readEach, readRecord } from '@/core/api/values';
import { isExplicitTrue } from '@/core/records/explicitFlags';
import { readLocalized } from '@/core/records/readLocalized';
import type { Id, ServerRecord } from '@/core/records/serverRecord';

import { getIdentityValues, getMenuSubCategories } from './identity';
import { getMenuSettingsPayload, readOwnSettings } from './menuSettings';
import type { OwnCategory, OwnItem, OwnMenu, OwnSubCategory } from './ownMenu';

interface Answers {
  /** The menu as customers see it, with its look and its terms. */
  overview: unknown;
  categories: unknown;
  /** Null when they couldn't be asked for. */
  settings: unknown;
}

/** Reads an owner's menu out of the answers that make it up. */
export function readOwnMenu(businessId: Id, { overview, categories, settings }: Answers) {
  const menu = readRecord(overview);
  const own = listsOf(businessId, categories);
  const known = isRecord(settings) ? findSettings(settings) : null;
  const merged = { ...menu, settings: { ...readRecord(menu.settings), ...known } };
  const places = [readRecord(menu.business), merged.settings, menu] as const;
  return {
    source: merged,
    categories: (own.length ? own : listsOf(businessId, overview)).map(readOwnCategory),
    currency: getMenuCurrency(merged),
    banner: getMenuImageUri(getMenuBannerSource(...places)),
    own_banner: getMenuImageUri(getOwnBannerSource(...places)),
    settings: known && readOwnSettings(known, merged),
  } satisfies OwnMenu;
}

/**
 * An answer can also be the settings themselves, or empty for a business that never saved any. Null
 * when it speaks of something else.
 */
function findSettings(reply: ServerRecord) {
  const found = getMenuSettingsPayload(reply);
  const settings = Object.keys(found).length ? found : reply;
  const names = Object.keys(settings);
  return !names.length || names.some((name) => OF_SETTINGS.includes(name)) ? settings : null;
}

const OF_SETTINGS = [
  ...['currency', 'whatsapp', 'is_active', 'is_always_open', 'working_hours', 'delivery_rules'],
  ...['settings', 'setting', 'menu_settings', 'menu_setting', 'business', 'data'],
];

/** The categories in an answer, but for those of another business. */
const listsOf = (businessId: Id, reply: unknown) =>
  extractMenuCategories(reply).filter(
    ({ business_id }) => !business_id || String(business_id) === String(businessId),
  );

export const extractMenuCategories = (reply: unknown) =>
  extractApiList(reply, CATEGORY_NAMES).filter(isRecord);

/** Where a reply can have its categories, beside the usual places of a list. */
export const CATEGORY_NAMES = ['categories', 'data.categories'];

function readOwnCategory(category: ServerRecord, index: number): OwnCategory {
  return {
    ...readHead(category, index),
    sub_categories: getMenuSubCategories(category).map(readHead),
    items: readOwnItems(category.items),
  };
}

function readHead(category: ServerRecord, index: number): OwnSubCategory {
  const { id, sub_category_id, global_category_id, category_id, name } = category;
  const ids = [id, sub_category_id, global_category_id, category_id, name, index];
  const key = getIdentityValues(ids)[0]!;
  return {
    source: category,
    key,
    id: String(id ?? key),
    name: readLocalized((language) => getName(category, language)),
    icon: firstText(category.icon),
  };
}

/** Those without an id can't be changed. */
export const readOwnItems = (items: unknown) =>
  readEach(items, readOwnItem).filter(({ id }) => id !== undefined);

const readOwnItem = (item: ServerRecord): OwnItem => ({
  ...readMenuItem(item),
  icon: firstText(item.icon),
  is_hidden: isExplicitTrue(item.is_hidden) || isExplicitTrue(item.hidden),
});
