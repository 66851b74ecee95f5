import { useIsFocused } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';

import { firstListAt, readEach, valueAt } from '@/core/api/values';
import { useUserKey } from '@/core/session/userKey';

import { useOpenBusiness, useOwnBusinesses } from '../../useOwnBusinesses';
import { bodyOf } from '../bodyOf';
import { getBusinessReviewsStats } from '../businessPanelApi';
import { readOwnerReview } from '../reviews/ownerReview';
import { fetchMenuOrdersForBusinesses } from './ownOrders';

/** All that the dashboard shows. Each part is asked for anew when the owner comes back to it. */
export function useBusinessDashboard() {
  const userKey = useUserKey();
  const subscribed = useIsFocused();
  const businesses = useOwnBusinesses();
  const openBusiness = useOpenBusiness();
  const ids = (businesses.data ?? []).flatMap(({ id }) => id ?? []);

  const orders = useQuery({
    queryKey: ['owner', 'orders-of-all', userKey, ids],
    queryFn: ({ signal }) => fetchMenuOrdersForBusinesses(ids, signal),
    enabled: !!userKey && !!businesses.data,
    staleTime: 0,
    subscribed,
  });
  const reviews = useQuery({
    queryKey: ['owner', 'latest-reviews', userKey],
    queryFn: fetchLatestReviews,
    enabled: !!userKey,
    staleTime: 0,
    subscribed,
  });
  return { businesses, openBusiness, orders, reviews };
}

async function fetchLatestReviews() {
  const body = bodyOf(await getBusinessReviewsStats());
  const latest = valueAt(body, 'data.latest_reviews') ?? valueAt(body, 'latest_reviews');
  return readEach(firstListAt(latest, ['', 'data', 'items']), readOwnerReview);
}
