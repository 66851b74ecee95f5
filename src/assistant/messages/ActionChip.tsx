/*
 * Draws a rounded chip with a short text and perhaps an icon, which calls onPress. It holds no
 * state; its look follows from two flags, yellow and disabled.
 */
import { StyleSheet } from 'react-native';

import { Icon } from '@/kit/Icon';
import { Text } from '@/kit/Text';
import { config, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

interface Props {
  text: string;
  icon?: string;
  /** For the parts of a recipe. */
  yellow?: boolean;
  disabled?: boolean;
  onPress: () => void;
}

/** Something that can be said next with a press. */
export function ActionChip({ text, icon, yellow, disabled, onPress }: Props) {
  // Disabled is asked before yellow, so a disabled yellow chip is muted. The style list below
  // keeps the same precedence by putting the disabled style last, where it overrides the yellow
  // one.
  const color = disabled ? ZEZ_COLORS.muted : yellow ? '#4C3B00' : ZEZ_COLORS.purple;
  return (
    <Touchable
      onPress={onPress}
      disabled={disabled}
      hitSlop={{ top: 4, bottom: 4 }}
      style={[styles.chip, yellow && styles.yellow, disabled && styles.disabled]}
    >
      {icon ? <Icon icon={icon} width={16} color={color} /> : null}
      <Text anyLanguage size={13} weight="semiBold" color={color} numberOfLines={1}>
        {text}
      </Text>
    </Touchable>
  );
}

/**
 * The hitSlop of 4 above and below brings the height of 36 to 44 for the finger, as much as the
 * minimum width.
 */
const styles = StyleSheet.create({
  chip: {
    minHeight: 36,
    minWidth: 44,
    maxWidth: '100%',
    ...config.row,
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 14,
    borderRadius: config.radius.round,
    borderWidth: 1,
    borderColor: '#D9D0F5',
    backgroundColor: ZEZ_COLORS.card,
  },
  yellow: { borderColor: '#F5D54A', backgroundColor: '#FFFBEA' },
  disabled: { borderColor: config.colors.disabled, backgroundColor: config.colors.disabled },
});
