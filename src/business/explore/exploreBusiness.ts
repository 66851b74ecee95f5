/*
 * Turns the loosely shaped records of the directory into the one shape that the explore map works
 * with. `mergeBusinessLists` gathers the raw records by key first and reads them only when all
 * lists are in, so each derived field sees everything that any list told. The small readers
 * further down each settle one question, such as whether a business is open or has a menu, across
 * the many field names that records may use. Categories are read in the language of the app, but
 * their signs always by the English name.
 */
import {
  firstText,
  isRecord,
  readEach,
  readId,
  readRecord,
  sourceOf,
  valueAt,
} from '@/core/api/values';
import type { Business, CategoryWithBusinesses } from '@/core/records/business';
import { saysYes } from '@/core/records/explicitFlags';
import { perRecord } from '@/core/records/perRecord';
import { getEntityNameCandidates } from '@/core/records/readCity';
import type { Id, ReadRecord, ServerRecord } from '@/core/records/serverRecord';
import { getBusinessCategoryLabel } from '@/directory/businesses/businessCategory';
import { getBusinessCity } from '@/directory/businesses/businessCity';
import { getBusinessMenuTargetId } from '@/directory/businesses/menuTarget';
import { getBusinessImageSource } from '@/directory/pictures/pictures';
import { getMultilingualSearchFields } from '@/directory/search/multilingualSearch';
import type { ContentLanguage } from '@/i18n/languages';
import { readPosition, type Position } from '@/platform/position';

import { getCategoryEmoji, getCategoryIcon } from './categoryEmoji';

/** A category as a business names it. */
export interface CategoryRef {
  /**
   * Empty when the record has no id; `keyOfCategory` then falls back on the slug or the name.
   */
  id: string;
  name: string;
  slug: string;
  emoji: string;
}

/** What the explore map shows of a business, worked out once when the lists arrive. */
export interface ExploreBusiness extends ReadRecord {
  /**
   * Identifies the business across lists, for merging, for the rows and for the selection. The
   * `id` below may be missing.
   */
  key: string;
  id?: Id;
  name: string;
  category: string;
  city: string;
  image?: string;
  emoji: string;
  position?: Position;
  categories: CategoryRef[];
  /** The categories that name it, by which it is found as well. */
  listedIn: CategoryWithBusinesses[];
  /** It takes orders in the app. */
  hasMenu: boolean;
  /**
   * Worked out apart from `hasMenu`, so it has to be checked for null even where that is true.
   */
  menuId: number | null;
  isOpen: boolean;
  hasOffer: boolean;
}

/**
 * Joins what the lists of the directory tell: each business once, in the order in which the lists
 * name them. The lists of menus know a business better, so their fields count.
 */
export function mergeBusinessLists(
  categories: readonly CategoryWithBusinesses[],
  menus: readonly Business[],
  language: ContentLanguage,
): ExploreBusiness[] {
  const found = new Map<string, Found>();
  // Called without a category, it means that the business comes from the menus.
  function add(business: Business, category?: CategoryWithBusinesses) {
    const { key } = business;
    const record = sourceOf(business);
    // Each record is judged by itself: a hidden one adds nothing, neither fields nor its category,
    // but an active record in another list still brings the business in.
    if (!key || !isActiveBusiness(record)) return;
    const known = found.get(key);
    // Setting a known key again keeps its first place in the map, which gives the result its
    // order. In the spread the later record wins: `{ name: 'A', is_open: true }` and then `{ name:
    // 'A2' }` give A2, still open.
    found.set(key, {
      record: { ...known?.record, ...record },
      listedIn: [...(known?.listedIn ?? []), ...(category ? [category] : [])],
      inMenus: !category || !!known?.inMenus,
    });
  }
  for (const category of categories) {
    for (const business of category.businesses) add(business, category);
  }
  // Has to come after the categories, or their fields would replace those of the menus.
  for (const business of menus) add(business);
  // Made anew in each call, because what it reads depends on the language.
  const readRef = perRecord((category: CategoryWithBusinesses) =>
    readCategory(sourceOf(category), language),
  );
  return [...found].map(([key, one]) =>
    readExploreBusiness(one, key, one.listedIn.map(readRef), language),
  );
}

/** What the lists say of one business. */
interface Found {
  record: ServerRecord;
  listedIn: CategoryWithBusinesses[];
  inMenus: boolean;
}

function readExploreBusiness(
  { record: business, listedIn, inMenus }: Found,
  key: string,
  refs: CategoryRef[],
  language: ContentLanguage,
): ExploreBusiness {
  // Read before the rest, as the sign of the business is taken from its categories.
  const categories = extractBusinessCategories(business, refs, language);
  return {
    source: business,
    key,
    id: readId(business.id, business.business_id),
    name: translated(business, language),
    category: getBusinessCategoryLabel(business, language),
    city: getBusinessCity(business, language),
    image: getBusinessImageSource(business),
    emoji: getCategoryIcon(categories),
    position: getBusinessLocation(business),
    categories,
    listedIn,
    hasMenu: inMenus || isMenuEnabledBusiness(business),
    menuId: getBusinessMenuTargetId(business),
    isOpen: isBusinessOpenNow(business),
    hasOffer: hasBusinessOffer(business),
  };
}

/** By what the map finds a business: as the directory does, and by where it is. */
export const getExploreTexts = (business: ServerRecord | null | undefined) => [
  ...getMultilingualSearchFields(business),
  ...getEntityNameCandidates(readRecord(business?.city_name)),
  ...[business?.city, business?.address].filter((text) => typeof text === 'string'),
];

/**
 * Compared in lower case, so new entries have to be written that way.
 */
const HIDDEN = ['inactive', 'disabled', 'deleted', 'rejected', 'draft'];

/**
 * Only an exact `false` in a flag hides a business; a missing flag doesn't. `business_status`
 * counts only when `status` is empty.
 */
export const isActiveBusiness = ({ status, business_status, ...flags }: ServerRecord) =>
  !HIDDEN.includes(String(status || business_status || '').toLowerCase()) &&
  ![flags.is_active, flags.active, flags.enabled].includes(false);

/**
 * Each coordinate takes the first of its names that is neither null nor undefined, so the two may
 * come from differently named fields.
 */
export const getBusinessLocation = (business: ServerRecord) =>
  readPosition(
    business.latitude ?? business.lat,
    business.longitude ?? business.lon ?? business.lng,
  );

/**
 * A dot leads into a nested record: `menu.enabled` is the field `enabled` of `menu`.
 */
const MENU_FLAGS = [
  'hasInternalMenu',
  'has_menu',
  'hasMenu',
  'menu_enabled',
  'menuEnabled',
  'menu_active',
  'menuActive',
  'has_menu_items',
  'business_menu_enabled',
  'businessMenuEnabled',
  'ordering_menu_enabled',
  'orderingMenuEnabled',
  'has_items',
  'menu.enabled',
];
/**
 * Unlike the flags above, these count by being there: an id such as 12 or a link will do, while 0
 * and an empty string won't.
 */
const MENU_LINKS = [
  'menu_link',
  'menuLink',
  'menu.link',
  'menu_url',
  'menuUrl',
  'menu_id',
  'menu.id',
  'business_menu.id',
  'business_menu.link',
];

/** Whether a business has a menu in the app, which the lists tell in many ways. */
export const isMenuEnabledBusiness = (business: ServerRecord) =>
  MENU_FLAGS.some((path) => isPositiveFlag(valueAt(business, path))) ||
  Number(business.menu_items_count) > 0 ||
  Number(business.items_count) > 0 ||
  MENU_LINKS.some((path) => !!valueAt(business, path));

export const isPositiveFlag = (value: unknown) => saysYes(value, 'yes');

/**
 * One flag that is exactly `true` is enough, whatever the others say. Failing that, the text has
 * to be "open", in any case of letters.
 */
export const isBusinessOpenNow = (business: ServerRecord) =>
  [business.is_open, business.open_now, business.isOpen].includes(true) ||
  String(business.open_status || business.working_status || '').toLowerCase() === 'open';

/**
 * `find(Number)` passes over what reads as zero or as no number: with a `discount_value` of "0"
 * and a `discount` of "15", it gives "15". If nothing is left, `Number(undefined)` is NaN, which
 * isn't above zero.
 */
export const hasBusinessOffer = (business: ServerRecord) =>
  isPositiveFlag(business.has_offer) ||
  isPositiveFlag(business.hasOffer) ||
  Number([business.discount_value, business.discount, business.offer_count].find(Number)) > 0;

/** All categories of a business, each once: those that list it, then those that it names. */
export function extractBusinessCategories(
  business: ServerRecord,
  refs: readonly CategoryRef[],
  language: ContentLanguage,
) {
  const { category_id, category, sub_category, categories, cats } = business;
  // A link in `cats` may wrap the category, carry only its id or be the category itself, so all
  // these forms are offered. What isn't a record drops out in the filter below.
  const named = [
    { id: category_id },
    category,
    sub_category,
    ...readEach(categories, (one) => one),
    ...readEach(cats, (link) => [
      link.categories,
      link.category,
      { id: link.category_id },
      link,
    ]).flat(),
  ];
  const found = new Map<string, CategoryRef>();
  // The first ref of a key stays, so those from the lists go first: they were read from whole
  // category records, whereas a business may give a bare id.
  for (const ref of [
    ...refs,
    ...named.filter(isRecord).map((one) => readCategory(one, language)),
  ]) {
    // Empty when there is neither id, slug nor name, as with `{ id: undefined }` for a business
    // without a `category_id`.
    const key = keyOfCategory(ref);
    if (key && !found.has(key)) found.set(key, ref);
  }
  return [...found.values()];
}

/**
 * Refs that give one category by id here and by slug there get different keys and aren't joined.
 */
export const keyOfCategory = ({ id, slug, name }: CategoryRef) => id || slug || name;

/**
 * The slug helps to find the sign: "Nuts & Sweets" doesn't contain "nuts and sweets", but the slug
 * "nuts-and-sweets" does once its hyphens have become spaces.
 */
function readCategory(category: ServerRecord, language: ContentLanguage): CategoryRef {
  const slug = firstText(category.slug);
  return {
    id: String(readId(category.id, category.category_id) ?? ''),
    name: translated(category, language),
    slug,
    emoji: getCategoryEmoji(translated(category, 'en'), slug),
  };
}

/**
 * Without a translation, the plain name or title serves, in whatever language it is written.
 */
const translated = (record: ServerRecord, language: ContentLanguage) =>
  firstText(
    valueAt(record, `name_translations.${language}`),
    valueAt(record, `title_translations.${language}`),
    record.name,
    record.title,
  );
