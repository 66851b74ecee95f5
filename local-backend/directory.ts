/*
 * Turns business and category records into rows for replies, with texts for the language asked for
 * and pictures as relative addresses. `describeBusiness` joins a record with its city, its
 * categories and a point on the map, while `describeCategory` counts through `businessesIn`. The
 * functions only read the shared lists and build new objects from them.
 */
import { businesses } from './data/businesses';
import { categories } from './data/categories';
import { coverOf } from './data/covers';
import { neighbourhoods } from './data/neighbourhoods';
import { cities } from './data/places';
import type { Position } from './maps/streets';
import { createChance } from './random';
import type { Business, Category, Language } from './records';
import { translated } from './translations';

/**
 * Worked out once, when the module loads, so a business finished later doesn't join the list.
 */
export const openBusinesses = businesses.filter(({ unfinished }) => !unfinished);

export function describeBusiness(business: Business, language: Language) {
  const city = findCity(business.cityId);
  return {
    id: business.id,
    slug: business.slug,
    ...translated('name', business.name, language),
    ...translated('short_description', business.about, language),
    logo: `pictures/logo/${business.picture}.svg`,
    banner: `pictures/banner/${coverOf(business)}.svg`,
    cats: categories
      .filter(({ id }) => business.categoryIds.includes(id))
      .map((category) => ({
        category_id: category.id,
        categories: describeCategory(category, language),
      })),
    province_name: translated('name', city.province.name, language),
    city_name: translated('name', city.name, language),
    ...positionOf(business),
    phone: business.phone,
    reviews_rating_sum: business.rating,
    discount_percent: business.discountPercent ?? null,
  };
}

export function describeBusinesses(list: Business[], language: Language) {
  return list.map((business) => describeBusiness(business, language));
}

export function describeCategory(category: Category, language: Language) {
  return {
    id: category.id,
    slug: category.slug,
    ...translated('name', category.name, language),
    icon: `pictures/icon/${category.picture}.svg`,
    parent: category.parentId ?? null,
    has_subcategories: categories.some(({ parentId }) => parentId === category.id),
    business_count: businessesIn(category).length,
  };
}

/**
 * Matches only ids that the business lists itself: one that has just a subcategory isn't counted
 * for the parent.
 */
export function businessesIn({ id }: Category): Business[] {
  return openBusinesses.filter(({ categoryIds }) => categoryIds.includes(id));
}

/** Somewhere in the business's city, always the same place. */
export function positionOf({ slug, cityId }: Business): Position {
  // Seeded with the slug, so that the draws repeat on each call. Their order matters: the first
  // picks the neighbourhood, the next two shift latitude and longitude.
  const chance = createChance(slug);
  const around = neighbourhoods.filter((one) => one.cityId === cityId);
  // A draw of 2.7 gives index 2, the third neighbourhood. A city without any yields `undefined`
  // and falls back to its own coordinates.
  const place = around[Math.floor(chance.between(0, around.length))] ?? findCity(cityId);
  return {
    lat: Number((place.lat + chance.between(-0.006, 0.006)).toFixed(5)),
    lon: Number((place.lon + chance.between(-0.006, 0.006)).toFixed(5)),
  };
}

function findCity(cityId: number) {
  const city = cities.find(({ id }) => id === cityId);
  if (!city) throw new Error(`There is no city ${cityId}`);
  return city;
}
