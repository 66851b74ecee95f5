import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { DirectedView } from '@/platform/DirectedView';

import { useLanguage } from './language';
import { ZEZ_COLORS } from './theme';

interface Props {
  children: ReactNode;
  background?: string;
  /** Keeps the content clear of the status bar. A screen that colours that strip turns it off. */
  safeTop?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * The ground of every screen. It sets the reading direction once: inside it, rows run from the
 * start, and `start` and `end` mean the right sides in every language.
 */
export function Screen({
  children,
  background = ZEZ_COLORS.background,
  safeTop = true,
  style,
}: Props) {
  const { direction } = useLanguage();
  const { top } = useSafeAreaInsets();
  return (
    <DirectedView
      direction={direction}
      style={[{ flex: 1, backgroundColor: background, paddingTop: safeTop ? top : 0 }, style]}
    >
      {children}
    </DirectedView>
  );
}
