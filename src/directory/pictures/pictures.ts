import { resolveMediaUrl } from '@/core/api/backendAddresses';
import { readRecord, sourceOf } from '@/core/api/values';
import type { BusinessCategory } from '@/core/records/business';
import type { ServerRecord } from '@/core/records/serverRecord';

// The server has named its pictures in many ways over time. Small ones come first in these lists,
// except for cards that show a business large.

const SMALL = [
  'thumbnail',
  'thumb',
  'thumbnail_url',
  'icon_thumbnail',
  'logo_thumbnail',
  'banner_thumbnail',
  'image_thumbnail',
  'image_thumb',
  'cover_thumbnail',
];
const LARGE = ['logo', 'image', 'cover_image', 'cover', 'banner', 'icon', 'business_logo'];

const ICON = [
  'mobile_image',
  'mobile_image_url',
  'banner_thumb',
  'thumbnail_url',
  'thumbnail',
  'image_thumbnail',
  'optimized_image',
  'webp',
  'logo_thumb',
  'image_thumb',
  'cache_url',
  'icon_thumbnail',
  'icon_thumb',
  'icon_thumbnail_url',
  'icon_url',
  'icon',
  'original_icon',
  'image',
  'image_url',
];

const SPECIAL = [
  'card_image_url',
  'special_image_url',
  'home_special_image_url',
  'mobile_image',
  'card_image',
  'special_image',
  'card_url',
];
const DISCOUNT = [
  'discount_image_url',
  'home_discount_image_url',
  'discount_image',
  'card_image_url',
  'mobile_image',
  'card_image',
  'card_url',
];
const BANNER = [
  'menu_banner_url',
  'banner',
  'cover_image',
  'cover',
  'image_url',
  'image',
  'optimized_image',
  'webp',
  'image_path',
  'banner_thumb',
  'menu_banner_thumbnail',
  'banner_thumbnail',
  'image_thumbnail',
  'image_thumb',
  'thumbnail',
  'cache_url',
  'logo_thumb',
  'logo_thumbnail',
  'logo',
];

/** The address of a business's picture, for where it stands small. */
export function getBusinessImageSource(business: ServerRecord) {
  const photo = firstPhoto(business);
  return resolveMediaUrl(
    ...pick(business, SMALL),
    ...pick(photo, SMALL),
    ...pick(business, ['resolved_image', 'image_url']),
    ...pick(photo, ['resolved_image', 'image_url', 'img']),
    ...pick(business, LARGE),
  );
}

/** The picture of a business on a card of its own, for where that is wide. */
export const getHomeSpecialBusinessImageSource = (business: ServerRecord) =>
  resolveMediaUrl(...pick(business, SPECIAL), ...pick(business, BANNER)) ??
  getBusinessImageSource(business);

export const getHomeDiscountBusinessImageSource = (business: ServerRecord) =>
  resolveMediaUrl(...pick(business, DISCOUNT), ...pick(business, BANNER)) ??
  getBusinessImageSource(business);

export const getCategoryIconUri = (category: BusinessCategory) =>
  resolveMediaUrl(...pick(sourceOf(category), ICON));

/** The first photo of a business's gallery, which is its cover. */
export const firstPhoto = ({ gallery }: ServerRecord) =>
  readRecord(Array.isArray(gallery) ? gallery[0] : undefined);

const pick = (record: ServerRecord, fields: string[]) => fields.map((field) => record[field]);
