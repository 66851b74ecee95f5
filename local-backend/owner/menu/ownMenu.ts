import type { Business } from '../../directory/business';
import { businessesOf } from '../../directory/businesses';
import { arrangeMenu } from '../../menus/arrangeMenu';
import { findMenu } from '../../menus/catalogue';
import type { Menu, MenuItem } from '../../menus/menu';
import { refuse, type Reply, type SignedInHandler, type SignedInRequest } from '../../protocol';
import type { State } from '../../state';
import { forOwner } from '../ownBusinesses';
import { openMenu } from './openMenu';

/** Hands a request the menu of the business that it names. */
export const forOwnMenu = (
  handle: (menu: Menu, request: SignedInRequest, state: State, business: Business) => Reply,
): SignedInHandler =>
  forOwner((business, request, state) =>
    business.registration
      ? refuse(403, 'The menu opens once your business is approved.')
      : handle(menuOf(business, state), request, state, business),
  );

/** Hands a request the item that its path names, on whichever of the owner's menus it is. */
export const forOwnItem =
  (
    handle: (item: MenuItem, request: SignedInRequest, state: State, menu: Menu) => Reply,
  ): SignedInHandler =>
  (request, state) => {
    for (const business of businessesOf(request.person, state)) {
      const menu = findMenu(state, business.id);
      const item = menu?.find(Number(request.params.id));
      if (menu && item && !item.isDeleted) return handle(item, request, state, menu);
    }
    return refuse(404, 'You have no such item.');
  };

/** Puts an item on its menu, or what it has become in its place. */
export function keepItem(state: State, menu: Menu, item: MenuItem) {
  const isKnown = menu.find(item.id) !== undefined;
  const allItems = isKnown
    ? menu.allItems.map((one) => (one.id === item.id ? item : one))
    : [...menu.allItems, item];
  state.menus.set(menu.businessId, arrangeMenu({ ...menu, allItems }));
}

/** A business that never had a menu gets an empty one. */
function menuOf(business: Business, state: State): Menu {
  return findMenu(state, business.id) ?? openMenu(state, business);
}
