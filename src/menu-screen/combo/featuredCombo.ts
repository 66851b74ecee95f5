import { flattenMenuCategories } from '@/catalogue/categories/menuCategories';
import { isExplicitTrue } from '@/catalogue/items/explicitFlags';
import { isFilled } from '@/catalogue/items/fields';
import { prepareMenuItemForList } from '@/catalogue/pictures/galleries';
import { mergeSearchableItems } from '@/catalogue/search/searchIndex';
import type { MenuItem } from '@/core/records/menuItem';
import type { MenuOverview } from '@/core/records/menuOverview';

/**
 * The combo that stands above the menu: of those with hours of their own, the one that the business
 * puts first. It comes with the menu, and none appears later above what somebody looks at.
 */
export function findFeaturedCombo(menu: MenuOverview): MenuItem | null {
  const known = mergeSearchableItems([
    flattenMenuCategories(menu.categories),
    menu.featured_combos ?? [],
  ]);
  const combos = known.filter(
    (item) =>
      isExplicitTrue(item.is_combo) && String(item.schedule_mode).toLowerCase() === 'custom',
  );
  const [first = null] = combos.sort((a, b) => placeOf(a) - placeOf(b));
  return prepareMenuItemForList(first);
}

function placeOf({ sort_order: place }: MenuItem) {
  const number = isFilled(place) ? Number(place) : NaN;
  return Number.isFinite(number) ? number : Number.MAX_SAFE_INTEGER;
}
