/*
 * Picks suggestions in one pass over the menu, sorting available items into those that share a
 * category and the rest.
 */
import { sourceOf } from '@/core/api/values';
import type { MenuItem } from '@/core/records/menuItem';

import { sharesCategoryWith } from '../categories/categoryMatching';
import { isUnavailableMenuItem } from '../hours/availability';
import { getItemIdentity } from './renderableItems';

/** What else a customer may like: items of the same category, then any others. */
export function getSimilarMenuItems(
  item: MenuItem | null,
  items: readonly MenuItem[] = [],
  limit = 8,
  lang = 'en',
) {
  if (!item) return [];
  const isOfCategory = sharesCategoryWith(item, lang);
  // Starts with the item's own keys, so that it is never suggested to itself.
  const seen = new Set(keysOf(item));
  const near: MenuItem[] = [];
  const others: MenuItem[] = [];
  for (const other of items) {
    // Enough near items fill the whole result, so the rest needn't be looked at.
    if (near.length >= limit) break;
    if (isUnavailableMenuItem(sourceOf(other))) continue;
    const keys = keysOf(other);
    if (keys.some((key) => seen.has(key))) continue;
    for (const key of keys) seen.add(key);
    (isOfCategory(other) ? near : others).push(other);
  }
  return [...near, ...others].slice(0, limit);
}

/**
 * One product may come with id 1 in one record and menu_item_id "1" in another; as strings the two
 * meet. Without any id, the English name identifies it.
 */
function keysOf(item: MenuItem) {
  const { id, menu_item_id } = sourceOf(item);
  return [
    getItemIdentity(sourceOf(item), item.name.en),
    String(id ?? ''),
    String(menu_item_id ?? ''),
  ].filter(Boolean);
}
