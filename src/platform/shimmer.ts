import { useEffect } from 'react';
import { Animated, Easing } from 'react-native';

/** One clock for all: they swing together, and the phone moves them without the app's code. */
const clock = new Animated.Value(0);
const swing = Animated.loop(
  Animated.timing(clock, {
    toValue: 1,
    duration: 1400,
    easing: Easing.inOut(Easing.ease),
    useNativeDriver: true,
  }),
);
const style = {
  opacity: clock.interpolate({ inputRange: [0, 0.5, 1], outputRange: [1, 0.5, 1] }),
};

let users = 0;

/** The style of an `Animated.View` that swells and fades while something is loading. */
export function useShimmer() {
  useEffect(swingAlong, []);
  return style;
}

function swingAlong() {
  if (users++ === 0) swing.start();
  return () => {
    if (--users === 0) swing.stop();
  };
}
