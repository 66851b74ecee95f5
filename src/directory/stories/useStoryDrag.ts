/*
 * Turns touches on a view into holds, steps and closing. The start of a touch is noted without
 * claiming it; once the finger has moved far enough, the view takes the touch over, reports a hold
 * and lets offset follow the finger. The release then picks one of three ends by distance and
 * direction: close, step or spring back home.
 */
import { useRef, useState } from 'react';
import { Animated, type GestureResponderEvent } from 'react-native';

import { nativeDriver } from '@/platform/animation';
import { useFrameSize } from '@/platform/useFrameSize';

/** Less is a tap that trembled. */
const DRAG_FROM = 10;
const CLOSE_FROM = 120;
const STEP_FROM = 60;
const CLOSE_MS = 150;

interface Actions {
  /** The finger drags the story, or has let go of it. */
  onHold: (held: boolean) => void;
  onStep: (by: 1 | -1) => void;
  onClose: () => void;
}

/** Lets a finger drag the stories: down to close them, sideways to the next one or the one before. */
export function useStoryDrag({ onHold, onStep, onClose }: Actions) {
  const { height } = useFrameSize();
  const [offset] = useState(() => new Animated.ValueXY());
  const begun = useRef({ pageX: 0, pageY: 0 });
  const animated = { useNativeDriver: nativeDriver };

  function movedBy({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
    const [x, y] = [pageX - begun.current.pageX, pageY - begun.current.pageY];
    return { x, y, isDownward: Math.abs(y) > Math.abs(x) };
  }

  function release(event: GestureResponderEvent) {
    const { x, y, isDownward } = movedBy(event);
    // An upward drag also counts as isDownward, but its negative y fails here and it springs home.
    // On closing, the hold is not given up, so the story stays held while it slides away.
    if (isDownward && y > CLOSE_FROM) {
      Animated.timing(offset.y, { toValue: height, duration: CLOSE_MS, ...animated }).start(
        onClose,
      );
      return;
    }
    const home = { x: 0, y: 0 };
    if (!isDownward && Math.abs(x) > STEP_FROM) {
      // Goes home without a spring, since the next story appears in the same view. onStep has to
      // end the hold, as nothing here does.
      offset.setValue(home);
      onStep(x < 0 ? 1 : -1);
    } else {
      Animated.spring(offset, { toValue: home, speed: 12, bounciness: 0, ...animated }).start();
      onHold(false);
    }
  }

  return {
    style: { transform: offset.getTranslateTransform() },
    handlers: {
      onStartShouldSetResponderCapture: (event: GestureResponderEvent) => {
        const { pageX, pageY } = event.nativeEvent;
        begun.current = { pageX, pageY };
        // Leaves the touch to the views inside, so that a plain tap still reaches them.
        return false;
      },
      onMoveShouldSetResponderCapture: (event: GestureResponderEvent) => {
        const { x, y } = movedBy(event);
        return Math.hypot(x, y) > DRAG_FROM;
      },
      onResponderGrant: () => onHold(true),
      onResponderMove: (event: GestureResponderEvent) => {
        const { x, y, isDownward } = movedBy(event);
        // Follows one axis at a time, the one with the longer way, and doesn't rise above the
        // start.
        offset.setValue(isDownward ? { x: 0, y: Math.max(0, y) } : { x, y: 0 });
      },
      onResponderRelease: release,
      onResponderTerminate: release,
    },
  };
}
