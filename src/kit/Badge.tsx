import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { Text } from './Text';
import { ZEZ_COLORS } from './theme';

interface Props {
  count: number;
  /** The highest number written out; above it stands "9+" or "99+". */
  most?: 9 | 99;
  color?: string;
  textColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** A small count on the corner of something. Nothing waits, nothing shows. */
export function Badge({
  count,
  most = 9,
  color = ZEZ_COLORS.danger,
  textColor = ZEZ_COLORS.card,
  style,
}: Props) {
  if (count <= 0) return null;
  return (
    <View style={[styles.badge, { backgroundColor: color }, style]}>
      <Text latin fixed size={10} weight="bold" color={textColor} style={styles.count}>
        {badgeText(count, most)}
      </Text>
    </View>
  );
}

/** For the names of buttons, which screen readers read in place of the badge. */
export const badgeText = (count: number, most: 9 | 99) =>
  count > most ? `${most}+` : String(count);

const styles = StyleSheet.create({
  badge: {
    minWidth: 18,
    height: 18,
    paddingHorizontal: 4,
    borderRadius: 9,
    alignItems: 'center',
    justifyContent: 'center',
  },
  count: { lineHeight: 14 },
});
