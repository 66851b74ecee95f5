/*
 * Answers the directory's list requests: businesses by root category, flat pages of businesses,
 * those with a menu, and the parts of one category. For businesses the query passes through
 * `findBusinesses`, which starts from the approved ones, filters and sorts them; the handlers then
 * cut a page where they need one and describe the rows last. `listSubcategories` goes without that
 * search and reads the categories directly. Search texts are kept between requests in
 * `searchTexts`.
 */
import { categories } from '../data/categories';
import { cities } from '../data/places';
import { hasMenu } from '../menus/catalogue';
import { createSearch } from '../menus/search';
import { type Handler, ok, pageOf, refuse } from '../protocol';
import type { Texts } from '../records';
import type { State } from '../state';
import { languageOf } from '../translations';
import type { Business } from './business';
import { isInCategory, openBusinesses } from './businesses';
import { describeBusinesses, describeCategory } from './describeBusiness';
import { detailsOf } from './details';
import { summarizeReviews } from './reviews';

const USUAL_PAGE = 20;

/** The root categories, each with those of its businesses that a city and a search leave. */
export const listCategoriesWithBusinesses: Handler = ({ query }, state) => {
  const language = languageOf(query);
  const found = findBusinesses(query, state);
  // A business appears under each root category that it belongs to, be it through a subcategory,
  // and roots left without one are dropped.
  const rows = categories
    .filter(({ parentId }) => parentId === undefined)
    .map((category) => ({
      ...describeCategory(category, language, state),
      businesses: describeBusinesses(
        found.filter((business) => isInCategory(business, category.id)),
        language,
        state,
      ),
    }))
    .filter(({ businesses }) => businesses.length > 0);
  return ok({ data: rows });
};

export const listBusinesses: Handler = ({ query }, state) => {
  // Cut before describing, so that only the businesses of this page are worked out in full.
  const { data, ...page } = pageOf(findBusinesses(query, state), query, USUAL_PAGE);
  return ok({ data: describeBusinesses(data, languageOf(query), state), ...page });
};

export const listBusinessesWithMenu: Handler = ({ query }, state) => {
  // Filtered before the page is cut; the other way round, pages would come out with gaps.
  const found = findBusinesses(query, state).filter((business) => hasMenu(state, business));
  const { data, ...page } = pageOf(found, query, USUAL_PAGE);
  return ok({ data: describeBusinesses(data, languageOf(query), state), ...page });
};

export const listSubcategories: Handler = ({ params, query }, state) => {
  const language = languageOf(query);
  // The path may name the category by slug or by id: `restaurant` and `2` lead to the same one.
  const main = categories.find(
    ({ id, slug }) => slug === params.category || String(id) === params.category,
  );
  if (!main) return refuse(404, 'There is no such category.');
  return ok({
    main_category: describeCategory(main, language, state),
    subcategories: categories
      .filter(({ parentId }) => parentId === main.id)
      .map((category) => describeCategory(category, language, state)),
  });
};

/** Every filter that the directory knows; what isn't named doesn't narrow the list. */
function findBusinesses(query: URLSearchParams, state: State): Business[] {
  const [wanted, wantedCities, provinces] = ['category', 'city', 'province'].map((name) =>
    listOf(query.get(name)),
  );
  // Blank words come out as an empty string, which counts as no search.
  const question = query.get('q')?.trim();
  const isFound = question ? createSearch(question) : undefined;
  // The filters are joined by and, the values within one by or: `city=11,41&category=2,3` keeps
  // what is in either city and in either category.
  const found = openBusinesses(state).filter(
    (business) =>
      (!wanted || wanted.some((id) => isInCategory(business, Number(id)))) &&
      (!wantedCities || wantedCities.includes(String(business.cityId))) &&
      (!provinces || provinces.includes(provinceOf(business))) &&
      (query.get('discount') !== 'true' || business.discountPercent !== undefined) &&
      (query.get('safe') !== 'true' ||
        detailsOf(business).services.some(({ paysSafely }) => paysSafely)) &&
      (!isFound || isFound(searchable(business))),
  );
  // Sorting in place leaves the list in the state alone, since `filter` has just made a new array.
  return query.get('sort') === 'newest'
    ? found.sort((one, other) => other.id - one.id)
    : sortByRating(found, state);
}

function sortByRating(businesses: Business[], state: State): Business[] {
  // Each average is worked out once, not at every comparison. A business without one counts as 0,
  // and equal ratings go by the lower id.
  const ratings = new Map(businesses.map((one) => [one, summarizeReviews(state, one).average]));
  const ratingOf = (one: Business) => ratings.get(one) ?? 0;
  return businesses.sort((one, other) => ratingOf(other) - ratingOf(one) || one.id - other.id);
}

/** A list joined by commas; nothing when there is none. */
function listOf(value: string | null): string[] | undefined {
  // `2,,3` gives two parts; an empty value gives none and so doesn't filter.
  const parts = (value ?? '').split(',').filter(Boolean);
  return parts.length > 0 ? parts : undefined;
}

const provinceOf = ({ cityId }: Business) =>
  String(cities.find(({ id }) => id === cityId)?.province.id);

/**
 * Keyed by the record: a changed business is a new object, so its old texts are no longer used.
 */
const searchTexts = new Map<Business, { name: Texts; about: Texts }>();

/** A business is found by its name, by what it says of itself, and by its categories. */
function searchable(business: Business) {
  const known = searchTexts.get(business);
  if (known) return known;
  // Parents count too, so a grill is also found by the names of the restaurant category.
  const names = categories
    .filter(({ id }) => isInCategory(business, id))
    .map(({ name }) => `${name.en} ${name.ar} ${name.ckb}`);
  const { en, ar, ckb } = business.name;
  const texts = { name: { en: [en, ...names].join(' '), ar, ckb }, about: business.about };
  searchTexts.set(business, texts);
  return texts;
}
