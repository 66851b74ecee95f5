import { createContext, useContext, type ReactNode } from 'react';
import { View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

/** What is kept clear at the left and the right of the window. */
export const SidesContext = createContext({ left: 0, right: 0 });

/**
 * Keeps clear of what a phone that is held sideways has beside the app: its three buttons, or the
 * camera. For what stands inside, nothing is covered there, and `useFrameSize` is as much narrower.
 */
export function BetweenSides({ children }: { children: ReactNode }) {
  const insets = useContext(SafeAreaInsetsContext);
  if (!insets) return children;
  const { left, right } = insets;
  return (
    <View style={{ flex: 1, marginLeft: left, marginRight: right }}>
      <SidesContext value={{ left, right }}>
        <SafeAreaInsetsContext value={{ ...insets, left: 0, right: 0 }}>
          {children}
        </SafeAreaInsetsContext>
      </SidesContext>
    </View>
  );
}
