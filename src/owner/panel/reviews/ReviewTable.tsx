/*
 * Lays reviews out as a table for wide screens. The head and each review go through the same
 * Cells, which takes the widths from COLUMNS by position, and that is what keeps the columns
 * aligned. Nothing is stored or changed here; the rows come ready from the parent.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { MessageKey } from '@/i18n/i18n';
import { useLocale, useText } from '@/i18n/LocaleProvider';
import { Pill } from '@/kit/Pill';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

import type { OwnerReview } from './ownerReview';
import { ReviewStars } from './ReviewStars';
import { formatReviewDate, STATUS_TONES } from './reviewTexts';

/**
 * The order must match the cells built in ReviewTable. The fixed widths add up to 14 + 5 × 12 =
 * 74%, and the comment, which has no width, takes what is left. To add a column, add its entry
 * here and its cell at the same place in each row.
 */
const COLUMNS: { title: MessageKey; width?: `${number}%`; minWidth?: number }[] = [
  { title: 'reviews.rating', width: '14%' },
  { title: 'reviews.comment' },
  { title: 'reviews.service', width: '12%' },
  { title: 'reviews.user', width: '12%' },
  // Room for the longest state, in Arabic.
  { title: 'reviews.statusLabel', width: '12%', minWidth: 112 },
  { title: 'reviews.moderationNote', width: '12%' },
  { title: 'reviews.createdAt', width: '12%' },
];

/** All that is known of each review, in a row. */
export function ReviewTable({ reviews }: { reviews: OwnerReview[] }) {
  const text = useText();
  // Service names are kept per language; this picks the one to show.
  const { locale } = useLocale();
  return (
    <View style={styles.table}>
      <Cells
        cells={COLUMNS.map(({ title }) => (
          <Text key={title} preset="caption" weight="semiBold">
            {text(title)}
          </Text>
        ))}
      />
      {reviews.map((review, i) => (
        <View key={review.id || i} style={styles.row}>
          <Cells
            cells={[
              <ReviewStars key="stars" rating={review.rating} />,
              <Words key="comment" words={review.comment} />,
              <Words key="service" words={review.service[locale]} />,
              <Words key="author" words={review.author || text('reviews.anonymous')} />,
              <Pill
                key="status"
                text={text(`reviews.status.${review.status}`)}
                tone={STATUS_TONES[review.status]}
              />,
              <Words key="note" words={review.moderation_note} />,
              <Words key="date" words={formatReviewDate(review.created_at)} />,
            ]}
          />
        </View>
      ))}
    </View>
  );
}

/**
 * Cells are told apart by their index alone, so a cell must not be left out when it has nothing to
 * show: the ones after it would slip into the wrong columns.
 */
const Cells = ({ cells }: { cells: ReactNode[] }) => (
  <View style={styles.cells}>
    {cells.map((cell, i) => {
      // The "!" holds while there are no more cells than columns. An eighth cell would find
      // undefined here and throw.
      const { width, minWidth } = COLUMNS[i]!;
      return (
        <View key={i} style={[styles.cell, width ? { width, minWidth } : styles.wide]}>
          {cell}
        </View>
      );
    })}
  </View>
);

/**
 * An empty text becomes "-", so that the cell doesn't look as if it failed to load.
 */
const Words = ({ words }: { words: string }) => (
  <Text anyLanguage size={13} numberOfLines={2}>
    {words || '-'}
  </Text>
);

/**
 * The minimum of 100 in "wide" keeps the comment readable when the fixed columns leave it little
 * room.
 */
const styles = StyleSheet.create({
  table: {
    borderRadius: config.radius.medium,
    backgroundColor: ZEZ_COLORS.card,
    ...config.shadow.soft,
  },
  row: { borderTopWidth: 1, borderTopColor: ZEZ_COLORS.border },
  cells: { flexDirection: 'row', alignItems: 'center', padding: 12 },
  cell: { paddingEnd: 8 },
  wide: { flex: 1, minWidth: 100 },
});
