import { sourceOf } from '@/core/api/values';
import type { BusinessCategory } from '@/core/records/business';
import { keyValueStore } from '@/platform/keyValueStore';

import { filterValidHomeCategories } from '../home/homeRecords';

const MOST_CATEGORIES = 40;

const entryFor = (language: string) => `home_categories_v2_${language || 'en'}` as const;

/** Keeps the categories on the device, for the home screen's first drawing in the next run. */
export async function persistHomeCategories(language: string, categories: BusinessCategory[]) {
  const kept = categories.slice(0, MOST_CATEGORIES);
  if (!kept.length) return;
  await keyValueStore
    .set(entryFor(language), JSON.stringify(kept.map(slimCategoryForDisk)))
    .catch(() => undefined);
}

export async function restoreHomeCategories(language: string): Promise<BusinessCategory[]> {
  try {
    const stored: unknown = JSON.parse((await keyValueStore.get(entryFor(language))) ?? '[]');
    return Array.isArray(stored) ? filterValidHomeCategories(stored) : [];
  } catch {
    return [];
  }
}

/** As the server would send it, so that it is read alike. */
function slimCategoryForDisk(category: BusinessCategory) {
  const { id, slug, name, name_translations, icon, parent } = sourceOf(category);
  return {
    id,
    slug,
    name,
    name_translations: name_translations || null,
    icon: icon || null,
    parent: parent ?? null,
    has_subcategories: category.has_subcategories,
    business_count: category.business_count,
  };
}
