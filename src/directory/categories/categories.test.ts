/*
 * Tests how categories are read, counted, labelled, arranged on the home screen and opened. The
 * helpers pass plain objects in the server's shape through the real readers, so a change in
 * reading shows up here too. Counts come from businesses built the same way, and the arrangement
 * is then compared by slugs, labels or route parameters.
 */
import type { BusinessCategory } from '@/core/records/business';
import { normalizeCategoryKey } from '@/core/records/categoryKey';
import { readBusiness } from '@/core/records/readBusiness';
import { readCity } from '@/core/records/readCity';

import { getBusinessCategoryCounts } from './categoryKeys';
import { getDisplayCategoryLabel } from './categoryLabels';
import { categoryRouteParams, isVipSmokersCategory } from './categoryOpening';
import { buildMenusHomeCategories } from './homeCategories';
import { readCategory } from './readCategory';

/**
 * Stands for the state in which no business has been loaded yet.
 */
const NO_COUNTS = { byId: {}, byKey: {} };
const named = (slug: string, id: number, more = {}) =>
  readCategory({ id, slug, name: slug, ...more });
const countOf = (...businesses: object[]) =>
  getBusinessCategoryCounts(businesses.map((business) => readBusiness({ ...business })));

/** Categories with ids from 1, each with one business. */
function arrange(slugs: string[]) {
  const categories = slugs.map((slug, i) => named(slug, i + 1));
  // These businesses carry nothing but an id, so byKey stays empty and the categories can be
  // matched by id alone.
  const counts = countOf(...categories.map(({ id }) => ({ category_ids: [id] })));
  const { hero, chips } = buildMenusHomeCategories({ categories, counts, language: 'en' });
  const slugsOf = (list: BusinessCategory[]) => list.map(({ slug }) => slug);
  return { categories, hero, slugs: [slugsOf(hero), slugsOf(chips)] };
}

// Each row lists the slugs as they arrive, then the large cards, then the chips. In the first two
// rows "cafe" is in neither result, because the restaurant's card takes it in; in the last, one
// category covers both and stays whole.
test.each([
  [
    ['smart-phones', 'clothing-store', 'restaurant', 'cafe', 'vip-smokers', 'supermarket'],
    ['supermarket', 'restaurant', 'smart-phones'],
    ['clothing-store', 'vip-smokers'],
  ],
  [
    ['pharmacy', 'market', 'cafe', 'restaurant', 'diet-and-healthy', 'pet-shop'],
    ['market', 'restaurant'],
    ['pharmacy', 'diet-and-healthy', 'pet-shop'],
  ],
  [['restaurant-cafe'], ['restaurant-cafe'], []],
])(
  '%j: the important ones are large, and cafes share the restaurants’ card',
  (all, hero, chips) => {
    expect(arrange(all).slugs).toEqual([hero, chips]);
  },
);

test('the restaurants’ card also opens the cafes, in the chosen city', () => {
  const { categories, hero } = arrange(['market', 'clothing', 'restaurant', 'cafe']);
  const city = readCity({ id: 3, name: 'Erbil' });
  // The ids follow the order of the slugs: restaurant is 3 and cafe is 4, hence "3,4". The name
  // remains that of the restaurant alone.
  expect(categoryRouteParams(hero[1]!, { categories, city, language: 'en' })).toMatchObject({
    categoryId: '3,4',
    categoryName: 'restaurant',
    selectedCity: city,
  });
});

test('while nothing is known of the businesses, nine known categories stand in and lead to real ones', () => {
  const categories = [named('cafe', 7)];
  const source = { categories, counts: NO_COUNTS, language: 'ar' } as const;
  const { hero, chips } = buildMenusHomeCategories(source);
  // The words are those of KNOWN_CATEGORY_LABELS, but the order is the home screen's and not that
  // of the table.
  expect([...hero, ...chips].map((category) => getDisplayCategoryLabel(category, 'ar'))).toEqual([
    'ماركت',
    'مطعم',
    'متجر ملابس',
    'مقهى',
    'مكسرات و حلويات',
    'عطور و كماليات',
    'دايت والصحة',
    'VIP Smokers',
    'الحيوانات الأليفة',
  ]);
  const open = (slug: string) =>
    categoryRouteParams(
      chips.find((chip) => chip.slug === slug)!,
      { ...source, city: null },
    );
  expect(open('cafe')).toMatchObject({ categoryId: 7 });
  expect(open('pet-shop')).toBeUndefined();
});

test.each([
  [
    'a business far below it',
    [named('shops', 1), named('gifts', 2, { parent: 1 }), named('toys', 3, { parent: { id: 2 } })],
    true,
  ],
  ['the server’s own count', [named('shops', 1, { menu_business_count: '4' })], true],
  [
    'a count of none, whatever another field says',
    [named('shops', 1, { menu_business_count: 0, menu_count: 5 })],
    false,
  ],
])('a category shows because of %s: %j', (_, categories, shows) => {
  // The only business is in category 3. In the first row it reaches "shops" through two parents,
  // one given as an id and one as a record; in the others it belongs to no listed category, so the
  // server's fields decide.
  const counts = countOf({ category_id: 3 });
  const { chips } = buildMenusHomeCategories({ categories, counts, language: 'en' });
  expect(chips[0]?.slug === 'shops').toBe(shows);
});

test('a business is counted once for a category, however it names it', () => {
  const cafe = { categories: { id: 5, name: 'Cafe', slug: 'cafe-1' } };
  const counts = countOf({ cats: [cafe], category_ids: [5, '7'] }, { cats: [cafe] });
  // The first business names category 5 through both fields yet adds one, and the second adds the
  // other. "cafe-1" loses its number and meets the name "Cafe" under one key.
  expect(counts).toEqual({ byId: { 5: 2, 7: 1 }, byKey: { cafe: 2 } });
  // Normalising alone keeps a trailing number; it is getCategoryMatchKeyVariants that removes it.
  expect(normalizeCategoryKey(' Nuts & Sweets_2 ')).toBe('nuts-and-sweets-2');
  // The two words look alike but are written with different letters for k and y, the Arabic and
  // the Kurdish ones.
  expect(normalizeCategoryKey('كافي')).toBe(normalizeCategoryKey('کافی'));
});

// The slug, a plain name or a translation is enough by itself, but "VIP" without smoking is not.
test.each([
  [{ slug: 'vip-smokers' }, true],
  [{ id: 4, name: 'سجائر' }, true],
  [{ slug: 's-1', name_translations: { ckb: 'جگەرەکێشان' } }, true],
  [{ slug: 'vip-gifts', name: 'VIP' }, false],
])('%j is for smokers: %s', (category, restricted) => {
  expect(isVipSmokersCategory(readCategory(category))).toBe(restricted);
});

// This rule is narrower than the one above: neither "smokers" nor "VIP" suffices alone.
test.each([
  [{ slug: 'vip_smokers' }, true],
  [{ name_translations: { en: 'VIP Smoking Lounge' } }, true],
  [{ name: 'VIP Services' }, false],
  [{ slug: 'smokers' }, false],
])('the directory asks for the age before %j: %s', (category, asks) => {
  expect(readCategory(category).is_for_adults).toBe(asks);
});

test('a category without a name is called by its slug', () => {
  // No known alias occurs in this slug, so it is spelled out as English words.
  expect(getDisplayCategoryLabel(readCategory({ slug: 'vip_gifts-and-toys' }), 'en')).toBe(
    'VIP Gifts & Toys',
  );
  expect(getDisplayCategoryLabel(readCategory({ slug: 'nuts-and-sweets' }), 'ku')).toBe(
    'چەرەزات و شیرینی',
  );
  // The translation is a record with a name inside, and is still read as the category's own name.
  const cafe = readCategory({ name: 'Cafe', name_translations: { ar: { name: 'مقهى' } } });
  expect(getDisplayCategoryLabel(cafe, 'ar')).toBe('مقهى');
});
