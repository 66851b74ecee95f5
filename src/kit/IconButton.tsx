import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { Icon } from './Icon';
import { Spinner } from './Spinner';
import { square, ZEZ_COLORS } from './theme';
import { Touchable } from './Touchable';

interface Props {
  icon: string;
  /** What screen readers say. */
  label: string;
  onPress?: () => void;
  color?: string;
  size?: number;
  /** Shows a spinner; the button doesn't react meanwhile. */
  busy?: boolean;
  disabled?: boolean;
  /** What a press means, where that changes: a second quick tap was meant for the same. */
  series?: string;
  style?: StyleProp<ViewStyle>;
}

/** An icon to press, with room around it for a finger. */
export function IconButton({
  icon,
  label,
  onPress,
  color = ZEZ_COLORS.purple,
  size = 24,
  busy,
  disabled,
  series,
  style,
}: Props) {
  return (
    <Touchable
      label={label}
      aria-busy={busy}
      disabled={disabled || busy}
      onPress={onPress}
      series={series}
      style={[styles.button, disabled && styles.disabled, style]}
    >
      {busy ? <Spinner color={color} /> : <Icon icon={icon} width={size} color={color} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: square(44),
  disabled: { opacity: 0.35 },
});
