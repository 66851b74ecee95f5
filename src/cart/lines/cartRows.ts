import { useShallow } from 'zustand/react/shallow';

import { findGroup } from '../stores/basketGroups';
import { useCartStore } from '../stores/useCartStore';
import { useMultiBusinessCartStore } from '../stores/useMultiBusinessCartStore';
import { getCartLineKey } from './cartLine';
import { findCartLine } from './cartLines';
import { setResolvedMenuCartLineQuantity } from './menuCartQuantities';

// A list draws its rows by key, and each row reads its own line. So the list is drawn again when a
// line comes or goes, and a row when its line changes.

export const useCartLineKeys = () =>
  useCartStore(useShallow(({ items }) => items.map(getCartLineKey)));

export const useCartLine = (key: string) => useCartStore(({ items }) => findCartLine(items, key));

export const useBasketBusinessIds = () =>
  useMultiBusinessCartStore(useShallow(({ groups }) => groups.map(({ businessId }) => businessId)));

export const useBasketLineKeys = (businessId: string) =>
  useMultiBusinessCartStore(
    useShallow(({ groups }) => findGroup(groups, businessId)?.items.map(getCartLineKey) ?? []),
  );

export const useBasketLine = (businessId: string, key: string) =>
  useMultiBusinessCartStore(({ groups }) => findBasketLine(groups, businessId, key));

/** For plus and minus in a cart's own list. They act on the quantity of the moment. */
export function stepCartLine(key: string, step: number) {
  const line = findCartLine(useCartStore.getState().items, key);
  if (line) setResolvedMenuCartLineQuantity({ cart: 'single', identity: line }, line.qty! + step);
}

export function stepBasketLine(businessId: string, key: string, step: number) {
  const { groups, updateQty } = useMultiBusinessCartStore.getState();
  const line = findBasketLine(groups, businessId, key);
  if (line) updateQty(line, line.qty! + step);
}

const findBasketLine = (groups: Parameters<typeof findGroup>[0], businessId: string, key: string) =>
  findCartLine(findGroup(groups, businessId)?.items ?? [], key);
