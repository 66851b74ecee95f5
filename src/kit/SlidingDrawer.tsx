import { useRef, type ReactNode } from 'react';
import { Animated, Pressable, StyleSheet, View, type GestureResponderEvent } from 'react-native';

import { useBackPress } from '@/platform/useBackPress';
import { useFrameSize } from '@/platform/useFrameSize';

import { useLanguage } from './language';
import { config, ZEZ_COLORS } from './theme';
import { useMeantPress } from './useMeantPress';
import { useOwnScreenInFront } from './useOwnScreenInFront';
import { slideTo, useSlide } from './useSlide';

const WIDTH = 260;
/** A closed drawer follows a finger that comes in from this close to the edge. */
const EDGE = 32;
/** Less is a tap that trembled. */
const DRAG_FROM = 10;
/** In points a millisecond. A drag as quick as this is a flick, and needn't go half the way. */
const FLICK = 0.3;

interface Props {
  open: boolean;
  onOpen: () => void;
  onClose: () => void;
  /** What screen readers call it. */
  label: string;
  drawer: ReactNode;
  children: ReactNode;
}

/** A drawer at the side where reading begins. The screen beside it slides away as it opens. */
export function SlidingDrawer({ open, onOpen, onClose, label, drawer, children }: Props) {
  const { direction } = useLanguage();
  const inward = direction === 'rtl' ? -1 : 1;
  const { shown, visible, handlers } = useDrawerDrag({ open, onOpen, onClose, inward });
  const close = useMeantPress(onClose);
  useBackPress(useOwnScreenInFront() && open, onClose);

  const slide = (from: number, to: number) => ({
    transform: [
      {
        translateX: shown.interpolate({
          inputRange: [0, 1],
          outputRange: [from * inward, to * inward],
        }),
      },
    ],
  });
  return (
    <View style={styles.frame} {...handlers}>
      <Animated.View style={[{ flex: 1 }, slide(0, WIDTH)]}>
        <View style={{ flex: 1 }} aria-hidden={open}>
          {children}
        </View>
        {visible ? (
          <Animated.View style={[styles.shade, { opacity: shown }]}>
            <Pressable style={{ flex: 1 }} onPress={close} aria-hidden tabIndex={-1} />
          </Animated.View>
        ) : null}
      </Animated.View>
      <Animated.View
        role="dialog"
        aria-label={label}
        aria-modal={open}
        aria-hidden={!open}
        style={[styles.drawer, slide(-WIDTH, 0), !visible && { display: 'none' }]}
      >
        {drawer}
      </Animated.View>
    </View>
  );
}

/** Lets a finger draw the drawer in from the edge, and push it back. */
function useDrawerDrag({
  open,
  onOpen,
  onClose,
  inward,
}: Pick<Props, 'open' | 'onOpen' | 'onClose'> & { inward: number }) {
  const { shown, visible, setVisible } = useSlide(open);
  const { left, width } = useFrameSize();
  const begun = useRef({ x: 0, y: 0, at: 0, fromEdge: false });

  const inwardBy = ({ nativeEvent }: GestureResponderEvent) =>
    (nativeEvent.pageX - begun.current.x) * inward;
  const reached = (event: GestureResponderEvent) =>
    Math.max(0, Math.min(1, (open ? 1 : 0) + inwardBy(event) / WIDTH));

  function release(event: GestureResponderEvent) {
    const speed = inwardBy(event) / (event.nativeEvent.timestamp - begun.current.at);
    const opens = Math.abs(speed) > FLICK ? speed > 0 : reached(event) > 0.5;
    if (opens !== open) return opens ? onOpen() : onClose();
    slideTo(shown, open).start(() => setVisible(open));
  }

  return {
    shown,
    visible,
    handlers: {
      onStartShouldSetResponderCapture({ nativeEvent }: GestureResponderEvent) {
        const { pageX: x, pageY: y, timestamp: at } = nativeEvent;
        const fromEdge = (inward > 0 ? x - left : left + width - x) <= EDGE;
        begun.current = { x, y, at, fromEdge };
        return false;
      },
      onMoveShouldSetResponderCapture(event: GestureResponderEvent) {
        const by = inwardBy(event);
        const isLevel = Math.abs(by) > 2 * Math.abs(event.nativeEvent.pageY - begun.current.y);
        if (!isLevel) return false;
        return open ? by < -DRAG_FROM : begun.current.fromEdge && by > DRAG_FROM;
      },
      onResponderGrant() {
        setVisible(true);
        // Or a phone's list would take over as soon as the finger strays up or down.
        return true;
      },
      onResponderMove: (event: GestureResponderEvent) => shown.setValue(reached(event)),
      onResponderRelease: release,
      onResponderTerminate: release,
    },
  };
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  drawer: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    start: 0,
    width: WIDTH,
    backgroundColor: ZEZ_COLORS.card,
    ...config.shadow.raised,
  },
});
