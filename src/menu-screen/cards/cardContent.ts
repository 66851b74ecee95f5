/*
 * Turns a menu item into the plain values that cards draw, and keeps them for each item and
 * language. Cards call getCardContent while drawing; only the first call for a pair runs readItem.
 */
import { getFashionVariantSummary } from '@/catalogue/fashion/fashionVariants';
import { getMenuItemUnavailableText } from '@/catalogue/hours/availabilityTexts';
import { getDiscountVisualMeta } from '@/catalogue/items/discounts';
import { getItemDescription } from '@/catalogue/items/itemDescription';
import { stripEmoji } from '@/catalogue/items/itemNames';
import { getItemPictures } from '@/catalogue/pictures/galleries';
import type { MenuItem } from '@/core/records/menuItem';
import { perRecord } from '@/core/records/perRecord';
import type { AppLanguage } from '@/i18n/languages';

/**
 * Derived from readItem, so a field added there is known to the cards at once.
 */
export type CardContent = ReturnType<typeof readItem>;

/** What cards show of an item: worked out once for each language, however often it is drawn. */
export const getCardContent = (item: MenuItem, lang: AppLanguage) =>
  (contentsOf(item)[lang] ??= readItem(item, lang));

/**
 * Each item begins with an empty object, which getCardContent fills one language at a time.
 */
const contentsOf = perRecord((_item: MenuItem): Record<string, CardContent> => ({}));

function readItem(item: MenuItem, lang: AppLanguage) {
  const pictures = getItemPictures(item);
  // Only an explicit false closes an item; one whose record says nothing counts as available.
  const isAvailable = item.is_available_now !== false;
  const { colors, sizes } = getFashionVariantSummary(item, lang);
  return {
    name: stripEmoji(item.name[lang]),
    description: stripEmoji(getItemDescription(item, lang)),
    picture: pictures.card,
    pictureCount: pictures.count,
    isAvailable,
    /** Says when it can be ordered again; "" while it can. */
    unavailableText: isAvailable ? '' : getMenuItemUnavailableText(item, lang),
    colors,
    sizes,
    hasChoices: item.has_choices,
    isTrending: item.is_featured || item.is_popular,
    discount: getDiscountVisualMeta(item),
  };
}
