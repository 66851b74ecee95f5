import type { Business } from '../directory/business';
import type { State } from '../state';
import type { Menu } from './menu';
import { sampleMenu } from './sampleMenus';

/** The menu of a business; nothing for one without, or for one that isn't approved. */
export function findMenu(
  { businesses, menus }: Pick<State, 'businesses' | 'menus'>,
  businessId: number,
): Menu | undefined {
  const business = businesses.find(({ id }) => id === businessId);
  if (!business || business.registration) return undefined;
  return menus.get(businessId) ?? sampleMenu(businessId);
}

/** Whether customers find something to order. The sample menus aren't put together for it. */
export function hasMenu({ menus }: Pick<State, 'menus'>, { id, menu }: Business): boolean {
  const changed = menus.get(id);
  return changed ? changed.items.length > 0 : menu !== undefined;
}
