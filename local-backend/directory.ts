import { businesses } from './data/businesses';
import { categories } from './data/categories';
import { coverOf } from './data/covers';
import { provinces } from './data/places';
import type { Business, Category, Language } from './records';
import { translated } from './translations';

export const openBusinesses = businesses.filter(({ unfinished }) => !unfinished);

export function describeBusiness(business: Business, language: Language) {
  const place = provinces
    .flatMap((province) => province.cities.map((city) => ({ province, city })))
    .find(({ city }) => city.id === business.cityId);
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
    province_name: place && translated('name', place.province.name, language),
    city_name: place && translated('name', place.city.name, language),
    lat: place?.city.lat,
    lon: place?.city.lon,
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

export function businessesIn({ id }: Category): Business[] {
  return openBusinesses.filter(({ categoryIds }) => categoryIds.includes(id));
}
