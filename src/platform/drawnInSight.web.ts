import type { ViewStyle } from 'react-native';

/**
 * The browser lays out and paints it once it comes into sight, and lets nothing in it move before.
 * Until then it takes it to be so high.
 */
export const drawnInSight = (height: number) =>
  ({ contentVisibility: 'auto', containIntrinsicSize: `auto ${height}px` }) as ViewStyle;
