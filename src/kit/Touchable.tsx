import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';

interface Props extends Omit<PressableProps, 'style'> {
  /** For screen readers, where the content doesn't say what a press does. */
  label?: string;
  style?: StyleProp<ViewStyle>;
}

/** Anything that reacts to a press: it dims while it is held, and is a button to screen readers. */
export function Touchable({ label, style, disabled, ...rest }: Props) {
  return (
    <Pressable
      role="button"
      accessibilityLabel={label}
      aria-disabled={disabled ?? undefined}
      disabled={disabled}
      {...rest}
      style={({ pressed }) => [style, pressed && { opacity: 0.7 }]}
    />
  );
}
