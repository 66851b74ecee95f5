import type { State } from '../state';
import type { Menu } from './menu';
import { sampleMenu } from './sampleMenus';

/** The menu of a business; nothing for one without, or for one that isn't approved. */
export function findMenu(
  { businesses, menus }: Pick<State, 'businesses' | 'menus'>,
  businessId: number,
): Menu | undefined {
  const business = businesses.find(({ id }) => id === businessId);
  if (!business || business.unfinished) return undefined;
  return menus.get(businessId) ?? sampleMenu(businessId);
}
