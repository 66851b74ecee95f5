import type { ViewStyle } from 'react-native';

/** Spares the browser to look outside of the view when something changes in it, and inside otherwise. */
export const closedBox = { contain: 'strict' } as ViewStyle;
