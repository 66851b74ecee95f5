import { StyleSheet, type ViewStyle } from 'react-native';

import { ZEZ_COLORS } from '@/kit/theme';

/** For the parts of an open order: a line keeps each from the one before. */
export const parted: ViewStyle = {
  paddingTop: 16,
  borderTopWidth: StyleSheet.hairlineWidth,
  borderTopColor: ZEZ_COLORS.border,
};
