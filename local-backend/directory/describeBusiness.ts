/*
 * Translates businesses, services, photos and categories into the shape that the API replies with.
 * `describeBusiness` gathers its row from the record itself, from `detailsOf` for place, photos
 * and services, and from the opening hours, the menu and the reviews. Categories are described by
 * counting the approved businesses in them, so their numbers follow the state at each request.
 * Many empty or missing values leave as null, which is what the closing `||` and `??` are for.
 */
import { categories } from '../data/categories';
import { cities } from '../data/places';
import { pictureAddress } from '../files/uploads';
import type { Position } from '../maps/streets';
import { hasMenu } from '../menus/catalogue';
import { readOpenness } from '../menus/hours';
import type { Category, Language } from '../records';
import type { State } from '../state';
import { translated } from '../translations';
import type { Business, Photo, Service } from './business';
import { isInCategory, openBusinesses } from './businesses';
import { detailsOf } from './details';
import { summarizeReviews } from './reviews';

export function describeBusiness(business: Business, language: Language, state: State) {
  const { id, phone, discountPercent, special } = business;
  const { place, photos, services } = detailsOf(business);
  // An unknown city gives null fields here, whereas `positionOf` throws when it has to fall back
  // on one.
  const city = cities.find(({ id }) => id === business.cityId);
  const { isOpen, nextOpening } = readOpenness(business, state);
  // With a menu, the link leads to a page made from the id; without one, to the page that the
  // owner named, if there is any.
  const sells = hasMenu(state, business);
  const isReduced = discountPercent !== undefined;
  // In `phone` and `whatsapp`, `??` falls back to the main number only when the other was never
  // set. One that the owner emptied is `''`, which stays and then becomes null through `||`.
  return {
    id,
    slug: business.slug,
    ...translated('name', business.name, language),
    ...translated('description', business.about, language),
    ...translated('short_description', business.about, language),
    logo: logoOf(business),
    banner: bannerOf(business),
    gallery: photos.map(describePhoto),
    has_menu: sells,
    menu_link: sells ? `https://www.ziruzi.example/palvo/${id}` : business.menuLink || null,
    category_ids: business.categoryIds,
    cats: categories
      .filter((category) => business.categoryIds.includes(category.id))
      .map((category) => ({
        category_id: category.id,
        categories: nameCategory(category, language),
      })),
    city_id: city?.id ?? null,
    city_name: city ? translated('name', city.name, language) : null,
    province_id: city?.province.id ?? null,
    province_name: city ? translated('name', city.province.name, language) : null,
    lat: place?.lat ?? null,
    lon: place?.lon ?? null,
    phone: (business.secondPhone ?? phone) || null,
    mobile: phone || null,
    whatsapp: (business.whatsapp ?? phone) || null,
    instagram: business.instagram || null,
    reviews_rating_sum: summarizeReviews(state, business).average,
    is_open: isOpen,
    is_open_now: isOpen,
    next_open_at: nextOpening,
    is_home_special: special ?? false,
    has_offer: isReduced,
    has_home_discount: isReduced,
    has_discount: isReduced,
    discount_percent: discountPercent ?? null,
    prices: services.map((service) => describeService(service, language)),
  };
}

export const logoOf = ({ picture }: Business): string | null =>
  picture ? pictureAddress('logo', picture) : null;

/** The picture of the business for a wide place: its own, or its first photo. */
export function bannerOf(business: Business): string | null {
  // Returned as it is, while a photo's picture goes through `pictureAddress` first.
  if (business.banner) return business.banner;
  const [cover] = detailsOf(business).photos;
  return cover ? pictureAddress('banner', cover.picture) : null;
}

export const describePhoto = ({ id, name, picture }: Photo) => ({
  id,
  name,
  img: pictureAddress('banner', picture),
});

/**
 * `discount` holds the price to pay instead, not the amount taken off: 10000 reduced by 20 percent
 * gives 8000, and 0 means no discount.
 */
export function describeService(service: Service, language: Language) {
  const { id, price, reducedPrice, minutes } = service;
  return {
    id,
    ...translated('service_name', service.name, language),
    service_category_id: service.categoryId ?? null,
    price,
    discount: reducedPrice,
    safe_payment: service.paysSafely ? 1 : 0,
    duration_minutes: minutes,
    status: service.isOff ? 'disable' : 'available',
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
    business_count: inCategory.length,
    menu_business_count: inCategory.filter((business) => hasMenu(state, business)).length,
  };
}

const nameCategory = ({ id, slug, name }: Category, language: Language) => ({
  id,
  slug,
  ...translated('name', name, language),
  has_subcategories: categories.some(({ parentId }) => parentId === id),
});

/**
 * A business that lists only a subcategory is counted for the parent as well, and just once if it
 * lists both.
 */
function businessesIn({ id }: Category, state: State): Business[] {
  return openBusinesses(state).filter((business) => isInCategory(business, id));
}

/**
 * Without a place, the city's own point stands in. An unknown city is then an error, so callers
 * get a position or an exception, never null.
 */
export const positionOf = (business: Business): Position =>
  detailsOf(business).place ?? findCity(business.cityId);

function findCity(cityId: number) {
  const city = cities.find(({ id }) => id === cityId);
  if (!city) throw new Error(`There is no city ${cityId}`);
  return city;
}
