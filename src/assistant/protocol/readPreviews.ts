/*
 * Builds the previews that an answer shows, of menu items, businesses, a cart, a proposal and
 * ingredient groups, from loosely shaped server records. Each reader tries several field names in
 * order, and the first usable value wins. Items can come alone or inside an ingredient group, and
 * both go through `readItem`. The time of the prices comes from the caller, so the items of one
 * answer share it.
 */
import { resolveMediaUrl } from '@/core/api/backendAddresses';
import { isRecord, readFiniteNumber, valueAt } from '@/core/api/values';
import { serverNow } from '@/core/api/serverClock';
import type { ServerRecord } from '@/core/records/serverRecord';
import { normalizeCurrency } from '@/i18n/money';

import { idAt, isTruthyFlag, readNameOrOther, textAt, toRecords } from './fields';
import type {
  AssistantBusinessPreview,
  AssistantCartSummary,
  AssistantItemPreview,
  CartActionProposal,
  IngredientGroup,
} from './records';

/**
 * The default time suits a record that has just arrived. For a stored one the caller must pass the
 * message's time, or old prices would look current.
 */
export function readItem(record: ServerRecord, pricedAt = serverNow()): AssistantItemPreview {
  // An unreadable price becomes null, which stays distinct from a price of 0.
  const price = readFiniteNumber(record.price) ?? null;
  const finalPrice = readFiniteNumber(record.final_price) ?? null;
  // In the flags, `??` moves on only from null or a missing field: with `available` false,
  // `is_available` is not asked.
  return {
    id: idAt(record, 'id', 'item_id', 'menu_item_id', 'business_menu_item_id'),
    businessId: idAt(record, 'business_id', 'businessId', 'business.id'),
    name: readNameOrOther(record, 'name', 'title', 'item_name'),
    description: readNameOrOther(record, 'description'),
    category: readCategory(record),
    businessName: textAt(record, 'business.name', 'business_name', 'businessName'),
    businessType: textAt(record, 'business.type', 'business_type', 'businessType'),
    price,
    finalPrice,
    pricedAt,
    currency: normalizeCurrency(record.currency),
    discountPercent: readDiscount(record, price, finalPrice),
    available: isTruthyFlag(record.available ?? record.is_available ?? record.in_stock),
    isBusinessOpen: isTruthyFlag(valueAt(record, 'business.is_open_now') ?? record.is_open_now),
    requiresAgeGate: isTruthyFlag(record.requires_age_gate),
    needsChoices: itemNeedsChoices(record),
    image: resolveMediaUrl(
      record.card_url,
      record.thumbnail_url,
      record.image_url,
      valueAt(record, 'image_urls.card'),
      valueAt(record, 'image_urls.thumbnail'),
      valueAt(record, 'image_urls.original'),
      record.image,
    ),
    record,
  };
}

function readCategory(record: ServerRecord) {
  // A category can be a record or a plain text. Once it is a record, only its own name is read,
  // and `category_name` is not consulted.
  if (isRecord(record.category)) return readNameOrOther(record.category, 'name');
  return readNameOrOther(record, 'category_name', 'categoryName', 'category');
}

function readDiscount(record: ServerRecord, price: number | null, finalPrice: number | null) {
  // A `discount_percent` of 0 hides `discount_percentage`, but the prices can still show a
  // discount below.
  const told =
    readFiniteNumber(record.discount_percent) ?? readFiniteNumber(record.discount_percentage) ?? 0;
  if (told > 0) return Math.round(told);
  // A missing price or one of 0 ends here, which also prevents a division by zero. So does a final
  // price that is negative or no lower than the price.
  if (!price || finalPrice === null || finalPrice < 0 || finalPrice >= price) return 0;
  // From 5000 to 4000 gives 1000 / 5000, so 20. A final price of 0 gives 100.
  return Math.round(((price - finalPrice) / price) * 100);
}

const VARIANT_FLAGS = [
  'has_variants',
  'hasVariants',
  'has_required_options',
  'requires_options',
  'options_required',
];
const OPTION_LISTS = ['required_options', 'requiredOptions', 'required_option_ids'];

/**
 * One sign is enough, either a flag that says yes or a list with something in it.
 */
const itemNeedsChoices = (record: ServerRecord) =>
  VARIANT_FLAGS.some((name) => isTruthyFlag(record[name])) ||
  OPTION_LISTS.some((name) => hasContent(record[name]));

/**
 * An empty list or record counts as nothing, although it is truthy in JavaScript. The null check
 * is needed because `typeof null` is 'object', and `Object.keys` would throw on it.
 */
const hasContent = (value: unknown) =>
  typeof value === 'object' && value !== null ? Object.keys(value).length > 0 : isTruthyFlag(value);

export function readBusiness(record: ServerRecord): AssistantBusinessPreview {
  // The empty record lets the lookups below run without checks when there is no nested business.
  const business = isRecord(record.business) ? record.business : {};
  const name = readNameOrOther(record, 'name', 'business_name', 'title');
  const category = readCategory(record);
  // `business_id` goes before `id`, so a record with both is known by its business. `name.en` is
  // empty only if no language has a name, and only then does the nested business supply it. For
  // `isOpen`, a false `is_open_now` is final, while `ordering_available` counts if either record
  // has it.
  return {
    id: idAt(record, 'business_id', 'id', 'business.id'),
    name: name.en ? name : readNameOrOther(business, 'name'),
    category: category.en ? category : readCategory(business),
    type: textAt(record, 'business_type', 'businessType', 'type', 'business.type'),
    isOpen: isTruthyFlag(
      record.is_open_now ??
        business.is_open_now ??
        (record.ordering_available || business.ordering_available),
    ),
    requiresAgeGate: isTruthyFlag(record.requires_age_gate),
    dealSummary: textAt(record, 'deal_summary'),
    image: resolveMediaUrl(
      ...BUSINESS_PICTURES.map((name) => record[name]),
      ...BUSINESS_PICTURES.map((name) => business[name]),
    ),
  };
}

const BUSINESS_PICTURES = ['thumbnail_url', 'thumbnail', 'image_url', 'banner', 'logo'];

/**
 * An empty record still gives a summary, with 0 items, and so counts as a card. A negative count
 * becomes 0.
 */
export const readCart = (record: unknown): AssistantCartSummary | null =>
  isRecord(record)
    ? {
        businessId: idAt(record, 'business_id', 'businessId'),
        businessName: textAt(record, 'business_name', 'businessName'),
        businessType: textAt(record, 'business_type', 'businessType'),
        itemCount: Math.max(0, readFiniteNumber(record.item_count ?? record.itemCount) ?? 0),
      }
    : null;

/**
 * A quantity of 2.7 becomes 2, and 0, a negative or a missing one becomes 1.
 */
export const readProposal = (record: unknown, pricedAt: number): CartActionProposal | null =>
  isRecord(record)
    ? {
        id: textAt(record, 'proposal_id'),
        itemId: idAt(record, 'item_id'),
        itemName: textAt(record, 'item_name'),
        businessId: idAt(record, 'business_id'),
        businessName: textAt(record, 'business_name'),
        price: readFiniteNumber(record.price) ?? null,
        pricedAt,
        currency: normalizeCurrency(record.currency),
        // The cart takes whole ones only.
        quantity: Math.max(1, Math.floor(readFiniteNumber(record.quantity) ?? 1)),
      }
    : null;

export const readIngredientGroups = (value: unknown, pricedAt: number): IngredientGroup[] =>
  toRecords(value).map((record, place) => {
    // Drops items with neither an id nor a name. An id of 0 is kept, hence the comparison with
    // null.
    const known = toRecords(record.items ?? record.items_preview ?? record.itemsPreview)
      .map((item) => readItem(item, pricedAt))
      .filter((item) => item.id !== null || item.name.en);
    // A group without a status counts as found. With any other status its items are left out, even
    // if the server sent some.
    const isFound = (textAt(record, 'status') || 'found').toLowerCase() === 'found';
    const items = isFound ? known : [];
    const label = textAt(record, 'label', 'name', 'ingredient_label', 'ingredientLabel');
    // The key falls back to the label and then to the place, so two groups with the same label and
    // no key share one. A stated count may exceed the items sent, say 12 for 3; 0 or an unreadable
    // one gives way to their number.
    return {
      key:
        textAt(record, 'key', 'ingredient_key', 'ingredientKey') || label || `ingredient-${place}`,
      label,
      items,
      count:
        readFiniteNumber(record.count ?? record.items_count ?? record.itemsCount) || items.length,
    };
  });
