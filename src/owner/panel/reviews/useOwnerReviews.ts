import { useQuery } from '@tanstack/react-query';

import { bodyOf } from '@/core/api/getJson';
import { readEach, valueAt } from '@/core/api/values';
import { useUserKey } from '@/core/session/userKey';

import { getBusinessOwnerReviews } from '../businessPanelApi';
import { readOwnerReview, type ReviewStatus } from './ownerReview';

const PAGE_SIZE = 10;

/** Each narrows the list, unless it is "". */
export interface ReviewFilters {
  business: string;
  status: ReviewStatus | '';
  /** From "1" to "5". */
  rating: string;
}

/** One page of the reviews that customers wrote about the owner's businesses, and how many there are. */
export function useOwnerReviews({ business, status, rating }: ReviewFilters, page: number) {
  const userKey = useUserKey();
  return useQuery({
    queryKey: ['owner', 'reviews', userKey, business, status, rating, page],
    async queryFn() {
      const body = bodyOf(
        await getBusinessOwnerReviews({
          page,
          per_page: PAGE_SIZE,
          status: status || undefined,
          rating: rating ? Number(rating) : undefined,
          business_id: business ? Number(business) : undefined,
        }),
      );
      const total = Number(valueAt(body, 'meta.total')) || 0;
      return {
        rows: readEach(valueAt(body, 'data') ?? body, readOwnerReview),
        pages: Math.ceil(total / PAGE_SIZE),
      };
    },
  });
}
