import { firstText, isRecord, valueAt } from '@/core/api/records';
import type { Business } from '@/core/records/business';
import { toInstant } from '@/core/records/instant';
import { textIn } from '@/i18n/i18n';
import { toContentLanguage, type AppLanguage } from '@/i18n/languages';

import { getBusinessImageSource } from '../pictures/pictures';
import { getBusinessCategoryLabel } from './businessCategory';
import { getBusinessDedupeKey } from './businessLists';
import { getBusinessMenuTargetId } from './menuTarget';
import { saysYes } from './saysYes';

export interface MarketingBadge {
  type: 'special' | 'discount';
  label: string;
}

/** What a row of a list shows of a business, worked out once when the list arrives. */
export type BusinessRow = ReturnType<typeof readBusinessRow>;

export function readBusinessRow(business: Business, language: AppLanguage) {
  const content = toContentLanguage(language);
  const translated = (field: string) => valueAt(business, `${field}.${content}`);
  const description = getBusinessDescription(business, translated);
  return {
    business,
    key: getBusinessDedupeKey(business) ?? '',
    menuId: getBusinessMenuTargetId(business),
    name: firstText(translated('name_translations'), business.name),
    image: getBusinessImageSource(business),
    // Only a plain yes or no says how it stands.
    isOpen: typeof business.is_open_now === 'boolean' ? business.is_open_now : undefined,
    opensAt: formatOpensAtLabel(business.next_open_at),
    badges: getBusinessMarketingBadges(business, language),
    frame: getBusinessMarketingCardStyle(business),
    rating:
      Number(business.reviews_rating_sum) > 0 ? Number(business.reviews_rating_sum).toFixed(1) : '',
    city: firstText(translated('city_name.name_translations')),
    description,
    category: getBusinessCategoryLabel(business, content),
    categories: description ? [] : getFurtherCategories(business, content),
  };
}

/** The hour and minute in the phone's own time zone, such as "09:30". */
export function formatOpensAtLabel(time?: string | null) {
  const instant = toInstant(time);
  if (instant === null) return '';
  const date = new Date(instant);
  return [date.getHours(), date.getMinutes()]
    .map((part) => String(part).padStart(2, '0'))
    .join(':');
}

export function getBusinessMarketingBadges(business: Business, language: AppLanguage) {
  const text = textIn(language);
  const badges: MarketingBadge[] = [];
  if (saysYes(business.is_home_special)) {
    const { home_special_badge, home_special_badge_text, badge } = business;
    const label = firstText(home_special_badge, home_special_badge_text, badge);
    badges.push({ type: 'special', label: label || text('menus.specialBusinessesBadge') });
  }
  if (saysYes(business.has_home_discount)) {
    const percent = Number(business.discount_percent);
    const label =
      percent > 0 && Number.isFinite(percent)
        ? `-${percent}%`
        : firstText(business.discount_badge, business.discount_label);
    badges.push({ type: 'discount', label: label || text('menus.discountBusinessesBadge') });
  }
  return badges;
}

function getBusinessMarketingCardStyle(business: Business): MarketingBadge['type'] | undefined {
  const { has_home_discount, discount_percent, discount_badge } = business;
  if ([has_home_discount, discount_percent, discount_badge].some(saysYes)) return 'discount';
  return [business.is_home_special, business.home_special_badge].some(saysYes)
    ? 'special'
    : undefined;
}

function getBusinessDescription(business: Business, translated: (field: string) => unknown) {
  const description = firstText(
    translated('description_translations'),
    translated('short_description_translations'),
    business.description,
    business.short_description,
    business.about,
  );
  return description.replace(/<[^>]*>/g, '').trim();
}

/** The first category is the one that the list is about. */
const getFurtherCategories = ({ cats }: Business, language: string) =>
  (Array.isArray(cats) ? cats : [])
    .slice(1, 3)
    .map((link) => valueAt(link, 'categories'))
    .filter(isRecord)
    .map((category) => firstText(valueAt(category, `name_translations.${language}`), category.name))
    .filter(Boolean);
