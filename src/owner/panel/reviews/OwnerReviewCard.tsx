/*
 * Shows one review as a card, for screens too narrow for the table. It only displays: the status
 * picks both the translated word and the colour of the pill, and long texts are cut to one or two
 * lines.
 */
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Card } from '@/kit/Card';
import { Pill } from '@/kit/Pill';
import { Row } from '@/kit/Row';
import { Text } from '@/kit/Text';

import type { OwnerReview } from './ownerReview';
import { ReviewStars } from './ReviewStars';
import { formatReviewDate, STATUS_TONES } from './reviewTexts';

/** What a customer says of the owner's business, and whether others can read it. */
export function OwnerReviewCard({ review }: { review: OwnerReview }) {
  const text = useText();
  // The service name is stored per language, so the locale picks which one is read.
  const { locale } = useLocale();
  // Texts may be "". A missing comment or service name then shows as "-", and a missing author as
  // the translated word for anonymous.
  const { rating, comment, service, author, status, created_at } = review;
  return (
    <Card style={{ gap: 8 }}>
      <Row justify="space-between" gap={12}>
        <ReviewStars rating={rating} />
        <Pill text={text(`reviews.status.${status}`)} tone={STATUS_TONES[status]} />
      </Row>
      <Text anyLanguage size={14} numberOfLines={2}>
        {comment || '-'}
      </Text>
      <Text preset="caption" numberOfLines={1}>
        {`${text('reviews.service')}: ${service[locale] || '-'}`}
      </Text>
      <Row justify="space-between" gap={12}>
        <Text preset="caption" numberOfLines={1} style={{ flex: 1 }}>
          {`${text('reviews.user')}: ${author || text('reviews.anonymous')}`}
        </Text>
        <Text latin preset="caption">
          {formatReviewDate(created_at)}
        </Text>
      </Row>
    </Card>
  );
}
