/*
 * Describes the queries behind a signed-in customer's own two rails, the businesses recently
 * ordered from and the items ordered most. Without a user key neither is run.
 */
import { queryOptions } from '@tanstack/react-query';

import { getAnyName } from '@/catalogue/items/itemNames';
import { fetchRecentOrderedMenuBusinesses, fetchTopOrderedMenuItems } from '@/core/api/menuApi';
import { isRecord } from '@/core/api/values';
import { dedupeBusinessList, readBusinesses } from '@/directory/businesses/businessLists';
import { FRESH_MS } from '@/directory/home/homeData';

const MOST_BUSINESSES = 10;
const MOST_ITEMS = 12;

// What a customer ordered is theirs alone, so each user has answers of their own.
export const personalRails = {
  orderAgain: (userKey: string | null) =>
    queryOptions({
      queryKey: ['menus', 'order-again', userKey],
      queryFn: async () => {
        const rows = await fetchRecentOrderedMenuBusinesses({ limit: MOST_BUSINESSES });
        // Duplicates go before the cut, so that none takes the place of another business; fewer
        // than ten may be left.
        return dedupeBusinessList(readBusinesses(rows)).slice(0, MOST_BUSINESSES);
      },
      enabled: !!userKey,
      staleTime: FRESH_MS,
    }),
  usualItems: (userKey: string | null) =>
    queryOptions({
      queryKey: ['menus', 'usual-items', userKey],
      queryFn: async () => {
        const rows = await fetchTopOrderedMenuItems({ limit: MOST_ITEMS });
        // Rows that aren't records go first, as `getAnyName` is meant for records. Items without a
        // name are dropped.
        return rows.filter(isRecord).filter(getAnyName).slice(0, MOST_ITEMS);
      },
      enabled: !!userKey,
      staleTime: FRESH_MS,
    }),
};
