import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

import { useIsLocked } from './Locked';
import { useMeantPress } from './useMeantPress';

interface Props extends Omit<PressableProps, 'style'> {
  /** For screen readers, where the content doesn't say what a press does. */
  label?: string;
  /** Shared by buttons that take each other's place: quick taps go on from one to the other. */
  series?: string;
  /** It can't be taken back: nobody shall press it for what stood there before. */
  final?: boolean;
  /**
   * What it does is under way. It still feels taps, so that impatient ones don't press what soon comes
   * in its place.
   */
  busy?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Anything that reacts to a press: it dims while it is held, and is a button to screen readers. */
export function Touchable({
  label,
  series,
  final,
  busy,
  style,
  disabled,
  onPress,
  ...rest
}: Props) {
  const isOff = (useIsLocked() && !busy) || disabled;
  const press = useMeantPress(busy ? ignore : onPress, { series, final });
  return (
    <Pressable
      role="button"
      accessibilityLabel={label}
      aria-disabled={busy || (isOff ?? undefined)}
      aria-busy={busy}
      disabled={isOff}
      {...rest}
      onPress={press}
      style={({ pressed }) => [style, pressed && { opacity: 0.7 }]}
    />
  );
}

const ignore = () => undefined;
