/*
 * Turns the server's loosely shaped rows into the records that the home queries store. Each reader
 * first drops what isn't usable, then converts the rest, so one bad row doesn't cost the whole
 * list. Categories and businesses need an identity and a name, slides an image.
 */
import { resolveMediaUrl } from '@/core/api/backendAddresses';
import { firstText, isRecord, readEach, readId, valueAt } from '@/core/api/values';
import type { CategoryWithBusinesses, HomeSlide } from '@/core/records/business';
import { readBusiness } from '@/core/records/readBusiness';
import type { ServerRecord } from '@/core/records/serverRecord';

import { dedupeBusinessList } from '../businesses/businessLists';
import { readCategory } from '../categories/readCategory';

/**
 * Any one of these is enough. A dotted path leads into a nested record, so a row that has only
 * `name_translations.ckb` still counts as named.
 */
const NAME_PATHS = [
  'name',
  'title',
  'name_en',
  'name_ar',
  'name_ku',
  'name_translations.en',
  'name_translations.ar',
  'name_translations.ku',
  'name_translations.ckb',
];

const hasName = (record: ServerRecord) =>
  !!firstText(...NAME_PATHS.map((path) => valueAt(record, path)));

/**
 * An id of 0 doesn't count as one: such a row needs a slug to pass.
 */
const hasValidHomeCategoryShape = (row: ServerRecord) => !!(row.id || row.slug) && hasName(row);

const hasValidHomeBusinessShape = (row: ServerRecord) =>
  !!(row.id || row.business_id || row.slug) && hasName(row);

/** The categories that can be shown and stored. Those that a screen made up itself can't. */
export const filterValidHomeCategories = (rows: unknown[]) =>
  rows
    .filter(isRecord)
    .filter(hasValidHomeCategoryShape)
    .filter((row) => !row._isFallbackCategory && !row._isHomeCategoryFallback)
    .map(readCategory);

/**
 * The check runs on the raw rows, before `readBusiness`, which gives back a record of another
 * shape. Duplicates are removed last.
 */
export const filterValidHomeBusinesses = (rows: unknown[]) =>
  dedupeBusinessList(rows.filter(isRecord).filter(hasValidHomeBusinessShape).map(readBusiness));

/** The categories that have businesses, with the valid ones among them. */
export const readCategoriesWithBusinesses = (rows: unknown[]): CategoryWithBusinesses[] =>
  rows
    .filter(isRecord)
    .filter(hasValidHomeCategoryShape)
    .map(({ businesses, ...category }) => ({
      ...readCategory(category),
      businesses: filterValidHomeBusinesses(Array.isArray(businesses) ? businesses : []),
    }))
    .filter(({ businesses }) => businesses.length > 0);

export const readSlides = (rows: unknown[]) =>
  readEach(rows, (row): HomeSlide[] => {
    // The versions made for small screens come first, and the full `image` is the last resort.
    const image = resolveMediaUrl(
      row.mobile_image,
      row.image_mobile,
      row.banner_thumb,
      row.thumbnail,
      row.image_thumbnail,
      row.optimized_image,
      row.webp,
      row.image,
    );
    const { id, title, link } = row;
    // A slide without an image becomes an empty array, which `flat` then removes. One without a
    // usable link stays, with `link` undefined.
    return image
      ? [{ id: readId(id), title: firstText(title), image, link: readWebAddress(link) }]
      : [];
  }).flat();

function readWebAddress(link: unknown) {
  try {
    // A missing link becomes the text "undefined", which isn't an address, so `URL` throws and the
    // slide gets no link.
    const { protocol, href } = new URL(String(link));
    // `protocol` is in lower case and ends in a colon. A `mailto:` link parses well but is turned
    // down here.
    return /^https?:$/.test(protocol) ? href : undefined;
  } catch {
    return undefined;
  }
}
