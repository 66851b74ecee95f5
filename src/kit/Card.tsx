import { StyleSheet, View, type ViewProps } from 'react-native';

import { config, ZEZ_COLORS } from './theme';

/** A white, rounded surface. */
export function Card({ style, ...rest }: ViewProps) {
  return <View {...rest} style={[styles.card, style]} />;
}

const styles = StyleSheet.create({
  card: {
    backgroundColor: ZEZ_COLORS.card,
    borderRadius: config.radius.large,
    padding: 16,
    ...config.shadow.soft,
  },
});
