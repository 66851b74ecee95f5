import { NotSent } from '@/core/api/failureReason';
import { sourceOf } from '@/core/api/values';
import type { Id } from '@/core/records/serverRecord';

import {
  getHiddenMenuItems,
  getMenuSettings,
  getOwnMenuCategories,
  getOwnMenuData,
  getPublicMenuData,
} from './ownMenuApi';
import { isItem } from './records/menuChanges';
import type { OwnCategory, OwnItem, OwnMenu } from './records/ownMenu';
import { readOwnItems, readOwnMenu } from './records/readOwnMenu';

/** What can't be asked for again stays as it was held. */
export async function loadOwnMenu(
  businessId: Id,
  signal: AbortSignal,
  held: OwnMenu | undefined,
): Promise<OwnMenu> {
  const [categories, overview, settings] = await Promise.all([
    // Only this answer has the items whole. Edited from any other, they would lose what it lacks.
    getOwnMenuCategories(businessId, signal),
    getOwnMenuData(businessId, signal)
      .catch(() => getPublicMenuData(businessId, signal))
      .catch(() => null),
    getMenuSettings(businessId, signal).catch(() => null),
  ]);
  const answers = { categories, overview: overview ?? held?.source, settings };
  const menu = readOwnMenu(businessId, answers);
  return settings || !held ? menu : { ...menu, settings: held.settings, currency: held.currency };
}

/** The terms of a menu, and the banner made for it, as they are on the server now. */
export async function loadOwnSettings(businessId: Id, menu: OwnMenu) {
  const overview = { ...sourceOf(menu), categories: [] };
  const answer = await getMenuSettings(businessId).catch(() => null);
  const answers = { ...NOTHING, overview, settings: answer };
  const { settings, own_banner } = readOwnMenu(businessId, answers);
  if (!settings || (menu.settings?.are_stored && !settings.are_stored)) {
    throw new NotSent('menuSettings.loadError');
  }
  return { settings, own_banner };
}

/** All categories with their items as they are on the server now. There are some, or there is no item. */
export async function loadOwnCategories(businessId: Id) {
  const answer = await getOwnMenuCategories(businessId).catch(() => null);
  const { categories } = readOwnMenu(businessId, { ...NOTHING, categories: answer });
  if (!categories.length) throw new NotSent('menuManagement.loadError');
  return categories;
}

const NOTHING = { overview: null, categories: null, settings: null };

/** An item as it is on the server now: what customers get can be older. Rejects without it. */
export async function findOwnItem(businessId: Id, { id, is_hidden }: OwnItem) {
  const itemsOf = (categories: OwnCategory[]) => categories.flatMap(({ items }) => items);
  const lists = [
    // The shortest one.
    ...(is_hidden ? [() => getHiddenMenuItems(businessId).then(readOwnItems)] : []),
    () => loadOwnCategories(businessId).then(itemsOf),
    async () => {
      const overview = await getOwnMenuData(businessId);
      return itemsOf(readOwnMenu(businessId, { ...NOTHING, overview }).categories);
    },
  ];
  let isUnknown = false;
  for (const load of lists) {
    try {
      const found = (await load()).find((item) => isItem(item, id!));
      if (found) return found;
    } catch {
      isUnknown = true;
    }
  }
  throw new NotSent(`menuManagement.${isUnknown ? 'loadError' : 'itemGone'}`);
}
