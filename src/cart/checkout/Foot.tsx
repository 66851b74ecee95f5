/*
 * A View with a top border and the card's background; the caller's style comes last, so it wins
 * over these defaults, and other props pass through.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

import { ZEZ_COLORS } from '@/kit/theme';

/** Stands below what scrolls, and stays in sight. */
export const Foot = ({ style, ...rest }: ViewProps) => (
  <View {...rest} style={[styles.foot, style]} />
);

const styles = StyleSheet.create({
  foot: {
    gap: 10,
    paddingHorizontal: 16,
    paddingTop: 12,
    paddingBottom: 16,
    borderTopWidth: 1,
    borderTopColor: ZEZ_COLORS.border,
    backgroundColor: ZEZ_COLORS.card,
  },
});
