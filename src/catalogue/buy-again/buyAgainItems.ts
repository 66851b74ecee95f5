/*
 * Turns the server's loosely shaped rows of earlier orders into menu items that cards can draw.
 * parseBuyAgainRows finds the list in the reply, normalizeBuyAgainItems fills each row's gaps from
 * its nested item and from the items that the menu knows, and filterValidBuyAgainItems then drops
 * repeats, hidden items and those of other businesses. readBuyAgainItems runs these steps in that
 * order; the filter has to come last, since it judges completed items.
 */
import {
  firstListAt,
  firstOf,
  firstTextOf,
  isFilled,
  isPresent,
  isRecord,
  toAmount,
  toList,
  valueAt,
} from '@/core/api/values';
import type { MenuItem } from '@/core/records/menuItem';
import type { Id, ServerRecord } from '@/core/records/serverRecord';
import type { TextLookup } from '@/i18n/i18n';

import { readMenuItem } from '../items/readMenuItem';
import { hasValidPriceValue, isRenderableMenuItem } from '../items/renderableItems';
import { prepareMenuItemForList } from '../pictures/galleries';
import { getBestImageUrl } from '../pictures/imageAddresses';

/** An item that the customer ordered before. */
export interface BuyAgainItem extends MenuItem {
  /**
   * Always a number here, because readBuyAgainItems passes whatever the row had through toAmount.
   */
  times_ordered: number;
}

/** What the customer ordered at a business before, complete enough for cards. */
export const readBuyAgainItems = (
  reply: unknown,
  knownItems: ServerRecord[],
  businessId: Id,
): BuyAgainItem[] =>
  filterValidBuyAgainItems(
    normalizeBuyAgainItems(parseBuyAgainRows(reply), knownItems),
    businessId,
  ).map((item) => ({ ...readMenuItem(item), times_ordered: toAmount(item.times_ordered) }));

const NESTED_ITEMS = [
  'menuItem',
  'menu_item',
  'item',
  'business_menu_item',
  'businessMenuItem',
  'product',
];
/**
 * Looked up before a plain id, since a row's id can be that of the row itself and not of the menu
 * item.
 */
const ITEM_IDS = ['menu_item_id', 'item_id', 'business_menu_item_id'];
const ID_PLACES = [
  ...ITEM_IDS,
  'menuItem.id',
  'menu_item.id',
  'item.id',
  'business_menu_item.id',
  'businessMenuItem.id',
  'id',
];
const BUSINESS_IDS = ['business_id', 'businessId'];
const NAMES = ['name_en', 'name', 'title', 'label'];
/**
 * The order is the preference: a source's final price is taken before its regular one.
 */
const PRICES = [
  'final_price',
  'price',
  'discount_price',
  'unit_price',
  'unitPrice',
  'sale_price',
  'salePrice',
  'base_price',
  'basePrice',
];
const IMAGES = [
  'image',
  'image_url',
  'thumbnail',
  'card_image',
  'optimized_image',
  'webp',
  'thumbnail_url',
  'card_url',
  'detail_url',
];
const IMAGE_SIZES = ['card', 'thumbnail', 'optimized', 'webp', 'original', 'detail'];

/** The rows of the reply about what was ordered before. They are thin, and vary in their shape. */
export const parseBuyAgainRows = (reply: unknown) =>
  firstListAt(reply, ['items', 'data.items', 'data.data', 'data', 'result.items', 'result', '']);

/** Makes items of the rows. What a row lacks comes from the items that the menu shows anyway. */
export function normalizeBuyAgainItems(rows: unknown, knownItems: ServerRecord[] = []) {
  // Built once for all rows, so that each row finds its item by a lookup and not by a search.
  const known = getBuyAgainHydrationMap(knownItems);
  return toList(rows)
    .map((row) => normalizeBuyAgainItem(row, known))
    .filter((item) => item !== null);
}

/** Each visible item of the business once. */
export function filterValidBuyAgainItems<T extends ServerRecord>(
  items: T[] | null | undefined,
  businessId: Id,
) {
  // Starts with "", which is what getBuyAgainItemId gives when there is no id, so items without
  // one count as met and are dropped.
  const met = new Set(['']);
  return toList(items).filter((item) => {
    const id = String(getBuyAgainItemId(item));
    const isNew = !met.has(id);
    // Noted as text, so 1 and '1' are the same item, and noted before the other checks, so only
    // the first item with an id is considered.
    met.add(id);
    // An item that names no business is taken to be of the one that was asked for.
    const owner = firstOf(item, BUSINESS_IDS, isFilled) ?? businessId;
    return isNew && isRenderableMenuItem(item) && String(owner) === String(businessId);
  });
}

export const getBuyAgainItemId = (item: unknown) =>
  (ID_PLACES.map((path) => valueAt(item, path)).find(isPresent) as Id | undefined) ?? '';

/** The known items under each of their ids. */
export function getBuyAgainHydrationMap(items: ServerRecord[] | null | undefined) {
  // An item { id: 5, item_id: 9 } is found under both "5" and "9". If two items share an id, the
  // later one is kept.
  const known = new Map<string, ServerRecord>();
  for (const item of toList(items)) {
    for (const name of ['id', ...ITEM_IDS]) {
      if (isFilled(item?.[name])) known.set(String(item[name]), item);
    }
  }
  return known;
}

/**
 * Completes one row, or gives null if no id, name or valid price can be found. For { id: 99,
 * menu_item_id: 5, count: 3 } the id is 5, the known item "5" supplies name and price, and
 * times_ordered becomes 3.
 */
export function normalizeBuyAgainItem(
  row: unknown,
  knownItems = new Map<string, ServerRecord>(),
): ServerRecord | null {
  if (!isRecord(row)) return null;
  const nested = getNestedItem(row);
  const id =
    firstOf(row, ITEM_IDS, isFilled) ??
    firstOf(nested, ['id', 'menu_item_id', 'item_id'], isFilled) ??
    row.id;
  // An unknown id gives an empty record, so the searches below simply find nothing there.
  const known = knownItems.get(String(id)) ?? {};

  // The order is the priority in all that follows: the row, then its nested item, then the known
  // one.
  const sources = [row, nested, known];
  // The source counts before the name: any of the names in the row wins over a better name in the
  // nested item.
  const find = (names: string[], counts = isFilled) =>
    sources.map((source) => firstOf(source, names, counts)).find(counts) ?? null;
  const findText = (names: string[]) => sources.map((one) => firstTextOf(one, names)).find(Boolean);

  const name = findText(NAMES);
  // Each source offers its first filled price, and the first valid offer is taken. It decides
  // whether the row is kept, and is the fallback for price and final_price below.
  const price = sources.map((one) => firstOf(one, PRICES, isFilled)).find(hasValidPriceValue);
  // An id of 0 or "" drops the row too.
  if (!id || !name || price === undefined) return null;

  // Object.assign lets later sources win, so the list is reversed to put the row's sizes on top.
  // The new object at the start keeps the sources themselves unchanged.
  const sizes = Object.assign({}, ...sources.map(getImageSizes).reverse());
  const image = sources.map(findImage).find(isFilled) ?? null;
  // Both names are tried in the row and the nested item, but a known item gives only its
  // final_price.
  const finalPrices = ['final_price', 'discount_price'];
  // The spreads let the row win even with a null or an unreadable value, so the fields that cards
  // need are set again after them from the first source with a usable one.
  return prepareMenuItemForList({
    ...known,
    ...nested,
    ...row,
    id,
    menu_item_id: id,
    item_id: find(['item_id'], isPresent),
    business_menu_item_id: find(['business_menu_item_id'], isPresent),
    business_id: find(BUSINESS_IDS),
    name,
    name_en: findText(['name_en']) ?? name,
    name_ar: findText(['name_ar']) ?? '',
    name_ku: findText(['name_ku']) ?? '',
    title: findText(['title']) ?? name,
    price: find(['price'], hasValidPriceValue) ?? price,
    final_price:
      firstOf(row, finalPrices, hasValidPriceValue) ??
      firstOf(nested, finalPrices, hasValidPriceValue) ??
      firstOf(known, ['final_price'], hasValidPriceValue) ??
      price,
    discount_price: find(['discount_price']),
    image,
    image_url: find(['image_url', 'image']) ?? image,
    thumbnail: find(['thumbnail']) ?? sizes.thumbnail ?? image,
    card_image: find(['card_image']) ?? sizes.card ?? image,
    optimized_image: find(['optimized_image']) ?? sizes.optimized ?? image,
    webp: find(['webp']) ?? sizes.webp,
    image_urls: sizes,
    times_ordered:
      firstOf(row, ['times_ordered', 'count', 'times'], isFilled) ?? find(['times_ordered']),
    last_ordered_at:
      firstOf(row, ['last_ordered_at', 'latest_ordered_at'], isFilled) ?? find(['last_ordered_at']),
    // The known item's pictures may have been found already, and the row can have others.
    _itemThumbImageUrl: null,
  });
}

/**
 * Gives an empty record when nothing is nested, so callers can search the result like any other
 * source.
 */
function getNestedItem(row: ServerRecord): ServerRecord {
  const item = firstOf(row, NESTED_ITEMS);
  return isRecord(item) ? item : {};
}

/** The picture that a row's card draws. */
export const getBuyAgainImageUri = (row: unknown) =>
  isRecord(row)
    ? (getBestImageUrl(row, 'thumbnail') ?? getBestImageUrl(getNestedItem(row), 'thumbnail'))
    : null;

/**
 * Anything that isn't a record becomes {}, so that the sizes can be merged and searched without a
 * check.
 */
function getImageSizes(source: ServerRecord): ServerRecord {
  const sizes = source.image_urls ?? source.imageUrls;
  return isRecord(sizes) ? sizes : {};
}

/** The first picture of a row or an item, in whatever size. */
const findImage = (source: ServerRecord) =>
  firstOf(source, IMAGES, isFilled) ?? firstOf(getImageSizes(source), IMAGE_SIZES, isFilled);

/** How often an item was ordered, for its card; "" when nobody knows. */
export function formatBuyAgainCount(count: number | null | undefined, text: TextLookup) {
  // Catches null, undefined, 0 and NaN; the comparison adds the negative counts.
  if (!count || count <= 0) return '';
  return count > 1
    ? text('menuItems.orderedTimes', undefined, { count })
    : text('menuItems.orderedBefore');
}
