import { readId, readRecord, valueAt } from '@/core/api/values';
import type { Localized } from '@/core/records/localized';
import { readTranslated } from '@/core/records/readTranslated';
import type { Id } from '@/core/records/serverRecord';

/** A category of the directory, as other records name it. */
export interface CategoryName {
  /** As the server sent it. */
  id: Id;
  name: Localized;
}

/** Nothing where no category is named. */
export function readCategoryName(category: unknown): CategoryName | undefined {
  const id = readId(valueAt(category, 'id'));
  return id ? { id, name: readTranslated(readRecord(category), 'name') } : undefined;
}
