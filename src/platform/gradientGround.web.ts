import type { ViewStyle } from 'react-native';

/** A ground whose colour changes, in the words of CSS. */
export const gradientGround = (gradient: string) => ({ backgroundImage: gradient }) as ViewStyle;
