import { isRecord, readRecord, sourceOf } from '@/core/api/values';
import type { Business } from '@/core/records/business';
import { normalizeCategoryKey } from '@/core/records/categoryKey';
import type { ServerRecord } from '@/core/records/serverRecord';

/** How many of some businesses belong to each category: by its id, and by its names. */
export interface BusinessCategoryCounts {
  byId: Record<string, number>;
  byKey: Record<string, number>;
}

/** The keys under which a category and the businesses in it meet, whatever number or plural it has. */
export function getCategoryMatchKeyVariants(value: unknown) {
  const key = normalizeCategoryKey(value).replace(/-\d+$/, '');
  const singular = key.replace(/(shop|smoker)s$/, '$1').replace(/businesses$/, 'business');
  return key === singular ? [key] : [key, singular];
}

/** The match keys of several names, each once. */
export const matchKeysOf = (names: unknown[]) =>
  new Set(names.flatMap(getCategoryMatchKeyVariants).filter(Boolean));

/** The names of a category in all languages, and its slug. */
export function namesOfCategory(category: unknown) {
  if (!isRecord(category)) return [];
  const { slug, name, name_translations: translations } = category;
  return [slug, name, ...Object.values(readRecord(translations))].filter(
    (one): one is string => !!one && typeof one === 'string',
  );
}

/** To which categories a business belongs. */
function getBusinessCategoryIdStrings(business: ServerRecord) {
  const { cats, categories, category_ids, categoryIds, category_id, category } = business;
  const own = business.business_category || business.businessCategory;
  const links = [cats, categories, own].flat().filter(isRecord);
  const ids = [
    ...links.map(
      (link) => idOf(link.categories) || idOf(link.category) || link.category_id || link.id,
    ),
    ...[category_ids || categoryIds].flat(),
    category_id,
    idOf(category),
  ];
  const names = links.flatMap((link) =>
    [link.categories, link.category, link].flatMap(namesOfCategory),
  );
  return { ids: new Set(ids.filter(Boolean).map(String)), keys: matchKeysOf(names) };
}

const idOf = (record: unknown) => (isRecord(record) ? record.id : undefined);

export function getBusinessCategoryCounts(businesses: readonly Business[]) {
  const counts: BusinessCategoryCounts = { byId: {}, byKey: {} };
  for (const { ids, keys } of businesses.map(sourceOf).map(getBusinessCategoryIdStrings)) {
    for (const id of ids) counts.byId[id] = (counts.byId[id] ?? 0) + 1;
    for (const key of keys) counts.byKey[key] = (counts.byKey[key] ?? 0) + 1;
  }
  return counts;
}
