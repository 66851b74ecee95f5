/*
 * Turns found items and businesses into the cards that answers carry. Names go out in all
 * languages, except that an item's card names its business only in the language asked for. The
 * same list of required choices fills the card and decides whether one press can order the item,
 * so the two can't disagree.
 */
import { categories, SMOKERS } from '../data/categories';
import type { Business } from '../directory/business';
import { bannerOf } from '../directory/describeBusiness';
import { findMenu } from '../menus/catalogue';
import { describeItem } from '../menus/describeItem';
import { readOpenness } from '../menus/hours';
import { businessTypeOf } from '../menus/settings';
import type { Language } from '../records';
import type { State } from '../state';
import { inAllLanguages } from '../translations';
import type { FoundItem } from './search';

export function describeFoundItem(found: FoundItem, state: State, language: Language) {
  const { item, business, currency } = found;
  const known = describeItem(item, state);
  // No menu, or no category with this id, leaves the card's category undefined.
  const category = findMenu(state, business.id)?.categories.find(
    ({ id }) => id === item.categoryId,
  );
  return {
    id: item.id,
    business_id: business.id,
    ...inAllLanguages('name', item.name),
    ...(item.about && inAllLanguages('description', item.about)),
    price: known.price,
    final_price: known.final_price,
    currency,
    discount_percent: known.discount_percent,
    available: known.is_available_now,
    has_variants: known.has_variants,
    required_options: requiredChoices(found),
    requires_age_gate: isForAdults(business),
    card_url: known.card_url,
    business: {
      id: business.id,
      name: business.name[language],
      type: businessTypeOf(business),
      is_open_now: readOpenness(business, state).isOpen,
    },
    category: category && { id: category.id, ...inAllLanguages('name', category.name) },
  };
}

/**
 * Combo slots count without a check for required, so an item with slots always needs a choice.
 * Required group 7, optional group 8 and slot 3 give [7, 3].
 */
const requiredChoices = ({ item }: FoundItem) => [
  ...item.optionGroups.filter(({ required }) => required).map(({ id }) => id),
  ...item.comboSlots.map(({ id }) => id),
];

/**
 * Goes by the business, not the item, so everything sold there is held back from one-press
 * ordering.
 */
export const isForAdults = ({ categoryIds }: Business) => categoryIds.includes(SMOKERS);

/** Whether one press is enough to order it. */
export const needsNoChoice = (found: FoundItem) =>
  !requiredChoices(found).length && !found.item.variants.length && !isForAdults(found.business);

export function describeFoundBusiness(business: Business, state: State, language: Language) {
  // The order of the categories table decides, not the business's own: with 1 before 3 in the
  // table, a business in [3, 1] is shown under 1.
  const trade = categories.find(({ id }) => business.categoryIds.includes(id));
  return {
    business_id: business.id,
    ...inAllLanguages('name', business.name),
    business_type: businessTypeOf(business),
    category: trade && { id: trade.id, ...inAllLanguages('name', trade.name) },
    is_open_now: readOpenness(business, state).isOpen,
    requires_age_gate: isForAdults(business),
    deal_summary: business.discountPercent
      ? `${DEAL[language]} ${business.discountPercent}%`
      : undefined,
    thumbnail_url: bannerOf(business),
  };
}

/**
 * A discount of 15 reads "Today less: 15%" in English; a discount of 0 gives no summary at all.
 */
const DEAL: Record<Language, string> = {
  en: 'Today less:',
  ar: 'تخفيض اليوم:',
  ckb: 'داشکاندنی ئەمڕۆ:',
};
