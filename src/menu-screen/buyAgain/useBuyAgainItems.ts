import { useQuery } from '@tanstack/react-query';

import { buyAgainQuery } from '@/catalogue/buy-again/buyAgainCache';
import { readBuyAgainItems } from '@/catalogue/buy-again/buyAgainItems';
import { flattenMenuCategories } from '@/catalogue/categories/menuCategories';
import { menuOverviewQuery } from '@/catalogue/menus/menuOverviews';
import { queryClient } from '@/core/api/queryClient';
import { readEach } from '@/core/api/values';
import { useUserKey } from '@/core/session/userKey';

const MOST = 30;

/** What the user ordered here before, complete enough for cards. A guest ordered nothing. */
export function useBuyAgainItems(businessId: string) {
  const {
    data = [],
    isFetching,
    isPending,
  } = useQuery({
    ...buyAgainQuery(businessId, useUserKey()),
    select: (reply) => {
      // What the rows lack is taken from the menu as it is now; a later change of it redraws none.
      const menu = queryClient.getQueryData(menuOverviewQuery(businessId).queryKey);
      const known = flattenMenuCategories(readEach(menu?.categories, (category) => category));
      return readBuyAgainItems(reply, known, businessId).slice(0, MOST);
    },
  });
  return { items: data, isLoading: isPending && isFetching };
}
