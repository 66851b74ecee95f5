/*
 * Loads the owner's businesses first, then lets the owner filter their reviews by business, status
 * and stars. The filters live in FilteredReviews, which mounts only once there is a business, so
 * its first choice can be taken from real data. Their joined values are the key of ReviewList: any
 * change mounts a new list, whose page number starts again at 1. The scroller stays in
 * ReviewsScreen, and the list reaches it through onScrollTo.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import CustomSelect from '@/core/forms/CustomSelect';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { LoadFailure } from '@/kit/LoadFailure';
import { ScrollView } from '@/kit/scrolling';
import { useFrameSize } from '@/platform/useFrameSize';

import type { OwnBusiness } from '../../ownBusiness';
import { useOwnBusinesses } from '../../useOwnBusinesses';
import { businessOptions } from '../businessOptions';
import { NoBusiness } from '../NoBusiness';
import { PanelHead } from '../PanelHead';
import { REVIEW_STATUSES } from './ownerReview';
import { ReviewList, ReviewsSkeleton } from './ReviewList';
import type { ReviewFilters } from './useOwnerReviews';

/** From here on, reviews stand in a table. */
const TABLET_WIDTH = 768;

/** What customers say of the owner's businesses, and whether it is published. */
export function ReviewsScreen() {
  const text = useText();
  const { bottom } = useSafeAreaInsets();
  const { width } = useFrameSize();
  // Decided once, from the width at the first render: 768 gives the table, 767 the cards. Later
  // changes of the width don't swap one for the other.
  const [wide] = useState(width >= TABLET_WIDTH);
  // Data is checked before the error below, so businesses that are already loaded stay on screen
  // when a later refresh fails. An empty array means that the owner has no business, while
  // undefined means still loading or failed.
  const { data, isError, refetch } = useOwnBusinesses();
  // Lets the list move this ScrollView without knowing of it. The position is measured within the
  // scrolled content, which is why FilteredReviews wraps its parts in a fragment and not in a View
  // of its own.
  const scroller = useRef<ScrollView>(null);
  return (
    <>
      <PanelHead title={text('reviews.title')} />
      <ScrollView
        ref={scroller}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}
      >
        {data?.length ? (
          <FilteredReviews
            businesses={data}
            wide={wide}
            onScrollTo={(y) => scroller.current?.scrollTo({ y, animated: false })}
          />
        ) : data ? (
          <NoBusiness icon="solar:star-linear" title={text('reviews.noReviews')} />
        ) : isError ? (
          <LoadFailure title={text('reviews.fetchError')} onRetry={refetch} />
        ) : (
          <ReviewsSkeleton />
        )}
      </ScrollView>
    </>
  );
}

interface Props {
  businesses: OwnBusiness[];
  wide: boolean;
  onScrollTo: (y: number) => void;
}

function FilteredReviews({ businesses, wide, onScrollTo }: Props) {
  const text = useText();
  const { locale } = useLocale();
  // Labels follow the language, so the options are built anew on each render.
  const options = businessOptions(businesses, locale);
  // Starts with the first business, not with all of them; "" stands for no limit. The initial
  // value is read at mount only, so a later change in the businesses leaves the owner's choice
  // alone.
  const [filters, setFilters] = useState<ReviewFilters>({
    business: options[0]?.value ?? '',
    status: '',
    rating: '',
  });
  // Replaces one filter and keeps the others. With business 7 and "approved" chosen, picking 4
  // stars turns the list's key from "7,approved," into "7,approved,4".
  const narrow = (change: Partial<ReviewFilters>) => setFilters({ ...filters, ...change });

  return (
    <>
      <View style={styles.selects}>
        <CustomSelect
          placeholder={text('dashboard.yourCenters')}
          value={filters.business}
          options={[{ value: '', label: text('reviews.allBusinesses') }, ...options]}
          onSelect={(business) => narrow({ business })}
        />
        <View style={[styles.selects, wide && styles.pair]}>
          <View style={wide && { flex: 1 }}>
            <CustomSelect
              placeholder={text('reviews.filterByStatus')}
              value={filters.status}
              options={[
                { value: '', label: text('reviews.allStatuses') },
                ...REVIEW_STATUSES.map((value) => ({
                  value,
                  label: text(`reviews.status.${value}`),
                })),
              ]}
              onSelect={(status) => narrow({ status })}
            />
          </View>
          <View style={wide && { flex: 1 }}>
            <CustomSelect
              placeholder={text('reviews.filterByRating')}
              value={filters.rating}
              options={[
                { value: '', label: text('reviews.allRatings') },
                ...[5, 4, 3, 2, 1].map((stars) => ({
                  value: String(stars),
                  label: `${'⭐'.repeat(stars)} ${stars} ${text('reviews.stars')}`,
                })),
              ]}
              onSelect={(rating) => narrow({ rating })}
            />
          </View>
        </View>
      </View>
      {/* Another choice starts with its first page. */}
      <ReviewList
        key={Object.values(filters).join()}
        filters={filters}
        wide={wide}
        onScrollTo={onScrollTo}
      />
    </>
  );
}

/**
 * "pair" is added to "selects" when wide: the two lower selects then stand side by side, half the
 * width each, and keep the gap of 12.
 */
const styles = StyleSheet.create({
  content: { gap: 16, paddingHorizontal: 16, paddingTop: 4 },
  selects: { gap: 12 },
  pair: { flexDirection: 'row' },
});
