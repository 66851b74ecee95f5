/*
 * Answers requests for categories, slides, selected businesses and provinces from fixed data. Each
 * handler takes the language from the query, turns records into rows in that language, and returns
 * them whole under `data` or cut into pages by `pageOf`. Nothing is changed or remembered between
 * requests.
 */
import { categories } from './data/categories';
import { provinces } from './data/places';
import { slides } from './data/slides';
import { businessesIn, describeBusinesses, describeCategory, openBusinesses } from './directory';
import { type Handler, ok, pageOf } from './protocol';
import type { Language, Province } from './records';
import { languageOf, translated } from './translations';

export const listCategories: Handler = ({ query }) =>
  ok({ data: categories.map((category) => describeCategory(category, languageOf(query))) });

export const listCategoriesWithBusinesses: Handler = ({ query }) => {
  const language = languageOf(query);
  // Only top-level categories get a row here; `listCategories` also returns those with a parent.
  const rows = categories
    .filter(({ parentId }) => parentId === undefined)
    .map((category) => ({
      ...describeCategory(category, language),
      businesses: describeBusinesses(businessesIn(category), language),
    }));
  return ok({ data: rows });
};

export const listSlides: Handler = ({ query }) => {
  const language = languageOf(query);
  // Texts are reduced to the one language asked for, and the picture name becomes a relative path.
  const rows = slides.map(({ id, title, description, picture }) => ({
    id,
    title: title[language],
    description: description[language],
    image: `pictures/slide/${picture}.svg`,
    link: null,
  }));
  return ok(pageOf(rows, query, 20));
};

export const listSpecialBusinesses: Handler = ({ query }) => {
  // Filtering comes before paging, so pages are cut from special businesses only.
  const special = openBusinesses.filter((business) => business.special);
  return ok(pageOf(describeBusinesses(special, languageOf(query)), query, 12));
};

export const listDiscountBusinesses: Handler = ({ query }) => {
  // The comparison is with undefined, so a discount of 0 would still be listed.
  const reduced = openBusinesses.filter(({ discountPercent }) => discountPercent !== undefined);
  return ok(pageOf(describeBusinesses(reduced, languageOf(query)), query, 12));
};

export const listProvinces: Handler = ({ query }) => {
  const language = languageOf(query);
  return ok({ data: provinces.map((province) => describeProvince(province, language)) });
};

/**
 * Each city repeats the id of its province, so it can be used apart from it.
 */
function describeProvince(province: Province, language: Language) {
  return {
    id: province.id,
    ...translated('name', province.name, language),
    cities: province.cities.map((city) => ({
      id: city.id,
      slug: city.slug,
      ...translated('name', city.name, language),
      province_id: province.id,
      latitude: city.lat,
      longitude: city.lon,
    })),
  };
}
