import { useQueries, type UseQueryResult } from '@tanstack/react-query';
import { useEffect } from 'react';

import type { MenuOverview } from '@/core/records/menuOverview';

import { completeBusiness, menuTermsQuery } from './basketMenus';

/** Nothing while it is on its way, and null when it didn't come. */
export type BasketMenu = MenuOverview | null | undefined;

/**
 * The menus that the basket's lines come from, without their items. They tell the currencies, and
 * the names in the reader's language.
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
