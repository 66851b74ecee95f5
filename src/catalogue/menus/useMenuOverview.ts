import { useQuery } from '@tanstack/react-query';

import { usePolledQuery } from '@/core/api/usePolledQuery';
import { normalizeBusinessId } from '@/core/records/positiveId';
import type { Id } from '@/core/records/serverRecord';

import { menuAvailabilityQuery, menuOverviewQuery } from './menuOverviews';
import { readMenuOverview } from './readMenuOverview';

/** What a card loaded while the finger was on it is new. Any other copy is shown and asked anew. */
export const JUST_LOADED_MS = 10000;

/**
 * The menu of a business for the screen that shows it: at once when there is a copy in memory or on
 * the device, then from the server. While the screen is in front, what can be ordered stays up to
 * date; a menu in which nothing changed stays the very same object.
 */
export function useMenuOverview(businessId: Id | null | undefined) {
  const id = normalizeBusinessId(businessId);
  const menu = useQuery({
    ...menuOverviewQuery(id),
    select: readMenuOverview,
    staleTime: JUST_LOADED_MS,
    refetchOnWindowFocus: false,
  });
  usePolledQuery({
    ...menuAvailabilityQuery(id),
    interval: (menu.data?.refresh_after ?? 0) * 1000,
    staleTime: JUST_LOADED_MS,
    enabled: !!menu.data && !menu.isFetching,
  });
  return menu;
}
