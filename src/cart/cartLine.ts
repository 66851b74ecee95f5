import type {
  MenuCartLine,
  MenuComboSelection,
  MenuOptionSelection,
} from '@/core/records/cartLine';
import { normalizePositiveId } from '@/core/records/positiveId';
import type { Id, ServerRecord } from '@/core/records/serverRecord';

/** Names one line of a cart: an item with its choices. It reads like the line itself. */
export interface MenuCartIdentity extends ServerRecord {
  businessId?: Id | null;
  item_id?: Id | null;
  variant_id: Id | null;
  color: string | null;
  size: string | null;
  option_selections: MenuOptionSelection[];
  option_selection_key: string;
  combo_selections: MenuComboSelection[];
  combo_selection_key: string;
}

/** What can tell which line is meant. */
export type CartLineLike = MenuCartLine | MenuCartIdentity;

export interface MenuCartIdentityParts {
  businessId?: Id | null;
  itemId?: Id | null;
  variantId?: Id | null;
  color?: string | null;
  size?: string | null;
  optionSelections?: unknown;
  comboSelections?: unknown;
}

export function createMenuCartIdentity(parts: MenuCartIdentityParts): MenuCartIdentity {
  const options = normalizeMenuOptionSelections(parts.optionSelections);
  const combo = normalizeMenuComboSelections(parts.comboSelections);
  return {
    businessId: parts.businessId,
    item_id: parts.itemId,
    variant_id: parts.variantId ?? null,
    color: parts.color || null,
    size: parts.size || null,
    option_selections: options,
    option_selection_key: JSON.stringify(options),
    combo_selections: combo,
    combo_selection_key: JSON.stringify(combo),
  };
}

/** The choices of a line in one form, whatever the order in which they were made. */
export function normalizeMenuOptionSelections(selections: unknown): MenuOptionSelection[] {
  return records(selections)
    .map((selection) => ({
      option_group_id: toId(selection?.option_group_id),
      option_ids: [...new Set(list(selection?.option_ids).map(toId))]
        .filter((id) => id > 0)
        .sort((a, b) => a - b),
    }))
    .filter((selection) => selection.option_group_id > 0)
    .sort((a, b) => a.option_group_id - b.option_group_id);
}

export function normalizeMenuComboSelections(selections: unknown): MenuComboSelection[] {
  return records(selections)
    .map((selection) => ({
      slot_id: toId(selection?.slot_id),
      choice_item_id: toId(selection?.choice_item_id),
    }))
    .filter((selection) => selection.slot_id > 0 && selection.choice_item_id > 0)
    .sort((a, b) => a.slot_id - b.slot_id || a.choice_item_id - b.choice_item_id);
}

export const getMenuOptionSelectionKey = (selections: unknown) =>
  JSON.stringify(normalizeMenuOptionSelections(selections));

export const getMenuComboSelectionKey = (selections: unknown) =>
  JSON.stringify(normalizeMenuComboSelections(selections));

/** Lines are never changed but replaced, so each keeps the key that was built for it. */
const lineKeys = new WeakMap<object, string>();

/** Two lines, or a line and an identity, are the same line when this text is the same. */
export function getCartLineKey(line: CartLineLike) {
  let key = lineKeys.get(line);
  if (key === undefined) {
    key = joinCartLineKey(
      getAnyItemId(line),
      line.variant_id,
      line.color,
      line.size,
      getMenuOptionSelectionKey(line.option_selections),
      getMenuComboSelectionKey(line.combo_selections),
    );
    lineKeys.set(line, key);
  }
  return key;
}

export const joinCartLineKey = (itemId: string | null, ...choices: unknown[]) =>
  JSON.stringify([itemId, ...choices.map((choice) => String(choice ?? ''))]);

export const lineMatches = (a: CartLineLike, b: CartLineLike) =>
  getCartLineKey(a) === getCartLineKey(b);

export const getCartItemId = (line: ServerRecord | null | undefined) =>
  normalizePositiveId(line?.item_id) ?? normalizePositiveId(line?.itemId);

/** Reads items and lines from elsewhere as well. */
export const getAnyItemId = (record: ServerRecord | null | undefined) =>
  getCartItemId(record) ?? normalizePositiveId(record?.id);

export function getCartItemBusinessId(line: ServerRecord | null | undefined) {
  const business = line?.business as ServerRecord | null | undefined;
  return normalizePositiveId(line?.businessId ?? line?.business_id ?? business?.id);
}

export const getItemBusinessId = getCartItemBusinessId;

const toId = (value: unknown) => Number(normalizePositiveId(value));

const list = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

const records = (value: unknown) => list(value) as (ServerRecord | null)[];
