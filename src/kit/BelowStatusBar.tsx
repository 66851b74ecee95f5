import type { ReactNode } from 'react';
import { StatusBar, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

import { BetweenSides } from '@/platform/BetweenSides';

import { ZEZ_COLORS } from './theme';

interface Props {
  /** Behind the status bar, whose signs are white. */
  color?: string;
  children: ReactNode;
}

/**
 * Android draws the app behind its status bar, whatever colour it is asked for. So the app colours
 * that strip itself, and everything else begins below it and keeps clear of the sides: only at the foot
 * something can still be covered.
 */
export function BelowStatusBar({ color = ZEZ_COLORS.purple, children }: Props) {
  const insets = useSafeAreaInsets();
  return (
    <>
      <StatusBar barStyle="light-content" backgroundColor={color} />
      <View style={{ height: insets.top, backgroundColor: color }} />
      <SafeAreaInsetsContext value={{ ...insets, top: 0 }}>
        <BetweenSides>{children}</BetweenSides>
      </SafeAreaInsetsContext>
    </>
  );
}
