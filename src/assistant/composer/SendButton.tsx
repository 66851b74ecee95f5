/*
 * Draws a round button that shows an arrow, or a spinner while its work runs, and takes no press
 * while it is busy or disabled.
 */
import { StyleSheet } from 'react-native';

import { Icon } from '@/kit/Icon';
import { Spinner } from '@/kit/Spinner';
import { circle, ZEZ_COLORS } from '@/kit/theme';
import { Touchable } from '@/kit/Touchable';

interface Props {
  label: string;
  /**
   * Blocks presses like disabled does, but leaves the button at full opacity so that the spinner
   * stays clear.
   */
  busy?: boolean;
  disabled?: boolean;
  onPress: () => void;
}

/** Sends what was written or said. Its arrow points up, which is the same in every language. */
export const SendButton = ({ label, busy, disabled, onPress }: Props) => (
  <Touchable
    label={label}
    aria-busy={busy}
    disabled={busy || disabled}
    onPress={onPress}
    style={[styles.button, disabled && styles.disabled]}
  >
    {busy ? (
      <Spinner color={ZEZ_COLORS.card} />
    ) : (
      <Icon icon="solar:arrow-up-linear" width={22} color={ZEZ_COLORS.card} />
    )}
  </Touchable>
);

const styles = StyleSheet.create({
  button: { ...circle(44), backgroundColor: ZEZ_COLORS.purple },
  disabled: { opacity: 0.4 },
});
