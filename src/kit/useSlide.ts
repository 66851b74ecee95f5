import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { nativeDriver } from '@/platform/animation';

const SLIDE_MS = 300;

/** How far something is out, from 0 to 1, and whether there is anything of it to see. */
export function useSlide(open: boolean) {
  const [shown] = useState(() => new Animated.Value(open ? 1 : 0));
  const [visible, setVisible] = useState(open);
  if (open && !visible) setVisible(true);
  useEffect(() => {
    const slide = slideTo(shown, open);
    slide.start(({ finished }) => finished && setVisible(open));
    return () => slide.stop();
  }, [open, shown]);
  return { shown, visible, setVisible };
}

export const slideTo = (shown: Animated.Value, open: boolean) =>
  Animated.timing(shown, {
    toValue: open ? 1 : 0,
    duration: SLIDE_MS,
    useNativeDriver: nativeDriver,
  });
