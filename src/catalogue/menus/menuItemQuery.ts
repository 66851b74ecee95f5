import { queryOptions } from '@tanstack/react-query';

import { BackendError } from '@/core/api/BackendError';
import { fetchBusinessMenuItemDetail } from '@/core/api/menuApi';
import { isRecord } from '@/core/api/values';

import { getItemIdentity } from '../items/renderableItems';

/** The whole record of an item, with all that there is to choose for it. */
export const menuItemQuery = (businessId: string, itemId: string | null) =>
  queryOptions({
    queryKey: ['menu-item', businessId, itemId],
    queryFn: () => loadMenuItem(businessId, itemId!),
    enabled: !!itemId,
  });

/** Anything else, such as the answer of a public network, would count as an item without choices. */
async function loadMenuItem(businessId: string, itemId: string) {
  const record = await fetchBusinessMenuItemDetail(businessId, itemId);
  if (isRecord(record) && getItemIdentity(record)) return record;
  throw new BackendError('An answer without its item');
}
