import { replaceEqualDeep } from '@tanstack/react-query';

import { firstOf, isFilled, isRecord } from '@/core/api/values';
import type { ServerRecord } from '@/core/records/serverRecord';

import { isHiddenMenuItem } from '../items/renderableItems';

/** Whether an item can be ordered at the moment, and when it can again. */
export interface ItemAvailability {
  is_available_now?: unknown;
  available_again_at?: unknown;
}

/** By the id of the item, as text. */
type AvailabilityById = Map<string, ItemAvailability>;

/**
 * Brings a shown menu up to date with what the server says now. Whatever stayed the same is the
 * very same object afterwards, up to the whole menu, so that nothing of it is drawn again.
 */
export function mergeMenuAvailabilityOverview<T>(held: T, fresh: unknown): T {
  if (!isRecord(fresh)) return held;
  if (!isRecord(held)) return fresh as T;
  const merged: ServerRecord = applyItemAvailabilityById(held, collectItemAvailabilityById(fresh));
  const business = mergeRecords(merged.business, fresh.business);
  const settings = mergeRecords(merged.settings, fresh.settings);
  // They stand beside the settings as well, and count before those there.
  const delivery_rules = replaceEqualDeep(
    merged.delivery_rules,
    fresh.delivery_rules ?? merged.delivery_rules,
  );
  const same =
    business === merged.business &&
    settings === merged.settings &&
    delivery_rules === merged.delivery_rules;
  return (same ? merged : { ...merged, business, settings, delivery_rules }) as T;
}

/** What a reply says about every item in it, however deep. */
export function collectItemAvailabilityById(
  reply: unknown,
  found: AvailabilityById = new Map(),
): AvailabilityById {
  for (const { id, is_available_now, available_again_at } of listItems(reply)) {
    found.set(String(id), { is_available_now, available_again_at });
  }
  return found;
}

export function applyItemAvailabilityById<T>(value: T, fresh: AvailabilityById): T {
  const isOutdated = (item: ServerRecord) => {
    const now = fresh.get(String(item.id));
    return (
      !!now &&
      (now.is_available_now !== item.is_available_now ||
        now.available_again_at !== item.available_again_at)
    );
  };
  // Most polls bring nothing new, and this is much quicker than to walk through the whole menu.
  return listItems(value).some(isOutdated) ? (update(value as object) as T) : value;

  function update(part: object) {
    let copy = part as ServerRecord;
    if (isItem(copy) && isOutdated(copy)) copy = { ...copy, ...fresh.get(String(copy.id)) };
    forEachObject(part, (entry, name) => {
      const updated = update(entry);
      if (updated === entry) return;
      if (copy === part) copy = (Array.isArray(part) ? [...part] : { ...part }) as ServerRecord;
      copy[name] = updated;
    });
    return copy;
  }
}

/**
 * Whether an item is not for recommending: it was hidden, deleted or taken off the menu. This is
 * not about the hour of the day.
 */
export function isUnavailableMenuItem(item: ServerRecord | null | undefined) {
  if (!item || isHiddenMenuItem(item) || item.deleted_at || item.deletedAt) return true;
  const available = firstOf(item, ['is_available', 'available', 'isAvailable']);
  const status = firstOf(item, ['status', 'availability_status'], isFilled);
  return (
    [false, 0, '0', 'false'].includes(available as string) ||
    UNAVAILABLE_STATUSES.includes(String(status).toLowerCase())
  );
}

const UNAVAILABLE_STATUSES = [
  'unavailable',
  'disabled',
  'inactive',
  'sold_out',
  'out_of_stock',
  'draft',
];

const mergeRecords = (held: unknown, fresh: unknown) =>
  replaceEqualDeep(held, { ...(held as ServerRecord), ...(fresh as ServerRecord) });

const itemsOf = new WeakMap<object, ServerRecord[]>();

/** Every record below a value that tells the availability of an item. */
function listItems(value: unknown): ServerRecord[] {
  if (typeof value !== 'object' || value === null) return [];
  let items = itemsOf.get(value);
  if (!items) {
    items = [];
    addItems(value, items);
    itemsOf.set(value, items);
  }
  return items;
}

function addItems(value: object, items: ServerRecord[]) {
  if (isItem(value as ServerRecord)) items.push(value as ServerRecord);
  forEachObject(value, (entry) => addItems(entry, items));
}

/** The records and lists directly inside of one. */
function forEachObject(parent: object, callback: (entry: object, name: string) => void) {
  for (const name in parent) {
    const entry = (parent as ServerRecord)[name];
    if (typeof entry === 'object' && entry !== null) callback(entry, name);
  }
}

const isItem = (record: ServerRecord) =>
  record.id !== undefined && record.id !== null && Object.hasOwn(record, 'is_available_now');
