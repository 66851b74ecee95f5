import { normalizePositiveId } from '@/core/records/positiveId';
import type { Id } from '@/core/records/serverRecord';

import { apiPath, BackendError } from './http';

/** A path that nothing but ids can be inserted into: idPath`/businesses/${id}/stories`. */
export const idPath = (parts: TemplateStringsArray, ...ids: Id[]) =>
  apiPath(parts, ...ids.map(requireId));

function requireId(value: Id) {
  const id = normalizePositiveId(value);
  if (!id) throw new BackendError(`Not an id: ${value}`);
  return id;
}
