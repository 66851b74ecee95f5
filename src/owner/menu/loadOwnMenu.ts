import { BackendError } from '@/core/api/BackendError';
import { sourceOf } from '@/core/api/values';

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
  businessId: string,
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
export async function loadOwnSettings(businessId: string, menu: OwnMenu) {
  const overview = { ...sourceOf(menu), categories: [] };
  const answers = { overview, categories: null, settings: await getMenuSettings(businessId) };
  const { settings, own_banner } = readOwnMenu(businessId, answers);
  if (!settings || (menu.settings?.are_stored && !settings.are_stored)) {
    throw new BackendError('The settings came without any');
  }
  return { settings, own_banner };
}

/** All categories with their items as they are on the server now. There are some, or there is no item. */
export async function loadOwnCategories(businessId: string) {
  const answer = await getOwnMenuCategories(businessId);
  const { categories } = readOwnMenu(businessId, {
    categories: answer,
    overview: null,
    settings: null,
  });
  if (!categories.length) throw new BackendError('The menu came without its categories');
  return categories;
}

/** An item as it is on the server now: what customers get can be older. Rejects without it. */
export async function findOwnItem(businessId: string, { id, is_hidden }: OwnItem) {
  const itemsOf = (categories: OwnCategory[]) => categories.flatMap(({ items }) => items);
  const lists = [
    // The shortest one.
    ...(is_hidden ? [() => getHiddenMenuItems(businessId).then(readOwnItems)] : []),
    () => loadOwnCategories(businessId).then(itemsOf),
    async () => {
      const overview = await getOwnMenuData(businessId);
      return itemsOf(
        readOwnMenu(businessId, { overview, categories: null, settings: null }).categories,
      );
    },
  ];
  for (const load of lists) {
    const items = await load().catch((): OwnItem[] => []);
    const found = items.find((item) => isItem(item, id!));
    if (found) return found;
  }
  throw new Error(`The menu came without item ${id}`);
}
