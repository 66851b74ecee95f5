import { useEffect, useRef } from 'react';
import { View } from 'react-native';

import { watchCalm } from './calm.web';
import type { PulseProps } from './Pulse';

/**
 * A view that swings between two looks. The browser moves it by itself; React Native's own
 * animations would draw the view anew for each frame there. It rests while somebody scrolls or types,
 * since it takes a part of each frame even so.
 */
export function Pulse({ from, to, duration, running, style, children }: PulseProps) {
  const view = useRef<View>(null);
  useEffect(() => {
    if (!running) return;
    const element = view.current as unknown as HTMLElement;
    const looks = [from, to].map(({ scale, opacity = 1 }) => ({
      opacity,
      transform: `scale(${scale})`,
    }));
    const pulse = element.animate(looks, {
      duration,
      direction: 'alternate',
      easing: 'ease-in-out',
      iterations: Infinity,
    });
    const stopWatching = watchCalm((isCalm) => (isCalm ? pulse.play() : pulse.pause()));
    return () => {
      stopWatching();
      pulse.cancel();
    };
  }, [duration, from, running, to]);

  return (
    <View ref={view} style={[style, { opacity: from.opacity, transform: [{ scale: from.scale }] }]}>
      {children}
    </View>
  );
}
