/*
 * One animated number swings from 0 to 1 and back while `running` holds, and opacity and scale are
 * both read off it, so they keep in step.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';

interface Look {
  scale: number;
  opacity?: number;
}

export interface PulseProps {
  from: Look;
  to: Look;
  /** How long it takes from one look to the other, in milliseconds. */
  duration: number;
  running: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A view that swings between two looks, without costing the app's own code anything. */
export function Pulse({ from, to, duration, running, style, children }: PulseProps) {
  // Made once and kept, so that drawing anew doesn't cut the view off from the running loop.
  const [phase] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!running) return;
    const swing = (toValue: number) =>
      Animated.timing(phase, {
        toValue,
        duration,
        easing: Easing.inOut(Easing.ease),
        useNativeDriver: true,
      });
    // There and back is one round: a duration of 800 makes it 1600 ms.
    const pulse = Animated.loop(Animated.sequence([swing(1), swing(0)]));
    pulse.start();
    return () => pulse.stop();
  }, [duration, phase, running]);

  // Halfway, at 0.5, scales of 1 and 1.2 give 1.1.
  const between = (one: number, other: number) =>
    phase.interpolate({ inputRange: [0, 1], outputRange: [one, other] });
  return (
    <Animated.View
      style={[
        style,
        {
          opacity: between(from.opacity ?? 1, to.opacity ?? 1),
          transform: [{ scale: between(from.scale, to.scale) }],
        },
      ]}
    >
      {children}
    </Animated.View>
  );
}
