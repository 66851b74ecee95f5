import { roundMenuAmount } from '@/catalogue/items/prices';
import { toAmount } from '@/core/api/values';
import type { MenuCartLine } from '@/core/records/cartLine';
import type { Id } from '@/core/records/serverRecord';

import { getAnyItemId, getCartLineKey, type CartLineLike } from './cartLine';

/** What rows and totals ask of a list of lines. */
interface LineIndex {
  byKey: Map<string, MenuCartLine>;
  /** How many of each item, whatever its choices. */
  units: Map<string, number>;
  count: number;
  subtotal: number;
}

/** Every row asks at each change of the cart, so that a list is gone through once and not per row. */
const indexes = new WeakMap<object, LineIndex>();

function indexOf(lines: MenuCartLine[]) {
  let index = indexes.get(lines);
  if (!index) {
    index = { byKey: new Map(), units: new Map(), count: 0, subtotal: 0 };
    for (const line of lines) addToIndex(index, line);
    indexes.set(lines, index);
  }
  return index;
}

function addToIndex(index: LineIndex, line: MenuCartLine) {
  const qty = toAmount(line.qty);
  const itemId = getAnyItemId(line) ?? '';
  const key = getCartLineKey(line);
  if (!index.byKey.has(key)) index.byKey.set(key, line);
  index.units.set(itemId, (index.units.get(itemId) ?? 0) + qty);
  index.count += qty;
  index.subtotal += toAmount(line.price) * qty;
}

export const findCartLine = (lines: MenuCartLine[], key: string) => indexOf(lines).byKey.get(key);

/** How many of exactly this line. */
export const getLineQuantity = (lines: MenuCartLine[], identity: CartLineLike) =>
  toAmount(findCartLine(lines, getCartLineKey(identity))?.qty);

/** An item of a business, whatever is chosen for it. */
export interface Product {
  businessId: Id;
  itemId: Id;
}

/** How many of this item in all its variants. */
export const getProductQuantity = (lines: MenuCartLine[], product: Product) =>
  indexOf(lines).units.get(getAnyItemId(product) ?? '') ?? 0;

export const countUnits = (lines: MenuCartLine[]) => indexOf(lines).count;

/** Without the hairs of decimals in a computer, which would miss a minimum of $9.99. */
export const sumPrices = (lines: MenuCartLine[]) => roundMenuAmount(indexOf(lines).subtotal);

/** All lines of one business have its menu's. */
export const getCurrency = (lines: MenuCartLine[]) => lines[0]?.currency ?? 'IQD';

/** How many are added: whole, and at least one. */
export const toQuantity = (value: unknown) => Math.max(1, Math.floor(toAmount(value)));
