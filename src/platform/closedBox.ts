import type { ViewStyle } from 'react-native';

/** For a view of a fixed size in a long list, out of which nothing reaches. */
export const closedBox: ViewStyle = {};
