/*
 * Draws one published review as a card: an initial, the author, the stars, the date and the words.
 * A part that the review lacks is left out, except the author, for whom a general text stands in.
 */
import { StyleSheet, View } from 'react-native';

import { formatAmericanDate } from '@/i18n/dates';
import { useText } from '@/i18n/LocaleProvider';
import { Row } from '@/kit/Row';
import { Stars } from '@/kit/Stars';
import { Text } from '@/kit/Text';
import { circle, config, ZEZ_COLORS } from '@/kit/theme';

import type { PublicReview } from './businessReviews';

/** What a customer says of a business. */
export function ReviewCard({ review }: { review: PublicReview }) {
  const text = useText();
  const { author, rating, comment, publishedAt } = review;
  // Spreading the name splits it by code points, so a first character outside the basic plane
  // isn't cut in half; an empty name gives "U". A rating of 0 means words alone and shows no
  // stars. The date is compared with null, since 0 is a valid instant.
  return (
    <View style={styles.card}>
      <Row gap={12}>
        <View style={styles.avatar} aria-hidden>
          <Text anyLanguage weight="bold" color={ZEZ_COLORS.purple}>
            {([...author][0] ?? 'U').toUpperCase()}
          </Text>
        </View>
        <View style={styles.author}>
          <Text anyLanguage preset="label" numberOfLines={1}>
            {author || text('reviews.anonymous')}
          </Text>
          {rating ? (
            <View role="img" aria-label={text('orderFeedback.stars', undefined, { stars: rating })}>
              <Stars rating={rating} size={14} />
            </View>
          ) : null}
        </View>
        {publishedAt === null ? null : (
          <Text latin preset="caption">
            {formatAmericanDate(publishedAt)}
          </Text>
        )}
      </Row>
      {comment ? <Text anyLanguage>{comment}</Text> : null}
    </View>
  );
}

/**
 * The author's column takes the width that is left, which pushes the date to the far end and makes
 * a long name end within its one line.
 */
const styles = StyleSheet.create({
  card: {
    gap: 8,
    padding: 16,
    borderRadius: config.radius.medium,
    borderWidth: 1,
    borderColor: ZEZ_COLORS.border,
  },
  avatar: { ...circle(40), backgroundColor: ZEZ_COLORS.softPurple },
  author: { flex: 1, alignItems: 'flex-start' },
});
