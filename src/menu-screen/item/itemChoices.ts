import { sortMenuComboSlots, type ComboChoiceBySlot } from '@/catalogue/combos/comboChoices';
import { getFashionVariantSummary } from '@/catalogue/fashion/fashionVariants';
import { getItemChoices } from '@/catalogue/items/itemChoices';
import {
  isItemOptionOutOfStock,
  sortItemOptionGroups,
  takesOneOption,
  type OptionChoicesByGroup,
} from '@/catalogue/options/itemOptions';
import { getVariantColors, uniqueValues } from '@/catalogue/options/variants';
import { sortFashionSizes } from '@/catalogue/sizes/sizeOrder';
import type {
  MenuComboChoice,
  MenuComboSlot,
  MenuItem,
  MenuOption,
  MenuOptionGroup,
} from '@/core/records/menuItem';
import type { Id } from '@/core/records/serverRecord';

import { isInStock } from '../sizes/recommendedSize';

/** What there is to choose for an item, as far as its record tells. */
export type ItemChoiceLists = ReturnType<typeof readChoiceLists>;

/** What a customer has chosen. */
export interface ItemChoices {
  /** Of an item that isn't a garment. */
  variantId: Id | null;
  options: OptionChoicesByGroup;
  combo: ComboChoiceBySlot;
  color: string;
  size: string;
}

export const NOTHING_CHOSEN: ItemChoices = {
  variantId: null,
  options: {},
  combo: {},
  color: '',
  size: '',
};

export function readChoiceLists(item: MenuItem, isFashion: boolean) {
  const { option_groups, variants, combo_slots } = getItemChoices(item);
  const groups = sortItemOptionGroups(option_groups);
  return {
    isCombo: !!item.is_combo,
    slots: sortMenuComboSlots(combo_slots),
    hasOptions: !!item.has_option_groups || groups.length > 0,
    groups,
    hasVariants: !!item.has_variants,
    variants,
    isFashion,
    ...(isFashion ? readGarment(item) : { colors: [], sizes: [] }),
  };
}

/** Before the variants are there, a list's summary of them serves to choose from. */
function readGarment(item: MenuItem) {
  const { variants } = getItemChoices(item);
  if (variants.length) {
    const sizes = sortFashionSizes(uniqueValues(variants.map(({ size }) => size)));
    return { colors: getVariantColors({ variants }), sizes };
  }
  const { colors, sizes } = getFashionVariantSummary(item);
  return { colors: colors.map(({ name }) => name), sizes: sizes.map(({ value }) => value) };
}

/** Whether there is a variant of a colour and a size, as far as they are named and anybody knows. */
export const isOffered = ({ variants }: ItemChoiceLists, color: string, size: string) =>
  !variants.length || isInStock(variants, size, color);

/** The ids that are chosen in a group after a tap on one of its options. */
export function toggleOption(group: MenuOptionGroup, option: MenuOption, chosen: number[] = []) {
  const { id } = option;
  const isChosen = chosen.includes(id);
  if (isItemOptionOutOfStock(option)) return chosen;
  if (takesOneOption(group)) {
    if (!isChosen) return [id];
    return group.required ? chosen : [];
  }
  if (isChosen) return chosen.filter((other) => other !== id);
  return chosen.length >= (group.max_select ?? Infinity) ? chosen : [...chosen, id];
}

/** The id that fills a slot after a tap on one of its choices. */
export function toggleComboChoice(slot: MenuComboSlot, choice: MenuComboChoice, chosen?: number) {
  const { choice_item_id: id } = choice;
  return slot.required || id !== chosen ? id : undefined;
}

/**
 * The choices without those that can't be had: of a record that has changed, and a size that the
 * chosen colour doesn't come in.
 */
export function keepPossible(choices: ItemChoices, lists: ItemChoiceLists): ItemChoices {
  const color = isOffered(lists, choices.color, '') ? choices.color : '';
  return {
    variantId: choices.variantId,
    options: Object.fromEntries(
      lists.groups.map((group) => [group.id, chosenInStock(group, choices.options)]),
    ),
    combo: Object.fromEntries(
      lists.slots.map((slot) => {
        const chosen = choices.combo[slot.id];
        const isThere = slot.choices.some((choice) => choice.choice_item_id === chosen);
        return [slot.id, isThere ? chosen : undefined];
      }),
    ),
    color,
    size: isOffered(lists, color, choices.size) ? choices.size : '',
  };
}

function chosenInStock(group: MenuOptionGroup, chosen: OptionChoicesByGroup) {
  const inStock = group.options.filter((option) => !isItemOptionOutOfStock(option));
  return (chosen[group.id] ?? []).filter((id) => inStock.some((option) => option.id === id));
}
