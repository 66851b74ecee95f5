import type { ViewStyle } from 'react-native';

/** Lets a part of a long list wait until it comes into sight. On a phone the list sees to that. */
export const drawnInSight = (_height: number): ViewStyle => ({});
