import { readDeliveryRules } from '@/catalogue/menus/deliveryRules';
import { firstText, readEach, toAmount } from '@/core/api/values';
import type { MenuCartLine } from '@/core/records/cartLine';
import type { DeliveryRule } from '@/core/records/menuOverview';
import { normalizePositiveId } from '@/core/records/positiveId';

import { findDeliveryFee, normalizeDeliveryRules } from '../checkout/deliveryFee';
import { normalizeBasketLine } from '../lines/basketLine';
import { getCartLineKey, getItemBusinessId, type CartLineLike } from '../lines/cartLine';
import {
  countUnits,
  findCartLine,
  getLineQuantity,
  getProductQuantity,
  sumPrices,
  type Product,
} from '../lines/cartLines';
import { readCartLine } from '../lines/readCartLine';

/** One business's part of the basket. It has at least one line. */
export interface MultiBusinessCartGroup {
  businessId: string;
  /** Empty until it is known. */
  businessName: string;
  /** Null until they are known. */
  deliveryRules: DeliveryRule[] | null;
  /** What the customer wants this business to know. */
  note: string;
  items: MenuCartLine[];
}

/** The first three count lines, not units. */
export interface MultiBusinessCartLimits {
  max_businesses: number;
  max_items_per_business: number;
  max_items_total: number;
  max_quantity_per_line: number;
}

type MultiBusinessCartCode =
  | 'multi_cart_item_invalid'
  | 'multi_cart_business_limit'
  | 'multi_cart_quantity_limit'
  | 'multi_cart_business_item_limit'
  | 'multi_cart_total_item_limit'
  | 'single_cart_missing'
  | 'multi_cart_second_business_required'
  | 'single_cart_scope_invalid';

export interface MultiBusinessCartAddResult {
  added: boolean;
  code: MultiBusinessCartCode | null;
  groups: MultiBusinessCartGroup[];
}

type Groups = MultiBusinessCartGroup[];

/** As the server sends them: any can be missing. */
type SentLimits = { [Name in keyof MultiBusinessCartLimits]?: unknown } | null;

const DEFAULT_LIMITS: MultiBusinessCartLimits = {
  max_businesses: 5,
  max_items_per_business: 50,
  max_items_total: 100,
  max_quantity_per_line: 99,
};

/** What got into the basket under the server's limits of that day stays in it. */
const NO_LIMITS: MultiBusinessCartLimits = {
  max_businesses: Infinity,
  max_items_per_business: Infinity,
  max_items_total: Infinity,
  max_quantity_per_line: Infinity,
};

export const MAX_NOTE_LENGTH = 1000;

/** Adds a line to its business's group. A refusal leaves the basket as it is. */
export function addItemToGroups(
  groups: Groups,
  item: MenuCartLine,
  limits?: SentLimits,
): MultiBusinessCartAddResult {
  const refuse = (code: MultiBusinessCartCode) => ({ added: false, code, groups });
  const line = normalizeBasketLine(item);
  if (!line) return refuse('multi_cart_item_invalid');

  const group = findGroup(groups, line.businessId);
  if (!group && groups.length >= readLimit(limits, 'max_businesses')) {
    return refuse('multi_cart_business_limit');
  }
  const items = group?.items ?? [];
  const same = findCartLine(items, getCartLineKey(line));
  const qty = toAmount(same?.qty) + line.qty;
  if (qty > readLimit(limits, 'max_quantity_per_line')) return refuse('multi_cart_quantity_limit');
  if (!same) {
    if (items.length >= readLimit(limits, 'max_items_per_business')) {
      return refuse('multi_cart_business_item_limit');
    }
    if (countLines(groups) >= readLimit(limits, 'max_items_total')) {
      return refuse('multi_cart_total_item_limit');
    }
  }

  const grown: MultiBusinessCartGroup = {
    businessId: line.businessId,
    businessName: group?.businessName || line.businessName,
    deliveryRules: group?.deliveryRules ?? line.deliveryRules,
    note: group?.note ?? '',
    items: same ? items.map((each) => (each === same ? { ...same, qty } : each)) : [...items, line],
  };
  return {
    added: true,
    code: null,
    groups: group ? groups.map((each) => (each === group ? grown : each)) : [...groups, grown],
  };
}

interface SecondBusiness {
  singleItems: MenuCartLine[];
  singleBusinessId: unknown;
  newItem: MenuCartLine;
  limits?: SentLimits;
}

/** A basket out of the cart of one business and a line of another. */
export function startMultiBusinessCart({
  singleItems,
  singleBusinessId,
  newItem,
  limits,
}: SecondBusiness): MultiBusinessCartAddResult {
  const refuse = (code: MultiBusinessCartCode) => ({ added: false, code, groups: [] });
  const businessId = normalizePositiveId(singleBusinessId);
  if (!businessId || !singleItems.length) return refuse('single_cart_missing');
  const second = getItemBusinessId(newItem);
  if (!second || second === businessId) return refuse('multi_cart_second_business_required');

  let groups: Groups = [];
  for (const line of singleItems) {
    if (getItemBusinessId(line) !== businessId) return refuse('single_cart_scope_invalid');
    const result = addItemToGroups(groups, line, limits);
    if (!result.added) return result;
    groups = result.groups;
  }
  return addItemToGroups(groups, newItem, limits);
}

/** Gives a line another quantity; without any it goes, and with its last line the group. */
export function updateLineQuantity(
  groups: Groups,
  identity: CartLineLike,
  quantity: unknown,
  limits?: SentLimits,
): Groups {
  const group = findGroup(groups, getItemBusinessId(identity));
  const qty = Math.floor(toAmount(quantity));
  if (!group) return groups;
  // More than the limit can have got in when it was higher. That must be able to shrink.
  const grows = qty > getLineQuantity(group.items, identity);
  if (grows && qty > readLimit(limits, 'max_quantity_per_line')) return groups;
  const key = getCartLineKey(identity);
  const items = group.items
    .map((line) => (getCartLineKey(line) === key ? { ...line, qty } : line))
    .filter((line) => toAmount(line.qty) > 0);
  return groups
    .map((each) => (each === group ? { ...group, items } : each))
    .filter((each) => each.items.length);
}

/** The basket that the device kept, without what makes no sense. */
export function sanitizeGroups(stored: unknown, limits: SentLimits = NO_LIMITS): Groups {
  let groups: Groups = [];
  for (const group of readEach(stored, (record) => record)) {
    const businessId = normalizePositiveId(group.businessId);
    if (!businessId) continue;
    const businessName = firstText(group.businessName);
    const deliveryRules = readDeliveryRules(group.deliveryRules);
    for (const line of readEach(group.items, readCartLine)) {
      const own = { ...line, businessId };
      if (businessName) own.businessName = businessName;
      if (deliveryRules) own.deliveryRules = deliveryRules;
      groups = addItemToGroups(groups, own, limits).groups;
    }
    groups = groups.map((each) =>
      each.businessId === businessId ? { ...each, note: readNote(group.note) } : each,
    );
  }
  return groups;
}

export const readNote = (note: unknown) => String(note ?? '').slice(0, MAX_NOTE_LENGTH);

/** How many of exactly this line; nothing when its business has no part in the basket. */
export function getMultiBusinessLineQuantity(groups: Groups, identity: CartLineLike) {
  const group = findGroup(groups, getItemBusinessId(identity));
  return group ? getLineQuantity(group.items, identity) : null;
}

/** How many of this item in all its variants; nothing when its business has no part. */
export function getMultiBusinessProductQuantity(groups: Groups, product: Product) {
  const group = findGroup(groups, product.businessId);
  return group ? getProductQuantity(group.items, product) : null;
}

export const groupSubtotal = (group: MultiBusinessCartGroup) => sumPrices(group.items);

export const estimatedDeliveryForGroup = (group: MultiBusinessCartGroup) =>
  findDeliveryFee(
    groupSubtotal(group),
    group.deliveryRules && normalizeDeliveryRules(group.deliveryRules),
  );

export interface MultiBusinessCartTotals {
  businessCount: number;
  /** Units, not lines. */
  itemCount: number;
  subtotal: number;
}

export function getMultiBusinessCartTotals(groups: Groups): MultiBusinessCartTotals {
  const filled = groups.filter((group) => group.items.length);
  return {
    businessCount: filled.length,
    itemCount: filled.reduce((sum, group) => sum + countUnits(group.items), 0),
    subtotal: filled.reduce((sum, group) => sum + groupSubtotal(group), 0),
  };
}

export const findGroup = (groups: Groups, businessId: unknown) => {
  const id = normalizePositiveId(businessId);
  return groups.find((group) => group.businessId === id);
};

const countLines = (groups: Groups) => groups.reduce((sum, group) => sum + group.items.length, 0);

export function readLimit(limits: SentLimits | undefined, name: keyof MultiBusinessCartLimits) {
  return Math.max(1, Number(limits?.[name]) || DEFAULT_LIMITS[name]);
}
