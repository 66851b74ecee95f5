import { isRecord, readId, readWord, valueAt } from '@/core/api/values';
import type { Localized } from '@/core/records/localized';
import { readTranslated } from '@/core/records/readTranslated';
import type { Id, ServerRecord } from '@/core/records/serverRecord';
import { mediaAddress } from '@/core/api/backendAddresses';

export interface Category {
  /** As the server sent it. */
  id: Id;
  name: Localized;
  icon?: string;
  /** The id of the category above it, as a text; "" at the top. */
  parent: string;
  /** Whether others stand below it. */
  leadsOn: boolean;
}

/** The categories of a reply. Each is told whether others stand below it. */
export function readCategories(records: ServerRecord[]): Category[] {
  const parents = new Set(records.map(getParentId));
  return records.flatMap((record) => {
    const id = readId(record.id);
    if (!id) return [];
    const icon = readWord(record.icon);
    return {
      id,
      name: readTranslated(record, 'name'),
      icon: icon ? mediaAddress(icon) : undefined,
      parent: getParentId(record),
      leadsOn: record.has_subcategories === true || parents.has(String(id)),
    };
  });
}

/** The server names the parent in several ways; the first that says anything counts. */
export function getParentId({
  parent_category,
  parent_id,
  parentId,
  parent,
}: ServerRecord): string {
  const own = valueAt(parent_category, 'id');
  if (own != null) return String(own);
  for (const id of [parent_id, parentId]) if (id != null && id !== '') return String(id);
  if (!isRecord(parent)) return String(parent ?? '');
  return readWord(parent.id ?? parent.parent);
}

/** The categories right below one, or at the top. A list without a top is shown whole. */
export function categoriesBelow(categories: Category[], parent = '') {
  const shown = categories.filter((category) => category.parent === parent);
  return shown.length || parent ? shown : categories;
}

export const isChosen = (chosen: Id[], id: Id) => chosen.some((one) => String(one) === String(id));

/** The same id comes as a number here and as a text there. */
export const toggleCategory = (chosen: Id[], id: Id) =>
  isChosen(chosen, id) ? chosen.filter((one) => String(one) !== String(id)) : [...chosen, id];
