/*
 * Shows a star, the average rating with one decimal and the number of reviews. The figures of the
 * review query replace those of the business's record as soon as they arrive.
 */
import { useQuery } from '@tanstack/react-query';

import { useText } from '@/i18n/LocaleProvider';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

import type { BusinessProfile } from '../record/businessProfile';
import { countReviews, reviewSummaryQuery } from '../reviews/businessReviews';

interface Props {
  pageId: string;
  business: BusinessProfile;
}

/** What customers think of a business. Its own record tells until the reviews are there. */
export function RatingRow({ pageId, business }: Props) {
  const text = useText();
  const { data: summary } = useQuery(reviewSummaryQuery(pageId));
  // An average of 0 counts as none here and falls back to the record.
  const rating = summary?.reviews_rating_avg || business.reviews_rating_sum;
  // A count of 0 is a real answer and stays; the record helps out only while the summary has no
  // count.
  const count = summary?.reviews_count ?? business.reviews_count;
  return (
    <Row gap={4}>
      <Icon icon="solar:star-bold" width={18} color={config.colors.star} />
      <Text latin weight="bold">
        {rating.toFixed(1)}
      </Text>
      <Text size={14} color={ZEZ_COLORS.muted}>
        {`(${countReviews(text, count)})`}
      </Text>
    </Row>
  );
}
