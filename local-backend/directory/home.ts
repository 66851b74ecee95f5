/*
 * Answers the requests that fill the home page: categories, slides, special and discounted
 * businesses, and provinces with their cities. Each handler takes the language from the query and
 * turns stored records into rows. The two lists of businesses start from the open ones, add card
 * texts and a picture to the usual description, and are cut to a limit, while the slides come in
 * pages.
 */
import { categories } from '../data/categories';
import { provinces } from '../data/places';
import { slides } from '../data/slides';
import type { Business } from './business';
import { openBusinesses } from './businesses';
import { describeBusiness, describeCategory } from './describeBusiness';
import { detailsOf } from './details';
import { pictureAddress } from '../files/uploads';
import { type Handler, ok, pageOf } from '../protocol';
import type { Language, Province } from '../records';
import { inAllLanguages, languageOf, translated } from '../translations';

export const listCategories: Handler = ({ query }, state) =>
  ok({ data: categories.map((category) => describeCategory(category, languageOf(query), state)) });

export const listSlides: Handler = ({ query }) => {
  const language = languageOf(query);
  const page = query.get('page_name');
  // A slide without a page name is shown on all pages; one with a name only where the query asks
  // for that page.
  const rows = slides
    .filter(({ pageName }) => !pageName || pageName === page)
    .map(({ id, title, description, picture, link }) => ({
      id,
      title: title[language],
      description: description[language],
      image: `pictures/slide/${picture}.svg`,
      link: link ?? null,
    }));
  return ok(pageOf(rows, query, 20));
};

export const listSpecialBusinesses: Handler = ({ query }, state) => {
  const language = languageOf(query);
  // The index counts the special businesses alone, so the styles take turns without gaps: the
  // fifth card gets the first style again.
  const rows = openBusinesses(state)
    .filter(({ special }) => special)
    .map((business, index) => ({
      ...describeBusiness(business, language, state),
      ...inAllLanguages('title', business.name),
      ...inAllLanguages('subtitle', business.about),
      card_style: ['luxury', 'vip', 'gold', 'glass'][index % 4],
      card_image_url: heroOf(business),
    }));
  return ok({ data: limited(rows, query) });
};

export const listDiscountBusinesses: Handler = ({ query }, state) => {
  const language = languageOf(query);
  // Only a missing discount leaves a business out; the check is against undefined, so zero would
  // still pass.
  const rows = openBusinesses(state)
    .filter(({ discountPercent }) => discountPercent !== undefined)
    .map((business) => ({
      ...describeBusiness(business, language, state),
      ...inAllLanguages('title', business.name),
      ...inAllLanguages('subtitle', business.about),
      discount_image_url: heroOf(business),
    }));
  return ok({ data: limited(rows, query) });
};

/**
 * A limit that is missing, zero or not a number falls back to 12, since Number gives 0 or NaN for
 * it.
 */
const limited = <Row>(rows: Row[], query: URLSearchParams) =>
  rows.slice(0, Number(query.get('limit')) || 12);

/** The first thing on its cover, alone. */
function heroOf(business: Business) {
  // Only the part before the first "~" names the picture: "tea~cake" gives "tea". Without photos
  // the answer is null.
  const [cover] = detailsOf(business).photos;
  return cover ? pictureAddress('hero', cover.picture.split('~')[0] ?? '') : null;
}

export const listProvinces: Handler = ({ query }) => {
  const language = languageOf(query);
  return ok({ data: provinces.map((province) => describeProvince(province, language)) });
};

/**
 * Each city repeats the id of its province, so that it can be read apart from the province around
 * it.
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
