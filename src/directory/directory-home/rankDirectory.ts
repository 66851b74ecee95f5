import type { BusinessCategory, CategoryWithBusinesses } from '@/core/records/business';

import { keepThose } from '../categories/directoryCategories';
import { filterAndRankSearch, rankSearchItem } from '../search/multilingualSearch';

interface Directory {
  categories: BusinessCategory[];
  /** Those of them that have businesses, with these. */
  rows: CategoryWithBusinesses[];
}

/**
 * What a text finds. A category that it names keeps all its businesses; of the others, those stay
 * that it finds themselves.
 */
export function rankDirectory({ categories, rows }: Directory, query: string): Directory {
  if (!query.trim()) return { categories, rows };
  const found = rows
    .map((row) => {
      const score = rankSearchItem(row, query);
      if (score) return { row, score };
      return { row: { ...row, businesses: filterAndRankSearch(row.businesses, query) }, score: 1 };
    })
    .filter(({ row }) => row.businesses?.length)
    .sort((one, other) => other.score - one.score)
    .map(({ row }) => row);
  const named = filterAndRankSearch(categories, query);
  return { rows: found, categories: keepThose(categories, [...found, ...named]) };
}
