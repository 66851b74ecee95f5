import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { config, ZEZ_COLORS } from '@/kit/theme';
import { useKeyboardHeight } from '@/platform/useKeyboardHeight';

interface Props {
  /** How far from the screen's foot it stands while there is no keyboard. */
  bottom: number;
  minHeight?: number;
  maxHeight: number;
  onHeightChange: (height: number) => void;
  children: ReactNode;
}

const ABOVE_KEYBOARD = 8;

/** Lies over the foot of the map, and moves up with the field in it when the keyboard opens. */
export function FloatingSheet({ bottom, onHeightChange, children, ...heights }: Props) {
  const insets = useSafeAreaInsets();
  const keyboard = useKeyboardHeight();
  const place = keyboard ? insets.bottom + keyboard + ABOVE_KEYBOARD : bottom;
  return (
    <View
      style={[styles.sheet, heights, { bottom: place }]}
      onLayout={({ nativeEvent }) => onHeightChange(nativeEvent.layout.height)}
    >
      <View style={styles.handle} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: {
    position: 'absolute',
    start: 12,
    end: 12,
    paddingTop: 8,
    ...config.framed,
    borderRadius: 24,
    overflow: 'hidden',
    ...config.shadow.raised,
  },
  handle: {
    alignSelf: 'center',
    width: 42,
    height: 4,
    borderRadius: 2,
    backgroundColor: ZEZ_COLORS.border,
  },
});
