/*
 * Draws the summary of all reviews: the average with its stars and the number of reviews on one
 * side, a bar for each number of stars on the other. The bars keep the order of the distribution,
 * which arrives sorted with the most stars first. A placeholder of the same least height stands in
 * while the summary loads.
 */
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { formatNumber } from '@/i18n/numbers';
import { Icon } from '@/kit/Icon';
import { Row } from '@/kit/Row';
import { Skeleton } from '@/kit/Skeleton';
import { Stars } from '@/kit/Stars';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

import { countReviews, type ReviewSummary } from './businessReviews';

/** What all reviews come to, and how many gave each number of stars. */
export function ReviewOverview({ summary }: { summary: ReviewSummary }) {
  const text = useText();
  const { reviews_rating_avg: average, reviews_count: count, distribution } = summary;
  // Without reviews the share is set to 0, because 0 / 0 would give NaN and no usable width.
  return (
    <Row gap={20} style={styles.panel}>
      <View style={styles.average}>
        <Text latin size={40} weight="bold">
          {average.toFixed(1)}
        </Text>
        <Stars rating={average} />
        <Text preset="caption" style={styles.count}>
          {countReviews(text, count)}
        </Text>
      </View>
      <View style={styles.bars}>
        {distribution.map((bar) => (
          <Bar key={bar.stars} {...bar} share={count ? bar.count / count : 0} />
        ))}
      </View>
    </Row>
  );
}

interface BarProps {
  stars: number;
  count: number;
  /** Of all reviews, from 0 to 1. */
  share: number;
}

/**
 * With 13 of 26 reviews the share is 0.5 and the bar is filled to 50%. The counts and the total
 * are separate figures from the server and may disagree, so the share is capped: 30 of 26 fills
 * 100% and not 115%.
 */
const Bar = ({ stars, count, share }: BarProps) => (
  <Row gap={6}>
    <Text latin size={12} weight="semiBold" style={styles.stars}>
      {stars}
    </Text>
    <Icon icon="solar:star-bold" width={12} color={config.colors.star} />
    <View style={styles.track}>
      <View style={[styles.filled, { width: `${Math.min(1, share) * 100}%` }]} />
    </View>
    <Text latin size={12} color={ZEZ_COLORS.muted} style={styles.number}>
      {formatNumber(count)}
    </Text>
  </Row>
);

/**
 * The height equals the panel's minHeight, so that what follows moves little when the figures
 * arrive.
 */
export const ReviewOverviewSkeleton = () => (
  <Skeleton width="100%" height={132} radius={config.radius.large} />
);

/**
 * The least widths of `stars` and `number` keep the tracks aligned from row to row, although
 * digits and counts differ in width.
 */
const styles = StyleSheet.create({
  panel: {
    minHeight: 132,
    padding: 16,
    borderRadius: config.radius.large,
    backgroundColor: ZEZ_COLORS.softYellow,
  },
  average: { alignItems: 'center' },
  count: { marginTop: 4 },
  bars: { flex: 1, gap: 2 },
  stars: { minWidth: 9 },
  track: {
    flex: 1,
    height: 8,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: config.colors.silver,
  },
  filled: { height: 8, borderRadius: 4, backgroundColor: ZEZ_COLORS.yellow },
  number: { minWidth: 20 },
});
