import { categories } from '../data/categories';
import { coverOf } from '../data/covers';
import { neighbourhoods } from '../data/neighbourhoods';
import { cities } from '../data/places';
import type { Position } from '../maps/streets';
import { readOpenness } from '../menus/hours';
import { createChance } from '../random';
import type { Category, Language } from '../records';
import type { State } from '../state';
import { translated } from '../translations';
import type { Business } from './business';
import { openBusinesses } from './businesses';

export function describeBusiness(business: Business, language: Language, state: State) {
  const { id, picture, phone, discountPercent, special } = business;
  const city = findCity(business.cityId);
  const { isOpen, nextOpening } = readOpenness(business, state);
  return {
    id,
    slug: business.slug,
    ...translated('name', business.name, language),
    ...translated('description', business.about, language),
    ...translated('short_description', business.about, language),
    logo: `pictures/logo/${picture}.svg`,
    banner: `pictures/banner/${coverOf(business)}.svg`,
    gallery: [{ img: `pictures/banner/${coverOf(business)}.svg` }],
    menu_link: business.menu ? `https://www.ziruzi.example/palvo/${id}` : null,
    category_ids: business.categoryIds,
    cats: categories
      .filter((category) => business.categoryIds.includes(category.id))
      .map((category) => ({
        category_id: category.id,
        categories: nameCategory(category, language),
      })),
    city_id: city.id,
    city_name: translated('name', city.name, language),
    province_name: translated('name', city.province.name, language),
    ...positionOf(business),
    phone,
    mobile: phone,
    whatsapp: phone,
    instagram: business.slug,
    reviews_rating_sum: business.rating,
    is_open_now: isOpen,
    next_open_at: nextOpening,
    is_home_special: special ?? false,
    has_home_discount: discountPercent !== undefined,
    has_discount: discountPercent !== undefined,
    discount_percent: discountPercent ?? null,
    prices: [{ price: null, discount: discountPercent ?? 0, safe_payment: paysSafely(business) }],
  };
}

export function describeBusinesses(list: Business[], language: Language, state: State) {
  return list.map((business) => describeBusiness(business, language, state));
}

export function describeCategory(category: Category, language: Language, state: State) {
  const picture = `pictures/icon/${category.picture}.svg`;
  const inCategory = businessesIn(category, state);
  return {
    ...nameCategory(category, language),
    icon: picture,
    image: picture,
    parent: category.parentId ?? null,
    parent_id: category.parentId ?? null,
    has_subcategories: categories.some(({ parentId }) => parentId === category.id),
    business_count: inCategory.length,
    menu_business_count: inCategory.filter(({ menu }) => menu).length,
  };
}

const nameCategory = ({ id, slug, name }: Category, language: Language) => ({
  id,
  slug,
  ...translated('name', name, language),
});

export function businessesIn({ id }: Category, state: State): Business[] {
  return openBusinesses(state).filter(({ categoryIds }) => categoryIds.includes(id));
}

/** Two of three take part in safe payment. */
export const paysSafely = ({ id }: Business) => id % 3 !== 0;

/** Somewhere in the business's city, always the same place. */
export function positionOf({ slug, cityId }: Business): Position {
  const chance = createChance(slug);
  const around = neighbourhoods.filter((one) => one.cityId === cityId);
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
