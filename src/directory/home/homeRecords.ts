import { resolveMediaUrl } from '@/core/api/backendAddresses';
import { firstText, isRecord, valueAt } from '@/core/api/records';
import type {
  Business,
  BusinessCategory,
  CategoryWithBusinesses,
  HomeSlide,
} from '@/core/records/business';

import { dedupeBusinessList } from '../businesses/businessLists';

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

const hasName = (record: unknown) =>
  !!firstText(...NAME_PATHS.map((path) => valueAt(record, path)));

export const hasValidHomeCategoryShape = (row: unknown): row is BusinessCategory =>
  isRecord(row) && !!(row.id || row.slug) && hasName(row);

export const hasValidHomeBusinessShape = (row: unknown): row is Business =>
  isRecord(row) && !!(row.id || row.business_id || row.slug) && hasName(row);

/** The categories that can be shown and stored. Those that a screen made up itself can't. */
export const filterValidHomeCategories = (rows: unknown[]) =>
  rows
    .filter(hasValidHomeCategoryShape)
    .filter((row) => !row._isFallbackCategory && !row._isHomeCategoryFallback);

export const filterValidHomeBusinesses = (rows: unknown[]) =>
  dedupeBusinessList(rows.filter(hasValidHomeBusinessShape));

/** The categories that have businesses, with the valid ones among them. */
export const readCategoriesWithBusinesses = (rows: unknown[]): CategoryWithBusinesses[] =>
  rows
    .filter(hasValidHomeCategoryShape)
    .map((row) => ({
      ...row,
      businesses: filterValidHomeBusinesses(Array.isArray(row.businesses) ? row.businesses : []),
    }))
    .filter(({ businesses }) => businesses.length > 0);

export function readSlides(rows: unknown[]): HomeSlide[] {
  return rows.filter(isRecord).flatMap((row) => {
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
    const { id, title, description, link } = row as unknown as HomeSlide;
    return image ? [{ id, title, description, image, link }] : [];
  });
}
