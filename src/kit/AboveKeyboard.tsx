import type { ReactNode } from 'react';
import { View } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

import { useKeyboardHeight } from '@/platform/useKeyboardHeight';

/**
 * Whatever fills a screen and has a field: it ends where the open keyboard begins. The keyboard
 * covers the device's navigation bar, so there is no inset to keep clear of meanwhile.
 */
export function AboveKeyboard({ children }: { children: ReactNode }) {
  const insets = useSafeAreaInsets();
  const keyboard = useKeyboardHeight();
  const room = keyboard > 0 ? keyboard + insets.bottom : 0;
  return (
    <SafeAreaInsetsContext value={room ? { ...insets, bottom: 0 } : insets}>
      <View style={{ flex: 1, paddingBottom: room }}>{children}</View>
    </SafeAreaInsetsContext>
  );
}
