import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';

import { fetchBusinessMenuItemDetail } from '@/core/api/menuApi';
import type { MenuItem } from '@/core/records/menuItem';
import { normalizePositiveId } from '@/core/records/positiveId';

/** Which item the sheet shows, and what the server tells about it. */
export function useItemSheet(businessId: string) {
  const [shown, setShown] = useState<{ item: MenuItem | null; open: boolean }>({
    item: null,
    open: false,
  });
  const itemId = normalizePositiveId(shown.item?.id);
  const details = useQuery({
    queryKey: ['menu-item', businessId, itemId],
    queryFn: () => fetchBusinessMenuItemDetail(businessId, itemId!) as Promise<MenuItem>,
    enabled: shown.open && !!itemId,
  });
  return {
    openItemSheet: (item: MenuItem) => setShown({ item, open: true }),
    closeItemSheet: () => setShown(({ item }) => ({ item, open: false })),
    sheet: {
      open: shown.open,
      item: shown.item && { ...shown.item, ...details.data },
      details: details.status,
      onRetry: () => void details.refetch(),
    },
  };
}
