import { queryOptions } from '@tanstack/react-query';

import { fetchBusinessMenuItemDetail } from '@/core/api/menuApi';

/** The whole record of an item, with all that there is to choose for it. */
export const menuItemQuery = (businessId: string, itemId: string | null) =>
  queryOptions({
    queryKey: ['menu-item', businessId, itemId],
    queryFn: () => fetchBusinessMenuItemDetail(businessId, itemId!),
    enabled: !!itemId,
  });
