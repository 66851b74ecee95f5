/*
 * Works out what a business card shows from the server's record. Names, places and categories
 * share one lookup that prefers the translation, and the prices are reduced to a single discount
 * and a yes or no for payment.
 */
import { resolveMediaUrl } from '@/core/api/backendAddresses';
import { firstText, readEach, sourceOf, valueAt } from '@/core/api/values';
import type { Business } from '@/core/records/business';
import { partsOfPlace } from '@/core/records/cityName';
import { commaIn } from '@/i18n/comma';
import type { ContentLanguage } from '@/i18n/languages';

import { firstPhoto } from '../pictures/pictures';
import { readContacts } from './contacts';
import { saysYes } from './saysYes';

const SHOWN_CATEGORIES = 2;

/** What the card of a business shows. */
export function readBusinessCard(business: Business, language: ContentLanguage) {
  const record = sourceOf(business);
  const nameOf = (named: unknown) =>
    firstText(valueAt(named, `name_translations.${language}`), valueAt(named, 'name'));
  const province = nameOf(record.province_name);
  const city = nameOf(record.city_name);
  // Nameless categories are dropped before counting, so five named ones show two and report three
  // further ones.
  const categories = readEach(record.cats, ({ categories: one }) => nameOf(one)).filter(Boolean);
  return {
    name: nameOf(record),
    picture: resolveMediaUrl(firstPhoto(record).img),
    discount: highestDiscount(record.prices),
    paysSafely: readEach(record.prices, ({ safe_payment }) => saysYes(safe_payment)).some(Boolean),
    rating: formatRating(record.reviews_rating_sum),
    city,
    place: province && city ? partsOfPlace(province, city).join(`${commaIn(language)} `) : '',
    categories: categories.slice(0, SHOWN_CATEGORIES),
    /** How many categories there are beyond those. */
    furtherCategories: Math.max(0, categories.length - SHOWN_CATEGORIES),
    phone: readContacts(record).phone?.target,
  };
}

/** In percent; 0 without a discount. The server names the price to pay in place of the usual one. */
function highestDiscount(prices: unknown) {
  const percents = readEach(prices, ({ price, discount }) => {
    // A price of 10000 with a discount of 7500 gives 25. A discount that is missing, zero or not
    // below the price gives 0.
    const [full, reduced] = [Number(price), Number(discount)];
    return reduced && reduced < full ? Math.round(((full - reduced) / full) * 100) : 0;
  });
  // The 0 is the result without prices, where Math.max would otherwise return -Infinity.
  return Math.max(0, ...percents);
}

/**
 * Whole ratings have no decimals: 4 gives "4", 4.96 gives "5.0", and a missing one "0".
 */
function formatRating(value: unknown) {
  const rating = Number(value) || 0;
  return Number.isInteger(rating) ? String(rating) : rating.toFixed(1);
}
