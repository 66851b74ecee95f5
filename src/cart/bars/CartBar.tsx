/*
 * Draws the look that the cart bars share: an icon, a title over a summary, and a pill with the
 * action. It holds no state and knows no cart; whoever draws it supplies the finished texts and
 * decides whether it shows at all. The whole bar is one touch target, the pill included.
 */
import { StyleSheet, View } from 'react-native';

import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

interface Props {
  icon: string;
  title: string;
  /** What the cart holds; in a second line where a larger text needs one, since half an amount lies. */
  summary: string;
  action: string;
  onPress: () => void;
  disabled?: boolean;
}

/** Floats above the tabs and leads to a cart. */
export function CartBar({ icon, title, summary, action, onPress, disabled }: Props) {
  return (
    <Touchable onPress={onPress} disabled={disabled} style={[styles.bar, disabled && styles.inert]}>
      <Icon icon={icon} width={26} color={config.colors.yellowOnPurple} />
      <View style={{ flex: 1 }}>
        <Text anyLanguage size={14} weight="bold" color={ZEZ_COLORS.card} numberOfLines={1}>
          {title}
        </Text>
        <Text size={12} color={ZEZ_COLORS.card} numberOfLines={2}>
          {summary}
        </Text>
      </View>
      <View style={styles.pill}>
        <Text size={13} weight="bold" color={ZEZ_COLORS.deepPurple} numberOfLines={1}>
          {action}
        </Text>
      </View>
    </Touchable>
  );
}

/**
 * The pill doesn't shrink, so a long title gives way before the action does. The bar is at least
 * 54 high and grows with a second summary line; with its margin of 8 it takes 62.
 */
const styles = StyleSheet.create({
  bar: {
    ...config.row,
    gap: 12,
    minHeight: 54,
    marginBottom: 8,
    paddingStart: 16,
    paddingEnd: 10,
    paddingVertical: 6,
    borderRadius: config.radius.large,
    backgroundColor: ZEZ_COLORS.purple,
    ...config.shadow.raised,
  },
  inert: { opacity: 0.88 },
  pill: {
    flexShrink: 0,
    paddingHorizontal: 14,
    paddingVertical: 7,
    borderRadius: config.radius.round,
    backgroundColor: ZEZ_COLORS.yellow,
  },
});
