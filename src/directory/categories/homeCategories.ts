import type { BusinessCategory } from '@/core/records/business';
import { normalizeCategoryKey } from '@/core/records/categoryKey';
import type { AppLanguage } from '@/i18n/languages';

import { matchKeysOf, type BusinessCategoryCounts } from './categoryKeys';
import { getDisplayCategoryLabel, KNOWN_CATEGORY_LABELS } from './categoryLabels';
import { readCategory } from './readCategory';

/** A category as the first tab shows it. */
export type HomeCategory = BusinessCategory & {
  /** The cafes, which stand under the restaurants' card. */
  _mergedCafeCategoryId?: BusinessCategory['id'];
  /** Stands in while the server's categories aren't known. */
  _isHomeCategoryFallback?: true;
};

const MARKET = ['market', 'mart', 'supermarket', 'grocery', 'بازار', 'مارکێت', 'مارکت'];
const RESTAURANT = ['restaurant', 'food'];
const CAFE = ['cafe', 'coffee'];
const PETS = ['pet'];
const DIET = ['diet-and-healthy', 'diet-healthy', 'dietandhealthy', 'healthy'];

const PREFERRED_CATEGORY_RANKS = [
  ['market'],
  ['restaurant'],
  CAFE,
  ['nuts-and-sweets', 'nuts-sweets'],
  ['cosmetic', 'beauty'],
  ['clothing'],
  ['pharmacy', 'pharmacies'],
  ['bakery', 'bakeries'],
  ['sweet'],
  ['flower'],
  ['pet-shop', 'pets'],
  ['electronic'],
  ['online-shop'],
];

/** One category of each of these comes first, in this order. */
const FEATURED_CATEGORY_GROUPS = [
  MARKET,
  [...RESTAURANT, ...CAFE, 'خواردن', 'مطعم', 'کافێ'],
  ['fashion', 'clothing', 'clothes', 'wear', 'جلوبەرگ', 'ملابس'],
];

/** The order in which the known categories stand while none of the server's is there. */
const FALLBACK_ORDER = [
  'market',
  'restaurant',
  'clothing-store',
  'cafe',
  'nuts-and-sweets',
  'cosmetic',
  'diet-and-healthy',
  'vip-smokers',
  'pet-shop',
];

interface Source {
  categories: BusinessCategory[];
  counts: BusinessCategoryCounts;
  language: AppLanguage;
}

/** The categories that have businesses: the first ones on wide cards, the others as chips. */
export function buildMenusHomeCategories(source: Source) {
  const ranked = foldCafes(rankMenusRootCategories(source));
  const ordered = reorderHomeCategoryItems(pickFeaturedHomeCategories(ranked));
  const items = ordered.length ? ordered : buildHomeCategoryFallbackItems();
  const isHero = (category: HomeCategory) =>
    homeCategoryHasAlias(category, [...MARKET, 'palvo', ...RESTAURANT]);
  return {
    hero: items.filter(isHero),
    chips: items.filter((category) => !isHero(category)),
  };
}

/** Whether one of a category's names contains one of the words, which are category keys. */
export const homeCategoryHasAlias = (category: BusinessCategory, aliases: string[]) =>
  hasAlias(category.names, aliases);

function hasAlias(names: string[], aliases: string[]) {
  const keys = names.map(normalizeCategoryKey);
  return aliases.some((alias) => keys.some((key) => key.includes(normalizeCategoryKey(alias))));
}

function rankMenusRootCategories({ categories, counts, language }: Source): HomeCategory[] {
  const rank = (category: BusinessCategory) => {
    const names = [category.slug, category.plain_name, getDisplayCategoryLabel(category, language)];
    const found = PREFERRED_CATEGORY_RANKS.findIndex((aliases) => hasAlias(names, aliases));
    return found < 0 ? PREFERRED_CATEGORY_RANKS.length : found;
  };
  const byIdentity = new Map<string, { category: BusinessCategory; rank: number }>();
  for (const category of getRootMenuCategories(categories)) {
    const identity = String(category.id ?? category.slug);
    if (byIdentity.has(identity)) continue;
    if (getMenusCategoryCount(category, categories, counts) === 0) continue;
    byIdentity.set(identity, { category, rank: rank(category) });
  }
  return [...byIdentity.values()]
    .sort((one, other) => one.rank - other.rank)
    .map(({ category }) => category);
}

/** The categories without a parent. A list without any is taken whole. */
export function getRootMenuCategories(categories: BusinessCategory[]) {
  const roots = categories.filter(({ parent_id }) => !parent_id);
  return roots.length ? roots : categories;
}

/** How many businesses with a menu there are in a category and below it. */
export function getMenusCategoryCount(
  root: BusinessCategory,
  categories: BusinessCategory[],
  { byId, byKey }: BusinessCategoryCounts,
) {
  const direct = (category: BusinessCategory) =>
    Math.max(
      byId[String(category.id)] ?? 0,
      ...[...matchKeysOf(category.names)].map((key) => byKey[key] ?? 0),
    );
  // The list grows while it is walked through, until no child is left.
  const family = new Set([root]);
  for (const { id } of family) {
    if (id == null) continue;
    for (const category of categories) {
      if (String(category.parent_id) === String(id)) family.add(category);
    }
  }
  const counted = [...family].reduce((sum, category) => sum + direct(category), 0);
  return Math.max(counted, root.menu_business_count);
}

/** Cafes are found with the restaurants, so that the two share a card. */
function foldCafes(categories: HomeCategory[]): HomeCategory[] {
  const cafe = categories.find((category) => homeCategoryHasAlias(category, CAFE));
  const restaurant = categories.find((category) => homeCategoryHasAlias(category, RESTAURANT));
  if (!cafe || !restaurant || cafe.id === restaurant.id) return categories;
  return categories
    .filter((category) => category !== cafe)
    .map((category) =>
      category === restaurant ? { ...category, _mergedCafeCategoryId: cafe.id } : category,
    );
}

function pickFeaturedHomeCategories(categories: HomeCategory[]) {
  const picked = new Set<HomeCategory>();
  for (const words of FEATURED_CATEGORY_GROUPS) {
    const found = categories.find(
      (category) => !picked.has(category) && homeCategoryHasAlias(category, words),
    );
    if (found) picked.add(found);
  }
  for (const category of categories) {
    if (picked.size < FEATURED_CATEGORY_GROUPS.length) picked.add(category);
  }
  return [...new Set([...picked, ...categories])];
}

/** Healthy food changes places with the pets. */
function reorderHomeCategoryItems(categories: HomeCategory[]) {
  const pets = categories.findIndex((category) => homeCategoryHasAlias(category, PETS));
  const diet = categories.findIndex((category) => homeCategoryHasAlias(category, DIET));
  if (pets < 0 || diet < 0) return categories;
  return categories.map((_, i) => categories[i === pets ? diet : i === diet ? pets : i]!);
}

/** What stands in while none of the server's categories is known. */
export const buildHomeCategoryFallbackItems = (): HomeCategory[] =>
  FALLBACK_ORDER.map((slug) => KNOWN_CATEGORY_LABELS.find((known) => known.slug === slug)!).map(
    ({ slug, labels }) => ({
      ...readCategory({
        id: `fallback-home-${slug}`,
        slug,
        name: labels.en,
        name_translations: labels,
        has_subcategories: slug !== 'market',
      }),
      _isHomeCategoryFallback: true,
    }),
  );
