import { useShallow } from 'zustand/react/shallow';

import {
  getMultiBusinessCartTotals,
  getMultiBusinessLineQuantity,
  getMultiBusinessProductQuantity,
} from '../stores/basketGroups';
import { useCartStore } from '../stores/useCartStore';
import { useMultiBusinessCartStore } from '../stores/useMultiBusinessCartStore';
import {
  createMenuCartIdentity,
  type CartLineLike,
  type MenuCartIdentity,
  type MenuCartIdentityParts,
} from './cartLine';
import { getCurrency, getLineQuantity, getProductQuantity, type Product } from './cartLines';

/** A line in the cart that answers for its business: the basket if that has a part in it. */
export interface ResolvedMenuCartLine {
  cart: 'multi' | 'single';
  identity: MenuCartIdentity;
  /** 0 when it isn't there. */
  quantity: number;
}

/** How many of exactly this line the customer has taken. */
export function useMenuCartLineQuantity(parts: MenuCartIdentityParts) {
  const identity = createMenuCartIdentity(parts);
  const inBasket = useMultiBusinessCartStore(({ groups }) =>
    getMultiBusinessLineQuantity(groups, identity),
  );
  const inCart = useCartStore(({ items }) => getLineQuantity(items, identity));
  return inBasket ?? inCart;
}

/** How many of this product the customer has taken, in all its variants. */
export function useMenuCartProductQuantity(product: Product) {
  const inBasket = useMultiBusinessCartStore(({ groups }) =>
    getMultiBusinessProductQuantity(groups, product),
  );
  const inCart = useCartStore(({ items }) => getProductQuantity(items, product));
  return inBasket ?? inCart;
}

/** What the cart button shows: the whole basket, else the cart of one business. */
export function useMenuCartTotals() {
  const basket = useMultiBusinessCartStore(
    useShallow(({ groups }) => getMultiBusinessCartTotals(groups)),
  );
  const count = useCartStore((cart) => cart.getTotalCount());
  const subtotal = useCartStore((cart) => cart.getSubtotal());
  const currency = useCartStore(({ items }) => getCurrency(items));
  const hasMultiBusinessCart = basket.businessCount > 0;
  return {
    cartCount: hasMultiBusinessCart ? basket.itemCount : count,
    cartSubtotal: hasMultiBusinessCart ? basket.subtotal : subtotal,
    /** Not always that of the menu in front. A basket takes nothing but dinars. */
    cartCurrency: hasMultiBusinessCart ? ('IQD' as const) : currency,
    hasMultiBusinessCart,
  };
}

export function getLatestMenuCartLine(parts: MenuCartIdentityParts): ResolvedMenuCartLine {
  const identity = createMenuCartIdentity(parts);
  const { groups } = useMultiBusinessCartStore.getState();
  const inBasket = getMultiBusinessLineQuantity(groups, identity);
  return inBasket === null
    ? {
        cart: 'single',
        identity,
        quantity: getLineQuantity(useCartStore.getState().items, identity),
      }
    : { cart: 'multi', identity, quantity: inBasket };
}

export function setResolvedMenuCartLineQuantity(
  { cart, identity }: { cart: 'multi' | 'single'; identity: CartLineLike },
  quantity: number,
) {
  const store = cart === 'multi' ? useMultiBusinessCartStore : useCartStore;
  store.getState().updateQty(identity, quantity);
}

/** A tap on plus or minus: acts on what the cart holds now. False when the line is in no cart. */
export function adjustLatestMenuCartLineQuantity(parts: MenuCartIdentityParts, step: number) {
  const line = getLatestMenuCartLine(parts);
  if (line.quantity <= 0) return false;
  setResolvedMenuCartLineQuantity(line, Math.max(0, line.quantity + step));
  return true;
}
