/*
 * Shows up to four size labels as chips, then the number of those left out.
 */
import { StyleSheet, View } from 'react-native';

import type { VariantSizeEntry } from '@/catalogue/fashion/fashionVariants';
import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';

/**
 * Six sizes give four chips and "+2"; exactly four give no number.
 */
const MOST = 4;

/** The first sizes of a garment on one line. What has no room is cut. */
export const SizeChips = ({ sizes }: { sizes: readonly VariantSizeEntry[] }) => (
  <View style={styles.row}>
    {sizes.slice(0, MOST).map(({ value, label }) => (
      <Text key={value} size={10} weight="medium" numberOfLines={1} style={styles.chip}>
        {label}
      </Text>
    ))}
    {sizes.length > MOST ? (
      <Text latin size={10} weight="medium" style={styles.chip}>
        +{sizes.length - MOST}
      </Text>
    ) : null}
  </View>
);

/**
 * The fixed height keeps the line's place even with no sizes. Chips don't wrap, and the number
 * comes last, so it is the first to be cut.
 */
const styles = StyleSheet.create({
  row: { height: 18, flexDirection: 'row', alignItems: 'center', gap: 3, overflow: 'hidden' },
  chip: {
    paddingHorizontal: 4,
    borderRadius: 4,
    overflow: 'hidden',
    color: ZEZ_COLORS.muted,
    backgroundColor: ZEZ_COLORS.softPurple,
  },
});
