import type { ViewStyle } from 'react-native';

/** Hides a view that keeps its size, also from the keyboard. A picture in it can claim to be visible. */
export const unseen = { opacity: 0, visibility: 'hidden' } as ViewStyle;
