import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { DirectedView } from '@/platform/DirectedView';

import { useLanguage } from './language';
import { ZEZ_COLORS } from './theme';
import { groundTaps } from './useMeantPress';

interface Props {
  children: ReactNode;
  background?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * The ground of every screen. It sets the reading direction once: inside it, rows run from the
 * start, and `start` and `end` mean the right sides in every language.
 */
export function Screen({ children, background = ZEZ_COLORS.background, style }: Props) {
  const { direction } = useLanguage();
  return (
    <DirectedView
      {...groundTaps}
      direction={direction}
      style={[{ flex: 1, backgroundColor: background }, style]}
    >
      {children}
    </DirectedView>
  );
}
