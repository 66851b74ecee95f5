import { describeAvailability } from '../menus/availability';
import type { ComboSlot, Menu, MenuItem, OptionGroup } from '../menus/menu';
import { afterDiscount, roundAmount } from '../menus/prices';
import { isRecord, wholeNumber } from '../protocol';
import type { OrderLine } from '../records';
import type { State } from '../state';

export const MOST_OF_ONE = 99;

type Sent = Record<string, unknown>;
export type LineProblem =
  'unknown_item' | 'unavailable_item' | 'invalid_quantity' | 'invalid_choices';

/** Prices a line from the menu alone: whatever price a client sends along is its claim. */
export function priceLine(
  menu: Menu,
  sent: unknown,
  state: Pick<State, 'startedAt' | 'soldOutItems'>,
): OrderLine | LineProblem {
  if (!isRecord(sent)) return 'unknown_item';
  const item = menu.find(wholeNumber(sent.item_id) ?? 0);
  const quantity = wholeNumber(sent.qty ?? sent.quantity);
  if (!item || item.isDeleted) return 'unknown_item';
  if (item.isHidden) return 'unavailable_item';
  if (!describeAvailability(item, state).is_available_now) return 'unavailable_item';
  if (!quantity || quantity > MOST_OF_ONE) return 'invalid_quantity';

  const variants = takesVariant(item) ? item.variants : [];
  const variant = variants.find(({ id }) => id === wholeNumber(sent.variant_id));
  const options = chooseOptions(item.optionGroups, listOf(sent.option_selections));
  const comboItemIds = fillSlots(item.comboSlots, listOf(sent.combo_selections));
  const isVariantMissing = variants.length > 0 && (!variant || variant.stock === 0);
  if (isVariantMissing || !options || !comboItemIds) return 'invalid_choices';

  return {
    itemId: item.id,
    quantity,
    // As menus show it, a variant without a price of its own costs what its item does.
    price: variant
      ? afterDiscount(variant.price || item.price, item)
      : priceWithOptions(item, options),
    variantId: variant?.id,
    optionIds: options.map(({ option }) => option.id),
    comboItemIds,
  };
}

/** What is chosen in a combo, or of options, takes the place of a variant. */
const takesVariant = ({ optionGroups, comboSlots }: MenuItem) =>
  !optionGroups.length && !comboSlots.length;

interface Chosen {
  group: OptionGroup;
  option: OptionGroup['options'][number];
}

/** The options in the order in which they are priced; nothing when the choice breaks a rule. */
function chooseOptions(groups: OptionGroup[], sent: Sent[]): Chosen[] | undefined {
  const chosen = groups.map((group) => {
    const selection = sent.find((one) => wholeNumber(one.option_group_id) === group.id);
    const ids = new Set(
      Array.isArray(selection?.option_ids) ? selection.option_ids.map(Number) : [],
    );
    const options = group.options.filter(({ id, stock }) => ids.has(id) && stock !== 0);
    const isAllowed =
      options.length === ids.size &&
      options.length <= (group.upTo ?? 1) &&
      (options.length > 0 || !group.required);
    return isAllowed && options.map((option) => ({ group, option }));
  });
  const isKnown = sent.every((one) =>
    groups.some(({ id }) => id === wholeNumber(one.option_group_id)),
  );
  if (!isKnown || chosen.includes(false)) return undefined;
  return chosen
    .flatMap((options) => options || [])
    .sort((one, other) => Number(!!other.group.replacesPrice) - Number(!!one.group.replacesPrice));
}

/** The item's discount counts for what an item can't do without, but not for extras. */
function priceWithOptions(item: MenuItem, chosen: Chosen[]): number {
  return chosen.reduce(
    (total, { group, option }) => {
      if (group.replacesPrice) return afterDiscount(option.price, item);
      return roundAmount(
        total + (group.required ? afterDiscount(option.price, item) : option.price),
      );
    },
    afterDiscount(item.price, item),
  );
}

function fillSlots(slots: ComboSlot[], sent: Sent[]): number[] | undefined {
  const chosen = slots.map(({ id, optional, choiceIds }) => {
    const selection = sent.find((one) => wholeNumber(one.slot_id) === id);
    if (!selection) return optional ? [] : undefined;
    const itemId = wholeNumber(selection.choice_item_id) ?? 0;
    return choiceIds.includes(itemId) ? [itemId] : undefined;
  });
  return chosen.includes(undefined) ? undefined : chosen.flatMap((ids) => ids ?? []);
}

const listOf = (value: unknown): Sent[] => (Array.isArray(value) ? value.filter(isRecord) : []);
