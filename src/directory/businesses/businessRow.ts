/*
 * Turns the server's record of a business into the finished values that a list row displays, so
 * that a row needs no parsing of its own. readBusinessRow unwraps the record once and hands it to
 * the helpers below, which each settle one value from several possible fields. Translated fields
 * are read in the content language, while the badges' standard wording follows the app language.
 * The description is settled first, because the further categories are gathered only when it is
 * empty.
 */
import { firstText, readEach, readRecord, sourceOf, valueAt } from '@/core/api/values';
import type { Business } from '@/core/records/business';
import { toInstant } from '@/core/records/instant';
import type { ServerRecord } from '@/core/records/serverRecord';
import { BAGHDAD, formatClock } from '@/i18n/clocks';
import { textIn } from '@/i18n/i18n';
import { toContentLanguage, type AppLanguage } from '@/i18n/languages';

import { getBusinessImageSource, getHomeSpecialBusinessImageSource } from '../pictures/pictures';
import { getBusinessCategoryLabel } from './businessCategory';
import { getBusinessCity } from './businessCity';
import { getBusinessMenuTargetId } from './menuTarget';
import { saysYes } from './saysYes';

export interface MarketingBadge {
  type: 'special' | 'discount';
  label: string;
}

/** What a row of a list shows of a business, worked out once when the list arrives. */
export type BusinessRow = ReturnType<typeof readBusinessRow>;

export function readBusinessRow(business: Business, language: AppLanguage) {
  const record = sourceOf(business);
  const content = toContentLanguage(language);
  // Joins the field and the language into one path, so "name_translations" is looked up as
  // "name_translations.ar" when the content language is "ar".
  const translated = (field: string) => valueAt(record, `${field}.${content}`);
  const description = getBusinessDescription(record, translated);
  // A missing rating becomes NaN, which fails the test for more than 0 just as a rating of 0 does,
  // so both are shown as "". A rating of 4 is shown as "4.0".
  const rating = Number(record.reviews_rating_sum);
  return {
    business,
    key: business.key,
    menuId: getBusinessMenuTargetId(record),
    name: firstText(translated('name_translations'), record.name),
    image: getBusinessImageSource(record),
    /** For a card that shows it large. */
    photo: getHomeSpecialBusinessImageSource(record),
    isOpen: business.is_open_now,
    opensAt: formatClock(toInstant(record.next_open_at), BAGHDAD),
    badges: getBusinessMarketingBadges(record, language),
    frame: getBusinessMarketingCardStyle(record),
    rating: rating > 0 ? rating.toFixed(1) : '',
    city: getBusinessCity(record, content),
    description,
    category: getBusinessCategoryLabel(record, content),
    categories: description ? [] : getFurtherCategories(record, content),
  };
}

/**
 * Both badges can appear together, and the special one then comes first. Each falls back to a
 * translated standard wording, so no badge is left without a label.
 */
export function getBusinessMarketingBadges(business: ServerRecord, language: AppLanguage) {
  const text = textIn(language);
  const badges: MarketingBadge[] = [];
  if (saysYes(business.is_home_special)) {
    const { home_special_badge, home_special_badge_text, badge } = business;
    const label = firstText(home_special_badge, home_special_badge_text, badge);
    badges.push({ type: 'special', label: label || text('menus.specialBusinessesBadge') });
  }
  if (saysYes(business.has_home_discount)) {
    // A percentage sent as the text "15.00" becomes the number 15 and gives "-15%". Zero, a
    // missing value or one that is no finite number leads to the server's own wording instead.
    const percent = Number(business.discount_percent);
    const label =
      percent > 0 && Number.isFinite(percent)
        ? `-${percent}%`
        : firstText(business.discount_badge, business.discount_label);
    badges.push({ type: 'discount', label: label || text('menus.discountBusinessesBadge') });
  }
  return badges;
}

/**
 * Picks a single frame, so a discount wins over a special where a business has both. The flag, the
 * percentage or the badge text is each enough for it: a discount_percent of "0.00" doesn't count,
 * but "5" does.
 */
function getBusinessMarketingCardStyle(business: ServerRecord): MarketingBadge['type'] | undefined {
  const { has_home_discount, discount_percent, discount_badge } = business;
  if ([has_home_discount, discount_percent, discount_badge].some(saysYes)) return 'discount';
  return [business.is_home_special, business.home_special_badge].some(saysYes)
    ? 'special'
    : undefined;
}

function getBusinessDescription(business: ServerRecord, translated: (field: string) => unknown) {
  const description = firstText(
    translated('description_translations'),
    translated('short_description_translations'),
    business.description,
    business.short_description,
    business.about,
  );
  // Tags are removed and the words between them stay: "<p>Fresh bread</p>" becomes "Fresh bread".
  // Markup without words ends as "", and the row then lists categories instead.
  return description.replace(/<[^>]*>/g, '').trim();
}

/** The first category is the one that the list is about. */
const getFurtherCategories = ({ cats }: ServerRecord, language: string) =>
  readEach(cats, ({ categories }) => readRecord(categories))
    .slice(1, 3)
    .map((category) => firstText(valueAt(category, `name_translations.${language}`), category.name))
    .filter(Boolean);
