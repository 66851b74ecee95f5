import {
  describeSelections,
  getMenuComboSelectionKey,
  getMenuOptionSelectionKey,
} from '@/catalogue/options/selections';
import { valueAt } from '@/core/api/values';
import type {
  MenuCartLine,
  MenuComboSelection,
  MenuOptionSelection,
} from '@/core/records/cartLine';
import { normalizePositiveId } from '@/core/records/positiveId';
import type { Id } from '@/core/records/serverRecord';

/** Names one line of a cart: an item with its choices. It reads like the line itself. */
export interface MenuCartIdentity {
  businessId?: Id | null;
  item_id?: Id | null;
  variant_id: Id | null;
  color: string | null;
  size: string | null;
  option_selections: MenuOptionSelection[];
  option_selection_key: string;
  combo_selections: MenuComboSelection[];
  combo_selection_key: string;
}

/** What can tell which line is meant. */
export type CartLineLike = MenuCartLine | MenuCartIdentity;

export interface MenuCartIdentityParts {
  businessId?: Id | null;
  itemId?: Id | null;
  variantId?: Id | null;
  color?: string | null;
  size?: string | null;
  optionSelections?: unknown;
  comboSelections?: unknown;
}

export function createMenuCartIdentity(parts: MenuCartIdentityParts): MenuCartIdentity {
  return {
    businessId: parts.businessId,
    item_id: parts.itemId,
    variant_id: parts.variantId ?? null,
    color: parts.color || null,
    size: parts.size || null,
    ...describeSelections(parts.optionSelections, parts.comboSelections),
  };
}

/** Lines are never changed but replaced, so each keeps the key that was built for it. */
const lineKeys = new WeakMap<object, string>();

/** Two lines, or a line and an identity, are the same line when this text is the same. */
export function getCartLineKey(line: CartLineLike) {
  let key = lineKeys.get(line);
  if (key === undefined) {
    const choices = [
      line.variant_id,
      line.color,
      line.size,
      getMenuOptionSelectionKey(line.option_selections),
      getMenuComboSelectionKey(line.combo_selections),
    ];
    key = JSON.stringify([getAnyItemId(line), ...choices.map((choice) => String(choice ?? ''))]);
    lineKeys.set(line, key);
  }
  return key;
}

/** Whatever tells an item or a business: a line, an identity, or a line as the device kept it. */
interface Named {
  item_id?: unknown;
  itemId?: unknown;
  id?: unknown;
  businessId?: unknown;
  business_id?: unknown;
  business?: unknown;
}

export const getCartItemId = (line: Named | null | undefined) =>
  normalizePositiveId(line?.item_id) ?? normalizePositiveId(line?.itemId);

/** Reads items as well. */
export const getAnyItemId = (record: Named | null | undefined) =>
  getCartItemId(record) ?? normalizePositiveId(record?.id);

export const getCartItemBusinessId = (line: Named | null | undefined) =>
  normalizePositiveId(line?.businessId ?? line?.business_id ?? valueAt(line?.business, 'id'));

export const getItemBusinessId = getCartItemBusinessId;

// No screen calls what follows yet.

export const lineMatches = (a: CartLineLike, b: CartLineLike) =>
  getCartLineKey(a) === getCartLineKey(b);
