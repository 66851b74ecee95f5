import { isSoldOut, toAmount } from '@/core/api/values';
import type { MenuItem, MenuOption, MenuOptionGroup, MenuVariant } from '@/core/records/menuItem';

import { applyMenuItemDiscountToAmount, roundMenuAmount } from '../items/prices';
import { normalizeMenuOptionSelections } from './selections';

/** The ids of the chosen options, by the id of their group. */
export type OptionChoicesByGroup = Record<string, number[] | undefined>;

/** In the order in which groups are shown and priced: those that set the price come first. */
export const sortItemOptionGroups = (groups: readonly MenuOptionGroup[]) =>
  [...groups].sort(
    (a, b) =>
      Number(setsPrice(b)) - Number(setsPrice(a)) || a.sort_order - b.sort_order || a.id - b.id,
  );

export const isItemOptionOutOfStock = (option: MenuOption) => isSoldOut(option.stock);

export const isRequiredOptionGroup = (group: MenuOptionGroup) =>
  group.required || group.min_select >= 1;

/** Whether another choice takes the place of the one before. */
export const takesOneOption = (group: MenuOptionGroup) =>
  group.selection_type === 'single' || setsPrice(group);

/** The choices as a line of the cart holds them. */
export const buildItemOptionSelections = (
  groups: readonly MenuOptionGroup[],
  chosen: OptionChoicesByGroup,
) =>
  normalizeMenuOptionSelections(
    groups
      .map((group) => ({ option_group_id: group.id, option_ids: chosenIn(group, chosen) }))
      .filter((selection) => selection.option_ids.length),
  );

/** Whether an item can be ordered like this. Without its groups nobody knows, so it can't. */
export const itemOptionSelectionsAreValid = (
  groups: readonly MenuOptionGroup[],
  chosen: OptionChoicesByGroup,
) => groups.length > 0 && groups.every((group) => isComplete(group, chosenIn(group, chosen)));

/** What one of an item costs, or of a variant of it, before and after the discount. */
export const priceMenuItem = (item: MenuItem, variant?: MenuVariant | null) =>
  variant?.price === undefined
    ? { listPrice: toAmount(item.price), unitPrice: toAmount(item.final_price) }
    : {
        listPrice: variant.price,
        unitPrice: applyMenuItemDiscountToAmount(item, variant.price),
      };

/** What one of an item costs as it was chosen, before and after its discount. */
export function priceChosenItem(
  item: MenuItem,
  groups: readonly MenuOptionGroup[],
  chosen: OptionChoicesByGroup,
  variant?: MenuVariant | null,
) {
  // What is chosen in a combo doesn't change its price.
  if (!groups.length || item.is_combo) return priceMenuItem(item, variant);
  const { listPrice, finalPrice } = computeItemOptionPrice(item, groups, chosen);
  return { listPrice, unitPrice: finalPrice };
}

/**
 * What an item costs with its options, before and after its discount. The discount also comes off
 * the options of required groups; extras keep their full price.
 */
export function computeItemOptionPrice(
  item: MenuItem,
  groups: readonly MenuOptionGroup[],
  chosen: OptionChoicesByGroup,
) {
  let listPrice = toAmount(item.price);
  let finalPrice = applyMenuItemDiscountToAmount(item, listPrice);
  for (const group of sortItemOptionGroups(groups)) {
    const ids = chosenIn(group, chosen);
    for (const { id, price } of group.options) {
      if (!ids.includes(id)) continue;
      const discounted = applyMenuItemDiscountToAmount(item, price);
      if (setsPrice(group)) {
        listPrice = price;
        finalPrice = discounted;
      } else {
        listPrice = roundMenuAmount(listPrice + price);
        finalPrice = roundMenuAmount(
          finalPrice + (isRequiredOptionGroup(group) ? discounted : price),
        );
      }
    }
  }
  return { listPrice: roundMenuAmount(listPrice), finalPrice: roundMenuAmount(finalPrice) };
}

/** Its option's price takes the place of the item's. */
export const setsPrice = (group: MenuOptionGroup) => group.pricing_mode === 'override';

const chosenIn = ({ id }: MenuOptionGroup, chosen: OptionChoicesByGroup) => chosen[id] ?? [];

function isComplete(group: MenuOptionGroup, ids: number[]) {
  const inStock = (id: number) =>
    group.options.some((option) => option.id === id && !isItemOptionOutOfStock(option));
  const single = takesOneOption(group);
  const least = Math.max(group.required ? 1 : 0, group.min_select);
  return (
    ids.every(inStock) &&
    ids.length >= (single ? Math.min(1, least) : least) &&
    ids.length <= (single ? 1 : (group.max_select ?? Infinity))
  );
}
