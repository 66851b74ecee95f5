import { queryOptions, useQueries, type UseQueryResult } from '@tanstack/react-query';
import { useEffect } from 'react';

import { takeMenuOverview } from '@/catalogue/menus/menuOverviewShape';
import { menuOverviewQuery } from '@/catalogue/menus/menuOverviews';
import { readMenuOverview } from '@/catalogue/menus/readMenuOverview';
import { fetchBusinessMenuOverviewLite } from '@/core/api/menuApi';
import { queryClient } from '@/core/api/queryClient';
import type { MenuOverview } from '@/core/records/menuOverview';

import { findGroup } from '../stores/basketGroups';
import { useMultiBusinessCartStore } from '../stores/useMultiBusinessCartStore';

const FRESH_MS = 5 * 60000;

/** Nothing while it is on its way, and null when it didn't come. */
export type BasketMenu = MenuOverview | null | undefined;

/**
 * The menus that the basket's lines come from, without their items. They tell the currencies, and
 * the names in the reader's language. The basket learns from them what delivery costs now, and what
 * a business is called that it has no name for.
 */
export function useBasketMenus(businessIds: string[]) {
  const menus = useQueries({ queries: businessIds.map(menuTermsQuery), combine: getAnswers });
  useEffect(() => {
    menus.forEach((menu, i) => menu && completeBusiness(businessIds[i]!, menu));
  }, [businessIds, menus]);
  return menus;
}

const getAnswers = (results: UseQueryResult<MenuOverview>[]): BasketMenu[] =>
  results.map(({ data, isFetching }) => data ?? (isFetching ? undefined : null));

/** Whoever comes from a menu has it already. */
function menuTermsQuery(businessId: string) {
  const { queryKey } = menuOverviewQuery(businessId);
  return queryOptions({
    queryKey: ['menu-terms', businessId],
    async queryFn({ signal }) {
      const terms = { preview_per_category: 0 };
      return takeMenuOverview(await fetchBusinessMenuOverviewLite(businessId, terms, signal));
    },
    initialData: () => queryClient.getQueryData(queryKey),
    initialDataUpdatedAt: () => queryClient.getQueryState(queryKey)?.dataUpdatedAt,
    staleTime: FRESH_MS,
    select: readMenuOverview,
  });
}

function completeBusiness(businessId: string, menu: MenuOverview) {
  const { groups, updateBusinessMetadata } = useMultiBusinessCartStore.getState();
  const group = findGroup(groups, businessId);
  const { business, delivery_rules: deliveryRules } = menu;
  const isNew =
    deliveryRules && JSON.stringify(deliveryRules) !== JSON.stringify(group?.deliveryRules);
  if (group && (isNew || (!group.businessName && business?.plain_name))) {
    updateBusinessMetadata(businessId, { businessName: business?.plain_name, deliveryRules });
  }
}
