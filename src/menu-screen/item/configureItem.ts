import {
  buildMenuComboSelections,
  menuComboSelectionsAreValid,
} from '@/catalogue/combos/comboChoices';
import { hasNoVariants } from '@/catalogue/items/itemChoices';
import {
  buildItemOptionSelections,
  itemOptionSelectionsAreValid,
  priceChosenItem,
  priceMenuItem,
} from '@/catalogue/options/itemOptions';
import { isVariantAvailable, variantMatches } from '@/catalogue/options/variants';
import type { MenuItem, MenuVariant } from '@/core/records/menuItem';

import type { ItemChoiceLists, ItemChoices } from './itemChoices';

export type ConfiguredItem = ReturnType<typeof configureItem>;

/** A section of the sheet in which something has to be chosen yet. */
export interface MissingChoice {
  section: string;
  /** The step of a combo. */
  step?: number;
  message:
    'selectRequiredComboChoices' | 'selectRequiredOptions' | 'selectColorAndSize' | 'selectVariant';
}

/**
 * What an item is and costs with the choices made so far, and what it still lacks.
 * `isWhole` tells that the full record has come.
 */
export function configureItem(
  item: MenuItem,
  lists: ItemChoiceLists,
  choices: ItemChoices,
  isWhole: boolean,
) {
  const { groups, slots, variants } = lists;
  const variant = findVariant(lists, choices);
  const absent = findAbsentPart(item, lists, isWhole);
  const needsVariant =
    !lists.isCombo && !lists.hasOptions && lists.hasVariants && variants.length > 0;
  const priced = variant ?? (needsVariant ? findCheapest(item, lists, choices) : null);
  const { listPrice, unitPrice } = priceChosenItem(item, groups, choices.options, priced);
  const isAvailable = item.is_available_now !== false;
  const isSoldOut = needsVariant && !variants.some(isVariantAvailable);
  return {
    variant,
    optionSelections: buildItemOptionSelections(groups, choices.options),
    comboSelections: buildMenuComboSelections(slots, choices.combo),
    unitPrice,
    /** To be struck through; null without a discount. */
    oldPrice: unitPrice < listPrice ? listPrice : null,
    isAvailable,
    isSoldOut,
    needsVariant,
    /** What only the full record tells, and nobody can order without. */
    absent,
    canBeOrdered: isAvailable && !isSoldOut && !absent,
    missing: findMissingChoice(lists, choices, needsVariant && !variant),
  };
}

function findVariant(lists: ItemChoiceLists, choices: ItemChoices): MenuVariant | null {
  const { isCombo, hasOptions, isFashion, hasVariants, colors, sizes } = lists;
  if (isCombo || hasOptions) return null;
  const isChosen =
    isFashion && hasVariants
      ? (variant: MenuVariant) =>
          variantMatches(variant, choices.color, choices.size, colors.length > 0, sizes.length > 0)
      : (variant: MenuVariant) => !!variant.id && variant.id === choices.variantId;
  return lists.variants.find((variant) => isVariantAvailable(variant) && isChosen(variant)) ?? null;
}

/** Shown until one is chosen. The item's own price can be that of a variant that is sold out. */
function findCheapest(item: MenuItem, { variants }: ItemChoiceLists, { color, size }: ItemChoices) {
  const priceOf = (variant: MenuVariant) => priceMenuItem(item, variant).unitPrice;
  return variants
    .filter(
      (variant) =>
        isVariantAvailable(variant) && variantMatches(variant, color, size, !!color, !!size),
    )
    .reduce<MenuVariant | null>(
      (best, variant) => (best && priceOf(best) <= priceOf(variant) ? best : variant),
      null,
    );
}

/**
 * Lists only announce choices, and a record from elsewhere may not even do that. Nothing is added
 * before its choices are there, or it would be the wrong thing at the wrong price.
 */
function findAbsentPart(item: MenuItem, lists: ItemChoiceLists, isWhole: boolean) {
  if (lists.isCombo && !lists.slots.length) return 'combo';
  if (lists.hasOptions && !lists.groups.length) return 'options';
  if (lists.isCombo || lists.hasOptions || lists.variants.length) return null;
  if (lists.hasVariants) return isWhole && hasNoVariants(item) ? null : 'variants';
  if (isWhole) return null;
  const tells = [item.is_combo, item.has_option_groups, item.has_variants];
  return tells.some((flag) => flag !== null) ? null : 'record';
}

/** The first in the order in which the sheet shows them. */
function findMissingChoice(
  { isCombo, slots, hasOptions, groups, isFashion, colors }: ItemChoiceLists,
  { combo, options, color }: ItemChoices,
  lacksVariant: boolean,
): MissingChoice | null {
  const step = isCombo
    ? slots.findIndex((slot) => !menuComboSelectionsAreValid([slot], combo))
    : -1;
  if (step >= 0) return { section: 'combo', step, message: 'selectRequiredComboChoices' };
  const group = hasOptions && groups.find((each) => !itemOptionSelectionsAreValid([each], options));
  if (group) return { section: sectionOfGroup(group.id), message: 'selectRequiredOptions' };
  if (!lacksVariant) return null;
  if (!isFashion) return { section: 'variant', message: 'selectVariant' };
  const section = colors.length && !color ? 'color' : 'size';
  return { section, message: 'selectColorAndSize' };
}

export const sectionOfGroup = (id: number) => `options ${id}`;
