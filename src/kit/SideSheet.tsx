/*
 * Draws a panel and a dimmed backdrop as a layer within the screen, not as a window of its own.
 * One animated value, `shown`, drives both: the backdrop takes it as its opacity, the panel as its
 * way in from the edge. The caller owns `open`; a press on the backdrop only asks for a change
 * through `onClose`.
 */
import type { ReactNode } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useFrameSize } from '@/platform/useFrameSize';

import { useLanguage } from './language';
import { ScrollView } from './scrolling';
import { config, ZEZ_COLORS } from './theme';
import { useMeantPress } from './useMeantPress';
import { useSlide } from './useSlide';

interface Props {
  open: boolean;
  onClose: () => void;
  /** What screen readers call it. */
  label: string;
  children: ReactNode;
}

/** Slides in from the start edge, over the `Screen` that it stands in. A press beside it closes it. */
export function SideSheet({ open, onClose, label, children }: Props) {
  const { direction } = useLanguage();
  const { bottom } = useSafeAreaInsets();
  // Three quarters of the frame, up to 300: a frame of 360 gives 270, one of 800 gives 300.
  const width = Math.min(useFrameSize().width * 0.75, 300);
  const { shown, visible } = useSlide(open);
  const close = useMeantPress(onClose);
  // Stays below the hooks, which have to run in the same order on every render.
  if (!visible) return null;

  // `translateX` doesn't turn with the direction as `start` does, so the sign is chosen here. At a
  // width of 270 and `shown` at 0.5, the panel stands at -135, or at 135 from right to left.
  const outside = direction === 'rtl' ? width : -width;
  const translateX = shown.interpolate({ inputRange: [0, 1], outputRange: [outside, 0] });
  return (
    <View style={styles.layer} role="dialog" aria-label={label} aria-modal={open}>
      <Animated.View style={[styles.backdrop, { opacity: shown }]}>
        <Pressable style={StyleSheet.absoluteFill} onPress={close} aria-hidden tabIndex={-1} />
      </Animated.View>
      <Animated.View style={[styles.sheet, { width, transform: [{ translateX }] }]}>
        <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom + 16 }]}>
          {children}
        </ScrollView>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 100 },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  sheet: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    start: 0,
    borderTopEndRadius: config.radius.large,
    borderBottomEndRadius: config.radius.large,
    backgroundColor: ZEZ_COLORS.card,
    ...config.shadow.raised,
  },
  content: { gap: 16, paddingTop: 16, paddingHorizontal: 16 },
});
