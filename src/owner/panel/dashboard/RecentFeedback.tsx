/*
 * Fits reviews into RecentPart, which handles the title, the limit on rows, loading, emptiness and
 * failure, and adds the row for one review.
 */
import { View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config } from '@/kit/theme';

import type { OwnerReview } from '../reviews/ownerReview';
import { RecentPart } from './RecentPart';

interface Props {
  /**
   * Undefined means not loaded yet and brings up skeletons, while an empty array brings up the
   * text for no reviews. So a missing answer mustn't be passed as an empty array.
   */
  reviews?: OwnerReview[];
  failed: boolean;
  onRetry: () => void;
}

/** What customers said last. */
export function RecentFeedback({ reviews, failed, onRetry }: Props) {
  const text = useText();
  return (
    <RecentPart
      title={text('dashboard.recentFeedback')}
      items={reviews}
      renderItem={(review) => <ReviewRow review={review} />}
      empty={{ icon: 'solar:chat-round-dots-linear', text: text('dashboard.noReviews') }}
      failure={failed ? text('reviews.fetchError') : ''}
      onRetry={onRetry}
    />
  );
}

function ReviewRow({ review: { author, rating, comment } }: { review: OwnerReview }) {
  // A rating of 0 or none at all shows as a dash, an empty author as anonymous, and an empty
  // comment leaves out its line.
  const text = useText();
  return (
    <View style={{ gap: 2 }}>
      <Row justify="space-between" gap={12}>
        <Text anyLanguage preset="label" numberOfLines={1} style={{ flex: 1 }}>
          {author || text('reviews.anonymous')}
        </Text>
        <Text latin preset="label" color={config.colors.warning}>
          {`★ ${rating || '-'}`}
        </Text>
      </Row>
      {comment ? (
        <Text anyLanguage size={13} numberOfLines={2}>
          {comment}
        </Text>
      ) : null}
    </View>
  );
}
