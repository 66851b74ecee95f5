import type { ReactNode } from 'react';
import { StatusBar, View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

import { ZEZ_COLORS } from '@/kit/theme';

/**
 * Android draws the app behind its status bar, whatever colour it is asked for. So the app colours
 * that strip itself, and everything else begins below it, without an inset at the top.
 */
export function BelowStatusBar({ children }: { children: ReactNode }) {
  const insets = useSafeAreaInsets();
  return (
    <>
      <StatusBar barStyle="light-content" backgroundColor={ZEZ_COLORS.purple} />
      <View style={{ height: insets.top, backgroundColor: ZEZ_COLORS.purple }} />
      <SafeAreaInsetsContext value={{ ...insets, top: 0 }}>{children}</SafeAreaInsetsContext>
    </>
  );
}
