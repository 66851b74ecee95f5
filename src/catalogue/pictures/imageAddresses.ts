import { siteURL } from '@/core/api/backendAddresses';
import { firstOf, firstText, firstTextOf, isRecord } from '@/core/api/values';
import type { ServerRecord } from '@/core/records/serverRecord';

type Source = ServerRecord | null | undefined;

/** Where an address stands: under a name of its own, among `image_urls`, or under another name. */
interface Place {
  name: string;
  size?: string;
  others: string[];
  /** The other names in an item's first further picture. */
  othersOfPicture: string[];
}

const THUMBNAIL: Place = {
  name: 'thumbnail_url',
  size: 'thumbnail',
  others: ['image_thumbnail', 'thumbnail', 'thumb', 'image_thumb', 'small_url', 'small'],
  othersOfPicture: ['image_thumbnail', 'thumbnail', 'thumb'],
};
const CARD: Place = {
  name: 'card_url',
  size: 'card',
  others: ['card', 'medium_url', 'medium', 'preview_url', 'preview'],
  othersOfPicture: ['card'],
};
const DETAIL: Place = {
  name: 'detail_url',
  size: 'detail',
  others: ['detail', 'large_url', 'large'],
  othersOfPicture: ['detail'],
};
const PICTURE: Place = {
  name: 'image_url',
  others: ['resolved_image', 'image', 'url', 'path'],
  othersOfPicture: ['image', 'url', 'path'],
};

/** A card takes the thumbnail when there is one: it is drawn small, and phones are slow. */
const PLACES_FOR_CARD = [THUMBNAIL, CARD, PICTURE];
const PLACES_FOR_DETAIL = [DETAIL, CARD, THUMBNAIL, PICTURE];
const PLACES_FOR_HERO = [CARD, THUMBNAIL, PICTURE];
const PLACES: Record<string, Place[]> = {
  detail: PLACES_FOR_DETAIL,
  herodetail: PLACES_FOR_DETAIL,
  hero: PLACES_FOR_HERO,
  heroinitial: PLACES_FOR_HERO,
};

/** The best picture of an item, of one of its pictures or of a category, for how it is drawn. */
export function getBestImageUrl(source: Source | string, kind = 'card'): string | null {
  if (!isRecord(source)) return getMenuImageUri(source);
  const picture = [source.gallery, source.images, source.additional_images].find(
    (list) => Array.isArray(list) && list.length,
  ) as ServerRecord[] | undefined;
  for (const place of PLACES[kind.toLowerCase()] ?? PLACES_FOR_CARD) {
    const address =
      addressAt(source, place, place.others) ??
      (picture && addressAt(picture[0], place, place.othersOfPicture));
    if (address) return address;
  }
  return null;
}

/** An address to draw from. Paths stand below the server's media root. */
export function getMenuImageUri(value: unknown) {
  const uri = getValidImageUri(value);
  if (!uri || /^(http|file:|data:|blob:)/.test(uri)) return uri;
  return `${siteURL}/${uri.replace(/^\/+/, '')}`;
}

export const getValidImageUri = (value: unknown) => firstText(value) || null;

export const isRemoteImageUri = (value: unknown): value is string =>
  /^https?:\/\//i.test(String(value));

// What a list draws was found once, when the item was prepared.

export const getMenuItemThumbImageUri = (item: Source) =>
  preparedAddress(item, '_itemThumbImageUrl') ?? getBestImageUrl(item, 'thumbnail');

export const getMenuItemCardImageUri = (item: Source) =>
  preparedAddress(item, '_itemCardImageUrl') ??
  getBestImageUrl(item, 'card') ??
  getMenuItemThumbImageUri(item) ??
  preparedAddress(item, '_itemListImageUrl');

export const getDetailHeroImageUri = (item: Source) => getBestImageUrl(item, 'heroDetail');

const preparedAddress = (item: Source, name: string) => getValidImageUri(item?.[name]);

/** A category's own picture. Its `icon` can be an emoji instead. */
export function getMenuCategoryDirectImageUri(category: Source) {
  if (!category) return null;
  return (
    firstAddress(category, ['mobile_image', 'mobile_image_url', 'banner_thumb']) ??
    addressAt(category, THUMBNAIL, CATEGORY_THUMBNAILS) ??
    (isLikelyMenuImageCandidate(category.icon) ? getMenuImageUri(category.icon) : null) ??
    firstAddress(category, CATEGORY_PICTURES)
  );
}

const CATEGORY_THUMBNAILS = [
  'thumbnail',
  'image_thumbnail',
  'optimized_image',
  'webp',
  'logo_thumb',
  'image_thumb',
  'cache_url',
  'icon_thumbnail',
  'icon_thumb',
  'icon_url',
];
const CATEGORY_PICTURES = [
  'image_url',
  'image',
  'thumb',
  'logo_thumbnail',
  'banner_thumbnail',
  'cover_thumbnail',
  'resolved_image',
];

/** The picture that an item lends its category. */
export const getCategoryFallbackItemImageUri = (item: Source) =>
  item
    ? (firstAddress(item, ['_itemThumbImageUrl']) ??
      addressAt(item, THUMBNAIL, ['_itemCardImageUrl']) ??
      addressAt(item, CARD, ['image_url', 'image']))
    : null;

/** Whether a text is the address of a picture, and not an emoji or the name of an icon. */
export const isLikelyMenuImageCandidate = (value: unknown) =>
  /^(https?|file|data|blob):|\/|\.(png|jpe?g|webp|gif|svg)(\?.*)?$/i.test(firstText(value));

const BUSINESS_LOGOS = [
  'thumbnail',
  'thumb',
  'thumbnail_url',
  'logo_thumbnail',
  'image_thumbnail',
  'image_thumb',
  'resolved_image',
  'image_url',
  'logo',
  'image',
  'business_logo',
];

/**
 * What stands above a menu: a banner made for it, else a picture of the menu or the business. Some
 * servers send it beside the settings, in the menu's own record.
 */
export const getMenuBannerSource = (business: Source, settings: Source, menu?: Source) =>
  getOwnBannerSource(business, settings, menu) ??
  firstOf(settings, [...BANNERS, 'menu_image'], Boolean) ??
  firstOf(menu, [...BANNERS, 'menu_image'], Boolean) ??
  firstOf(business, [...BANNERS, 'cover_image', 'cover', 'image'], Boolean);

/** The banner that was made for a menu. */
export const getOwnBannerSource = (business: Source, settings: Source, menu?: Source) =>
  firstOf(settings, MENU_BANNERS, Boolean) ??
  firstOf(business, MENU_BANNERS, Boolean) ??
  firstOf(menu, MENU_BANNERS, Boolean);

const MENU_BANNERS = [
  'menu_banner_url',
  'menu_banner_thumbnail',
  'menu_banner_thumbnail_url',
  'menu_banner',
  'banner_url',
];
const BANNERS = [
  'thumbnail',
  'thumb',
  'thumbnail_url',
  'banner_thumbnail',
  'image_thumbnail',
  'image_thumb',
  'cover_thumbnail',
  'banner',
  'banner_image',
];

function addressAt(source: ServerRecord | undefined, { name, size }: Place, others: string[]) {
  if (!source) return null;
  const sizes = size && (source.image_urls ?? source.imageUrls);
  return (
    getMenuImageUri(source[name]) ??
    (isRecord(sizes) ? getMenuImageUri(sizes[size!]) : null) ??
    firstAddress(source, others)
  );
}

const firstAddress = (source: ServerRecord, names: string[]) =>
  getMenuImageUri(firstTextOf(source, names));

// No screen calls what follows yet.

export const getMenuItemDetailImageUri = (item: Source) =>
  preparedAddress(item, '_itemDetailImageUrl') ?? getDetailHeroImageUri(item);

export const getBusinessLogoImageUri = (business: Source) =>
  getMenuImageUri(firstOf(business, BUSINESS_LOGOS, Boolean));
