import { StyleSheet } from 'react-native';

import { Text } from '@/kit/Text';
import { ZEZ_COLORS } from '@/kit/theme';

/** How many there are, beside the title of a list. */
export const CountPill = ({ count }: { count: number }) => (
  <Text latin size={12} weight="bold" color={ZEZ_COLORS.purple} style={styles.pill}>
    {count}
  </Text>
);

const styles = StyleSheet.create({
  pill: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: ZEZ_COLORS.softPurple,
  },
});
