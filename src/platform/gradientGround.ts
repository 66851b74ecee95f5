import type { ViewStyle } from 'react-native';

/** A ground whose colour changes, in the words of CSS. It costs no view of its own. */
export const gradientGround = (gradient: string): ViewStyle => ({
  experimental_backgroundImage: gradient,
});
