import { readEach, toList } from '@/core/api/values';
import type { MenuComboSelection, MenuOptionSelection } from '@/core/records/cartLine';
import { normalizePositiveId } from '@/core/records/positiveId';

/** What is chosen of an item as a line of a cart holds it, each part with a key that compares it. */
export function describeSelections(options: unknown, combo: unknown) {
  const option_selections = normalizeMenuOptionSelections(options);
  const combo_selections = normalizeMenuComboSelections(combo);
  return {
    option_selections,
    option_selection_key: JSON.stringify(option_selections),
    combo_selections,
    combo_selection_key: JSON.stringify(combo_selections),
  };
}

/** The choices of a line in one form, whatever the order in which they were made. */
export function normalizeMenuOptionSelections(selections: unknown): MenuOptionSelection[] {
  return readEach(selections, ({ option_group_id, option_ids }) => ({
    option_group_id: toId(option_group_id),
    option_ids: [...new Set(toList(option_ids).map(toId))]
      .filter((id) => id > 0)
      .sort((a, b) => a - b),
  }))
    .filter((selection) => selection.option_group_id > 0)
    .sort((a, b) => a.option_group_id - b.option_group_id);
}

export function normalizeMenuComboSelections(selections: unknown): MenuComboSelection[] {
  return readEach(selections, ({ slot_id, choice_item_id }) => ({
    slot_id: toId(slot_id),
    choice_item_id: toId(choice_item_id),
  }))
    .filter((selection) => selection.slot_id > 0 && selection.choice_item_id > 0)
    .sort((a, b) => a.slot_id - b.slot_id || a.choice_item_id - b.choice_item_id);
}

export const getMenuOptionSelectionKey = (selections: unknown) =>
  JSON.stringify(normalizeMenuOptionSelections(selections));

export const getMenuComboSelectionKey = (selections: unknown) =>
  JSON.stringify(normalizeMenuComboSelections(selections));

const toId = (value: unknown) => Number(normalizePositiveId(value));
