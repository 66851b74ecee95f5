import { getItemChoices } from '@/catalogue/items/itemChoices';
import { isRequiredOptionGroup, setsPrice } from '@/catalogue/options/itemOptions';
import { readEach, sourceOf } from '@/core/api/values';
import type { Currency } from '@/i18n/money';

import type { OwnItem } from '../records/ownMenu';
import { amountText, readTypedPrice, type ReadPrice } from '../records/typedAmount';
import { normalizerOf } from '../variants/savedVariants';
import { changedVariants } from '../variants/variantChanges';
import {
  dedupeFashionVariants,
  hydrateVariant,
  isBlank,
  type VariantDraft,
} from '../variants/variantDraft';
import type { ItemDraft } from './itemDraft';

interface Menu {
  /** Clothes have sizes and colours. */
  isFashion: boolean;
  currency: Currency;
}

/** What a form is filled in over, and how it is read. */
export function openItem({ isFashion, currency }: Menu, item?: OwnItem) {
  const readPrice = priceReaderOf(currency, item);
  return {
    item,
    isFashion,
    /** Its variants as they are stored. */
    stored: variantsOf(item, isFashion),
    readPrice,
    normalize: normalizerOf(isFashion, readPrice),
  };
}

export type FilledItem = ReturnType<typeof fillItem>;

/** An item's form as it stands, with what follows from what was typed. */
export function fillItem(opened: ReturnType<typeof openItem>, draft: ItemDraft) {
  const rows = changedVariants(opened.stored, draft.variants);
  const choice = findCheapest(draft.has_variants ? rows : [], opened);
  return {
    ...opened,
    draft,
    rows,
    /** Lists, cards and "Add to Cart" show it, so it has to be one that can be paid. */
    price: choice?.price ?? draft.price,
    /** What it is the lowest price of; nothing where it is typed. */
    pricedBy: choice?.pricedBy,
  };
}

/** The variants as they are to be saved. */
export const variantsIn = ({ draft, rows, normalize }: FilledItem) =>
  draft.has_variants ? normalize(rows) : [];

/** Reads the prices of an item. Those that it has stay valid for as long as nobody touches them. */
function priceReaderOf(currency: Currency, item?: OwnItem): ReadPrice {
  const { price, discount_value, variants } = sourceOf(item);
  const stored = [price, discount_value, ...readEach(variants, (variant) => variant.price)];
  const texts = new Set(stored.map((amount) => amountText(amount ?? 0)));
  return (typed) => readTypedPrice(typed, currency, texts.has(typed) ? typed : undefined);
}

function variantsOf(item: OwnItem | undefined, isFashion: boolean): VariantDraft[] {
  const variants = readEach(sourceOf(item).variants, (variant) => variant);
  return isFashion ? dedupeFashionVariants(variants) : variants.map(hydrateVariant);
}

/** Customers choose what is in a combo, or options, and are asked for no variant there. */
export const takesVariants = (item?: OwnItem) =>
  !item ||
  (!item.is_combo && !item.has_option_groups && !getItemChoices(item).option_groups.length);

/**
 * The lowest price of what customers choose from, and have to. Nothing where somebody pays the item's
 * own price: for a combo, without variants, or for one that has no price of its own.
 */
function findCheapest(
  rows: readonly VariantDraft[],
  { item, readPrice }: ReturnType<typeof openItem>,
) {
  const pricedBy: 'variants' | 'options' = takesVariants(item) ? 'variants' : 'options';
  const prices =
    pricedBy === 'options'
      ? portionPrices(item!)
      : rows.filter((row) => !isBlank(row)).map(({ price }) => readPrice(price) ?? NaN);
  const known = prices.filter(Number.isFinite);
  return known.length && !known.includes(0)
    ? { pricedBy, price: String(Math.min(...known)) }
    : undefined;
}

function portionPrices(item: OwnItem) {
  const portions = getItemChoices(item).option_groups.find(
    (group) => setsPrice(group) && isRequiredOptionGroup(group),
  );
  return item.is_combo || !portions ? [] : portions.options.map(({ price }) => price);
}
