/*
 * Puts the review part of a business page together from two separate queries, one for the figures
 * and one for the list, so either can load, fail or be shown without the other. The state of the
 * form lives here and not in the sheet, and a review that was sent makes both queries load again.
 */
import { useQuery } from '@tanstack/react-query';
import { View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Button } from '@/kit/Button';
import { EmptyPart } from '@/kit/EmptyPart';
import { FailureNote } from '@/kit/FailureNote';
import { SectionHead } from '@/kit/SectionHead';
import { Skeleton } from '@/kit/Skeleton';
import { config } from '@/kit/theme';

import { ReviewCard } from './ReviewCard';
import { ReviewForm } from './ReviewForm';
import { ReviewOverview, ReviewOverviewSkeleton } from './ReviewOverview';
import { reviewsQuery, reviewSummaryQuery } from './businessReviews';
import { useReviewForm } from './useReviewForm';

const LIST_ICON = 'solar:chat-round-dots-linear';

/** What customers say of a business, in figures and in words, and the way to join in. */
export function Reviews({ businessId }: { businessId: string }) {
  const text = useText();
  const summary = useQuery(reviewSummaryQuery(businessId));
  const list = useQuery(reviewsQuery(businessId));
  const form = useReviewForm(businessId);
  // A query that is being fetched again drops out, so the failure note goes away during a retry.
  // Retrying touches only the queries that failed.
  const failed = [summary, list].filter(({ isError, isFetching }) => isError && !isFetching);
  // Data comes before the loading state in each choice, so what is already shown stays during a
  // refetch. An empty list is still data: it gets the heading and the note that there are no
  // reviews. A list that failed without data shows neither.
  return (
    <View style={{ gap: 12 }}>
      {failed.length ? (
        <FailureNote
          text={text('reviews.fetchError')}
          onRetry={() => failed.forEach(({ refetch }) => void refetch())}
        />
      ) : null}
      {summary.data ? (
        <ReviewOverview summary={summary.data} />
      ) : summary.isFetching ? (
        <ReviewOverviewSkeleton />
      ) : null}
      <Button
        kind="soft"
        icon="solar:pen-2-linear"
        text={text('reviews.writeReview')}
        onPress={form.open}
      />
      {list.data || list.isFetching ? (
        <SectionHead
          icon={LIST_ICON}
          title={text('reviews.reviewsList')}
          style={{ marginTop: 16 }}
        />
      ) : null}
      {list.data?.length ? (
        list.data.map((review, i) => <ReviewCard key={review.id ?? i} review={review} />)
      ) : list.data ? (
        <EmptyPart icon={LIST_ICON} text={text('reviews.noReviews')} />
      ) : list.isFetching ? (
        <Skeleton width="100%" height={96} radius={config.radius.medium} />
      ) : null}
      <ReviewForm form={form} />
    </View>
  );
}
