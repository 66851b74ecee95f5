import { BackendError } from '@/core/api/BackendError';
import { fetchBusinessMenuItemDetail } from '@/core/api/menuApi';
import { sourceOf } from '@/core/api/values';

import {
  getHiddenMenuItems,
  getMenuSettings,
  getOwnMenuCategories,
  getOwnMenuData,
  getPublicMenuData,
} from './ownMenuApi';
import { isItem } from './records/menuChanges';
import type { OwnItem, OwnMenu } from './records/ownMenu';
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

/** An item as it is on the server now, asked for in the smallest answer that has it. Rejects without it. */
export async function findOwnItem(businessId: string, { id, is_hidden }: OwnItem) {
  const find = (items: OwnItem[]) => items.find((item) => isItem(item, id!));
  const alone = is_hidden
    ? getHiddenMenuItems(businessId)
    : // The changing parameter keeps caches on the way from answering.
      fetchBusinessMenuItemDetail(businessId, id!, { _ts: Date.now() }).then((item) => [item]);
  const found = await alone.then(readOwnItems).then(find, () => undefined);
  // Somebody else may have hidden it, or customers don't see the menu yet.
  const listed = found ?? find((await loadOwnCategories(businessId)).flatMap(({ items }) => items));
  if (!listed) throw new Error(`The menu came without item ${id}`);
  return listed;
}
