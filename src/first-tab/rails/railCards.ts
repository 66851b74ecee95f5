import { getName } from '@/catalogue/items/itemNames';
import { getMenuCurrency } from '@/catalogue/items/prices';
import { getBestImageUrl } from '@/catalogue/pictures/imageAddresses';
import { firstText, readFiniteNumber, sourceOf } from '@/core/api/values';
import type { Business } from '@/core/records/business';
import { normalizeBusinessId } from '@/core/records/positiveId';
import type { ServerRecord } from '@/core/records/serverRecord';
import { getBusinessCategoryLabel } from '@/directory/businesses/businessCategory';
import { getBusinessMenuTargetId } from '@/directory/businesses/menuTarget';
import {
  getHomeDiscountBusinessImageSource,
  getHomeSpecialBusinessImageSource,
} from '@/directory/pictures/pictures';
import type { ContentLanguage } from '@/i18n/languages';
import { formatMoney } from '@/i18n/money';

/** What a card of a rail shows, worked out once when its list arrives. */
export interface RailCardModel {
  key: string;
  /** Whose menu it opens; a card without one does nothing. */
  businessId: number | null;
  name: string;
  /** The line below the name; the rail has a word of its own for cards without one. */
  meta: string;
  /** On the picture's corner. */
  mark?: string;
  image?: string;
  /** How a special business wants to look. */
  cardStyle?: string;
}

export const toOrderAgainCards = (
  rows: Business[],
  language: ContentLanguage,
  usualItems: RailCardModel[],
) =>
  rows.map(sourceOf).map((business, i): RailCardModel => {
    const businessId = getBusinessMenuTargetId(business);
    return {
      key: keyOf(business, i),
      businessId,
      name: getName(business, language),
      meta: getBusinessCategoryLabel(business, language),
      mark: timesMark(business.orders_count ?? business.ordersCount),
      image: findPicture(business, usualItems),
    };
  });

export const toUsualItemCards = (rows: ServerRecord[], language: ContentLanguage) =>
  rows.map((item, i): RailCardModel => ({
    key: keyOf(item, i),
    businessId: Number(normalizeBusinessId(item.business_id)) || null,
    name: getName(item, language),
    meta: formatMoney(readFiniteNumber(item.final_price ?? item.price), getMenuCurrency(item)),
    mark: timesMark(item.times_ordered),
    image: getBestImageUrl(item) ?? undefined,
  }));

export const toSpecialCards = (
  rows: Business[],
  language: ContentLanguage,
  usualItems: RailCardModel[],
) =>
  rows.map(sourceOf).map((business, i): RailCardModel => ({
    ...toCuratedCard(business, i, language),
    image: findPicture(business, usualItems),
    cardStyle: String(business.card_style ?? '').toLowerCase(),
  }));

export const toDiscountCards = (rows: Business[], language: ContentLanguage) =>
  rows.map(sourceOf).map((business, i): RailCardModel => {
    const card = toCuratedCard(business, i, language);
    const percent = Number(business.discount_percent ?? business.discount);
    return {
      ...card,
      // "Pizza Roma - 20% off" says the discount twice.
      name:
        card.name
          .split(/\s[-–—]\s/)
          .find((part) => part.trim())
          ?.trim() ?? card.name,
      mark: percent > 0 ? `-${percent}%` : undefined,
      image: getHomeDiscountBusinessImageSource(business),
    };
  });

/** A business without a picture borrows one from what the customer orders there. */
function findPicture(business: ServerRecord, usualItems: RailCardModel[]) {
  const businessId = getBusinessMenuTargetId(business);
  return (
    getHomeSpecialBusinessImageSource(business) ??
    usualItems.find((item) => item.image && item.businessId === businessId)?.image
  );
}

/** Ziruzi writes some cards itself, with a title and a subtitle of their own. */
function toCuratedCard(business: ServerRecord, index: number, language: ContentLanguage) {
  const suffix = language === 'ckb' ? 'ku' : language;
  const written = (field: string) =>
    firstText(business[`${field}_${suffix}`], business[field], business[`${field}_en`]);
  return {
    key: keyOf(business, index),
    businessId: getBusinessMenuTargetId(business),
    name: written('title') || getName(business, language),
    meta: written('subtitle') || getBusinessCategoryLabel(business, language),
  };
}

const timesMark = (times: unknown) => (Number(times) > 1 ? `${Number(times)}x` : undefined);

const keyOf = (row: ServerRecord, index: number) => `${row.id ?? row.menu_item_id ?? ''} ${index}`;
