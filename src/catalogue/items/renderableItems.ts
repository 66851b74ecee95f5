/*
 * Sorts out the raw records that a product card can be drawn from, before they are read into
 * items. Hidden ones are refused first, then those without a usable id, name or price. The lookups
 * are shared, so that other code identifies an item by the same fields.
 */
import { firstOf, firstText, isFilled, isRecord } from '@/core/api/values';
import type { ServerRecord } from '@/core/records/serverRecord';

import { getAnyName, stripEmoji } from './itemNames';

const IDENTITIES = ['id', 'menu_item_id', 'item_id', 'business_menu_item_id', 'uuid'];
const HIDDEN_FLAGS = ['is_hidden', 'hidden', 'isHidden'];
/**
 * Compared without conversion, so "TRUE" doesn't hide an item.
 */
const HIDING_VALUES: unknown[] = [true, 1, '1', 'true'];
const PRICES = [
  'final_price',
  'price',
  'unit_price',
  'unitPrice',
  'sale_price',
  'salePrice',
  'base_price',
  'basePrice',
];

/** Whether a product card can be drawn: it needs an id, a name and a price, and isn't hidden. */
export const isRenderableMenuItem = (item: unknown): item is ServerRecord =>
  isRecord(item) &&
  !isHiddenMenuItem(item) &&
  !!getRenderableMenuItemId(item) &&
  !!getRenderableMenuItemName(item) &&
  hasValidPriceValue(getRenderableMenuItemPrice(item));

export const filterRenderableMenuItems = (list: unknown): ServerRecord[] =>
  Array.isArray(list) ? list.filter(isRenderableMenuItem) : [];

export const isHiddenMenuItem = (item: ServerRecord) =>
  HIDING_VALUES.includes(firstOf(item, HIDDEN_FLAGS)) ||
  item.is_active === false ||
  item.active === false ||
  String(item.status).toLowerCase() === 'hidden';

/**
 * Always a string, so that the ids 7 and "7" are equal; the fallback serves a record without any
 * id.
 */
export const getItemIdentity = (item: ServerRecord | null | undefined, fallback = '') =>
  String(firstOf(item, IDENTITIES) ?? fallback);

export const getRenderableMenuItemId = (item: ServerRecord | null | undefined) =>
  firstOf(item, IDENTITIES) ?? null;

/**
 * A name of nothing but emoji ends up empty, and the item isn't drawn.
 */
export const getRenderableMenuItemName = (item: ServerRecord) =>
  stripEmoji(getAnyName(item) || firstText(item.label));

/**
 * An empty final_price is returned as it is, and the item then fails even if its price is good.
 */
export const getRenderableMenuItemPrice = (item: ServerRecord | null | undefined) =>
  firstOf(item, PRICES);

/**
 * The check for a filled value is needed because Number('') is 0, which would pass as a price. A
 * real 0 is valid.
 */
export const hasValidPriceValue = (value: unknown) =>
  isFilled(value) && Number.isFinite(Number(value));
