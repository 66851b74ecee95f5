import { StyleSheet, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { GivesWay } from './GivesWay';
import { ZEZ_COLORS } from './theme';

/** Stands below what scrolls and stays in sight, with the button that a screen or sheet is for. */
export function Foot({ style, ...rest }: ViewProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <GivesWay
      below={400}
      {...rest}
      style={[styles.foot, { paddingBottom: Math.max(16, bottom + 12) }, style]}
    />
  );
}

const styles = StyleSheet.create({
  foot: {
    gap: 10,
    paddingHorizontal: 16,
    paddingTop: 12,
    borderTopWidth: 1,
    borderTopColor: ZEZ_COLORS.border,
    backgroundColor: ZEZ_COLORS.card,
  },
});
