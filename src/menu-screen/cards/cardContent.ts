import { getFashionVariantSummary } from '@/catalogue/fashion/fashionVariants';
import { getMenuItemUnavailableText } from '@/catalogue/hours/availabilityTexts';
import { getDiscountVisualMeta } from '@/catalogue/items/discounts';
import { isExplicitFalse } from '@/catalogue/items/explicitFlags';
import { getItemDescription } from '@/catalogue/items/itemDescription';
import { getName, stripEmoji } from '@/catalogue/items/itemNames';
import { getItemGalleryImages } from '@/catalogue/pictures/galleries';
import { getMenuItemCardImageUri } from '@/catalogue/pictures/imageAddresses';
import type { MenuItem } from '@/core/records/menuItem';
import { perRecord } from '@/core/records/perRecord';

export type CardContent = ReturnType<typeof readItem>;

/** What cards show of an item: worked out once for each language, however often it is drawn. */
export const getCardContent = (item: MenuItem, lang: string) =>
  (contentsOf(item)[lang] ??= readItem(item, lang));

const contentsOf = perRecord((_item: MenuItem): Record<string, CardContent> => ({}));

function readItem(item: MenuItem, lang: string) {
  const pictures = getItemGalleryImages(item);
  const isAvailable = !isExplicitFalse(item.is_available_now);
  const { colors, sizes } = getFashionVariantSummary(item, lang);
  return {
    name: stripEmoji(getName(item, lang)),
    description: stripEmoji(getItemDescription(item, lang)),
    picture: pictures[0]?.cardUri ?? getMenuItemCardImageUri(item),
    pictureCount: pictures.length,
    isAvailable,
    /** Says when it can be ordered again; "" while it can. */
    unavailableText: isAvailable ? '' : getMenuItemUnavailableText(item, lang),
    colors,
    sizes,
    hasChoices: hasChoices(item),
    isTrending: !!(item.is_featured || item.featured || item.is_popular || item.popular),
    discount: getDiscountVisualMeta(item),
  };
}

/** Whether something has to be chosen before the item can be added. Then its sheet opens instead. */
export const hasChoices = (item: MenuItem) =>
  [item.is_combo, item.has_variants, item.has_option_groups].some(isSet) ||
  [item.option_groups, item.variants].some((list) => Array.isArray(list) && list.length > 0);

const isSet = (flag: unknown) => !!flag && !isExplicitFalse(flag);
