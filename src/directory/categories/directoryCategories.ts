import type { BusinessCategory } from '@/core/records/business';

/** The categories that belong to no other. */
export const listRootCategories = (categories: readonly BusinessCategory[]) =>
  categories.filter(({ parent_id }) => !parent_id);

/** The categories that are among some others, in their own order. */
export function keepThose(categories: BusinessCategory[], others: readonly BusinessCategory[]) {
  const ids = new Set(others.map(({ id }) => String(id)));
  return categories.filter(({ id }) => ids.has(String(id)));
}
