import { readEach, sourceOf } from '@/core/api/values';
import type { MenuCategory, MenuItem } from '@/core/records/menuItem';

import { listMenuItems } from '../categories/menuCategories';
import { readMenuItem } from '../items/readMenuItem';
import { mergeSearchableItems } from '../search/searchIndex';

/**
 * The combo that stands above the menu: of those with hours of their own, the one that the business
 * puts first. It comes with the menu, and none appears later above what somebody looks at.
 */
export function findFeaturedCombo(categories: MenuCategory[], featured: unknown): MenuItem | null {
  const known = mergeSearchableItems([
    listMenuItems(categories, 'en'),
    readEach(featured, readMenuItem),
  ]);
  const combos = known.filter((item) => item.is_combo && hasOwnHours(item));
  const [first = null] = combos.sort((a, b) => placeOf(a) - placeOf(b));
  return first;
}

const hasOwnHours = (item: MenuItem) =>
  String(sourceOf(item).schedule_mode).toLowerCase() === 'custom';

function placeOf(item: MenuItem) {
  const place = Number(sourceOf(item).sort_order);
  return Number.isFinite(place) ? place : Number.MAX_SAFE_INTEGER;
}
