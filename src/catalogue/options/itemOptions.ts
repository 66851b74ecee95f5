import type { MenuItem, MenuOption, MenuOptionGroup } from '@/core/records/menuItem';

import { isFilled, isSoldOut, toAmount, toList } from '../items/fields';
import { applyMenuItemDiscountToAmount, roundMenuAmount } from '../items/prices';
import { normalizeMenuOptionSelections } from './selections';

type Groups = MenuOptionGroup[] | null | undefined;

/** The ids of the chosen options, by the id of their group. */
export type OptionChoicesByGroup = Record<string, number[] | undefined>;

/** In the order in which groups are shown and priced: those that set the price come first. */
export const sortItemOptionGroups = (groups: Groups) =>
  [...toList(groups)].sort(
    (a, b) =>
      Number(setsPrice(b)) - Number(setsPrice(a)) ||
      Number(a.sort_order ?? 0) - Number(b.sort_order ?? 0) ||
      Number(a.id ?? 0) - Number(b.id ?? 0),
  );

export const isItemOptionOutOfStock = (option: MenuOption) => isSoldOut(option.stock);

export const isRequiredOptionGroup = (group: MenuOptionGroup) =>
  !!group.required || Number(group.min_select) >= 1;

/** Whether another choice takes the place of the one before. */
export const takesOneOption = (group: MenuOptionGroup) =>
  group.selection_type === 'single' || setsPrice(group);

/** The choices as a line of the cart holds them. */
export const buildItemOptionSelections = (groups: Groups, chosen: OptionChoicesByGroup) =>
  normalizeMenuOptionSelections(
    toList(groups)
      .map((group) => ({ option_group_id: group.id, option_ids: chosenIn(group, chosen) }))
      .filter((selection) => selection.option_ids.length),
  );

/** Whether an item can be ordered like this. Without its groups nobody knows, so it can't. */
export const itemOptionSelectionsAreValid = (groups: Groups, chosen: OptionChoicesByGroup) =>
  toList(groups).length > 0 &&
  toList(groups).every((group) => isComplete(group, chosenIn(group, chosen)));

/**
 * What an item costs with its options, before and after its discount. The discount also comes off
 * the options of required groups; extras keep their full price.
 */
export function computeItemOptionPrice(
  item: MenuItem,
  groups: Groups,
  chosen: OptionChoicesByGroup,
) {
  let listPrice = toAmount(item.price);
  let finalPrice = applyMenuItemDiscountToAmount(item, listPrice);
  for (const group of sortItemOptionGroups(groups)) {
    const ids = chosenIn(group, chosen);
    for (const option of toList(group.options)) {
      if (!ids.includes(Number(option.id))) continue;
      const price = toAmount(option.price);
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

function chosenIn(group: MenuOptionGroup, chosen: OptionChoicesByGroup) {
  const ids = chosen[String(group.id)];
  return Array.isArray(ids) ? ids.map(Number) : [];
}

function isComplete(group: MenuOptionGroup, ids: number[]) {
  const options = toList(group.options);
  const inStock = (id: number) =>
    options.some((option) => Number(option.id) === id && !isItemOptionOutOfStock(option));
  const single = takesOneOption(group);
  const least = Math.max(group.required ? 1 : 0, toAmount(group.min_select));
  const most = isFilled(group.max_select) ? toAmount(group.max_select) : Infinity;
  return (
    ids.every(inStock) &&
    ids.length >= (single ? Math.min(1, least) : least) &&
    ids.length <= (single ? 1 : most)
  );
}
