/*
 * Draws one line of the points history, and a grey placeholder of the same shape for while it
 * loads. The transaction's type picks the icon and colour, its sign the tone of the amount. Both
 * components share one set of styles, so that a list keeps its layout when the real rows arrive.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { IconTile } from '@/kit/IconTile';
import { Row } from '@/kit/Row';
import { Skeleton } from '@/kit/Skeleton';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

import { formatPointsChange } from './formatPoints';
import type { PointsTransaction } from './walletApi';

const KINDS: Record<string, { icon: string; color: string }> = {
  bonus: { icon: 'solar:gift-bold', color: config.colors.amber },
  referral: { icon: 'solar:users-group-rounded-bold', color: config.colors.indigo },
};
const ORDER = { icon: 'solar:star-bold', color: ZEZ_COLORS.purple };

/** Memoised: a year's history holds hundreds of them. */
export const HistoryRow = memo(function HistoryRow({ row }: { row: PointsTransaction }) {
  // `memo` compares `row` by reference, so a changed transaction has to come as a new object; one
  // altered in place would keep its old look.
  const text = useText();
  // Any type that `KINDS` lacks gets the star of an order.
  const { icon, color } = KINDS[row.type] ?? ORDER;
  return (
    <Row gap={12} style={styles.row}>
      <IconTile icon={icon} color={color} />
      <View style={styles.words}>
        <Text size={14} weight="medium" anyLanguage numberOfLines={1}>
          {row.description || text('wallet.points')}
        </Text>
        <Text latin preset="caption">
          {row.date}
        </Text>
      </View>
      <Text latin weight="bold" color={row.points < 0 ? ZEZ_COLORS.muted : ZEZ_COLORS.purple}>
        {formatPointsChange(row.points)}
      </Text>
    </Row>
  );
});

/** Stands in for a row that is still loading. */
export function HistoryRowSkeleton() {
  return (
    <Row gap={12} style={styles.row}>
      <Skeleton width={44} height={44} radius={config.radius.small} />
      <View style={[styles.words, styles.lines]}>
        <Skeleton width="60%" height={14} />
        <Skeleton width="30%" height={10} />
      </View>
      <Skeleton width={48} height={16} />
    </Row>
  );
}

/**
 * The minimum height is the 44 of the tile's placeholder plus 12 of padding above and below: 68.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 68,
    marginTop: 8,
    marginHorizontal: 16,
    padding: 12,
    borderRadius: config.radius.medium,
    backgroundColor: ZEZ_COLORS.card,
  },
  words: { flex: 1, alignItems: 'flex-start' },
  lines: { gap: 8 },
});
