/*
 * Loads one page of reviews for the given filters and shows it as a table or as cards, with a
 * pager below. The page number is kept here and is part of the query, so a new page means a new
 * request. Filters don't reset that number; the parent has to remount the list for that.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';

import { Pager } from '@/core/chrome/Pager';
import { useText } from '@/i18n/LocaleProvider';
import { FailureNote } from '@/kit/FailureNote';
import { LoadFailure } from '@/kit/LoadFailure';
import { Notice } from '@/kit/Notice';
import { Skeleton } from '@/kit/Skeleton';
import { config } from '@/kit/theme';
import { useLastShown } from '@/kit/useLastShown';

import { OwnerReviewCard } from './OwnerReviewCard';
import { ReviewTable } from './ReviewTable';
import { useOwnerReviews, type ReviewFilters } from './useOwnerReviews';

interface Props {
  filters: ReviewFilters;
  /** There is room for a table. */
  wide: boolean;
  /** Another page starts in view. */
  onScrollTo: (y: number) => void;
}

/** The reviews that fit the filters, a page at a time. */
export function ReviewList({ filters, wide, onScrollTo }: Props) {
  const text = useText();
  const [page, setPage] = useState(1);
  // Where the list begins in its parent, as last measured by onLayout. A ref keeps it without
  // another render, also while the skeleton stands in for the list.
  const top = useRef(0);
  const { data, isError, refetch } = useOwnerReviews(filters, page);
  // While another page can't be loaded, this one stays, with the way back to it.
  const shown = useLastShown(data);

  // A failure takes the whole place only when there is no earlier page to show; otherwise a note
  // above the old rows reports it.
  if (isError && !shown) {
    return <LoadFailure title={text('reviews.fetchError')} onRetry={refetch} />;
  }
  // While a page is loading the skeleton shows, even if an earlier page could be.
  if (!shown || (!data && !isError)) return <ReviewsSkeleton />;
  // Only an empty first page means that there are no reviews. A later page without rows still goes
  // on to the pager below.
  if (!shown.rows.length && page === 1) {
    return <Notice icon="solar:star-linear" title={text('reviews.noReviews')} />;
  }
  return (
    <View style={{ gap: 12 }} onLayout={({ nativeEvent }) => (top.current = nativeEvent.layout.y)}>
      {isError ? <FailureNote text={text('reviews.fetchError')} onRetry={refetch} /> : null}
      {wide ? (
        <ReviewTable reviews={shown.rows} />
      ) : (
        shown.rows.map((review, i) => <OwnerReviewCard key={review.id || i} review={review} />)
      )}
      <Pager
        page={page}
        lastPage={shown.pages}
        onPage={(next) => {
          // The rows of the new page replace these, so the scroller is sent back to the top of the
          // list.
          setPage(next);
          onScrollTo(top.current);
        }}
      />
    </View>
  );
}

export const ReviewsSkeleton = () => (
  <View style={{ gap: 12 }}>
    {[0, 1, 2, 3].map((i) => (
      <Skeleton key={i} width="100%" height={136} radius={config.radius.medium} />
    ))}
  </View>
);
