import { useIsFocused } from '@react-navigation/native';
import { useQueries, type UseQueryResult } from '@tanstack/react-query';
import { useEffect } from 'react';

import { getMenuRefreshPeriod } from '@/catalogue/menus/readMenuOverview';
import type { MenuOverview } from '@/core/records/menuOverview';
import type { ServerRecord } from '@/core/records/serverRecord';

import { completeBusiness, menuTermsQuery } from './basketMenus';

/** Nothing while it is on its way, and null when it didn't come. */
export type BasketMenu = MenuOverview | null | undefined;

/**
 * The menus that the basket's lines come from, without their items. They tell the currencies, the
 * names in the reader's language, and which businesses are open while the basket is looked at.
 */
export function useBasketMenus(businessIds: string[]) {
  const subscribed = useIsFocused();
  const menus = useQueries({
    queries: businessIds.map((businessId) => ({
      ...menuTermsQuery(businessId),
      subscribed,
      refetchInterval: refreshWhenDue,
    })),
    combine: getAnswers,
  });
  useEffect(() => {
    menus.forEach((menu, i) => menu && completeBusiness(businessIds[i]!, menu));
  }, [businessIds, menus]);
  return menus;
}

const refreshWhenDue = ({ state: { data = {} } }: { state: { data?: ServerRecord } }) =>
  getMenuRefreshPeriod(data) * 1000;

const getAnswers = (results: UseQueryResult<MenuOverview>[]): BasketMenu[] =>
  results.map(({ data, isFetching }) => data ?? (isFetching ? undefined : null));
