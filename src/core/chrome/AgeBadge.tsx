/*
 * Draws a round-edged badge with the translated age mark, whose padding grows with the size of its
 * text.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useText } from '@/i18n/LocaleProvider';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';

/** Marks what is for people over 21. */
export function AgeBadge({ size = 11, style }: { size?: number; style?: StyleProp<ViewStyle> }) {
  const text = useText();
  // At the default size of 11, the padding is 7.7 at the sides and 2.2 above and below. `style`
  // comes last, so a caller can override either.
  return (
    <View
      style={[styles.badge, { paddingHorizontal: size * 0.7, paddingVertical: size * 0.2 }, style]}
    >
      <Text latin size={size} weight="bold" color={ZEZ_COLORS.yellow}>
        {text('menus.plus21')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    borderRadius: config.radius.round,
    borderWidth: 1,
    borderColor: ZEZ_COLORS.yellow,
    backgroundColor: ZEZ_COLORS.deepPurple,
  },
});
