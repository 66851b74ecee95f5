/*
 * Gathers the owner's businesses, their incoming orders and the latest reviews for one screen. The
 * list of businesses comes first: its ids decide how many order queries run, and combineAnswers
 * folds their results into one. The reviews are asked for independently of that list. Orders and
 * reviews are watched only while the screen is focused.
 */
import { useIsFocused } from '@react-navigation/native';
import { useQueries, useQuery, type UseQueryResult } from '@tanstack/react-query';

import { bodyOf } from '@/core/api/getJson';
import { incomingOrdersQuery } from '@/core/api/incomingOrders';
import { firstListAt, readEach, valueAt } from '@/core/api/values';
import type { ServerRecord } from '@/core/records/serverRecord';
import { useUserKey } from '@/core/session/userKey';

import { useOpenBusiness, useOwnBusinesses } from '../../useOwnBusinesses';
import { getBusinessReviewsStats } from '../businessPanelApi';
import { readOwnerReview } from '../reviews/ownerReview';
import { joinOrders } from './ownOrders';

/** All that the dashboard shows. Each part is asked for anew when the owner comes back to it. */
export function useBusinessDashboard() {
  const userKey = useUserKey();
  const subscribed = useIsFocused();
  const businesses = useOwnBusinesses();
  const openBusiness = useOpenBusiness();
  // A business without an id yields an empty array, which flatMap drops, so no query is made for
  // it. Until the list has loaded there are no ids and no order queries.
  const ids = (businesses.data ?? []).flatMap(({ id }) => id ?? []);

  const { answers, ...orders } = useQueries({
    queries: ids.map((businessId) => ({
      ...incomingOrdersQuery(userKey, { businessId }),
      staleTime: 0,
    })),
    combine: combineAnswers,
    subscribed,
  });
  const reviews = useQuery({
    queryKey: ['owner', 'latest-reviews', userKey],
    queryFn: fetchLatestReviews,
    enabled: !!userKey,
    staleTime: 0,
    subscribed,
  });
  return {
    businesses,
    openBusiness,
    orders: { ...orders, data: answers && joinOrders(ids, answers) },
    reviews,
  };
}

/** Nothing until each business has answered or failed. It is a failure only when none answers. */
function combineAnswers(results: UseQueryResult<ServerRecord[]>[]) {
  // The length check is needed because every is true for an empty array: an owner with no
  // businesses would otherwise see a failure.
  const isError = results.length > 0 && results.every((result) => result.isError);
  const isKnown =
    results.every((result) => !result.isPending) && !results.every(({ data }) => !data);
  // A business that failed without data keeps its place as undefined, so that answers and ids
  // still match by index.
  return {
    answers: isKnown ? results.map(({ data }) => data) : undefined,
    isError,
    refetch: () => results.forEach((result) => void result.refetch()),
  };
}

async function fetchLatestReviews() {
  const body = bodyOf(await getBusinessReviewsStats());
  // The top level is read only when the nested value is null or undefined; an empty list found
  // under data is kept.
  const latest = valueAt(body, 'data.latest_reviews') ?? valueAt(body, 'latest_reviews');
  return readEach(firstListAt(latest, ['', 'data', 'items']), readOwnerReview);
}
