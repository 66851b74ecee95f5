import type { ViewStyle } from 'react-native';

/** Hides a view that keeps its size. */
export const unseen: ViewStyle = { opacity: 0, pointerEvents: 'none' };
