import type { ViewStyle } from 'react-native';

/** The browser moves it by itself. */
const style = {
  animationDuration: '1.4s',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'ease-in-out',
  animationKeyframes: { '0%': { opacity: 1 }, '50%': { opacity: 0.5 }, '100%': { opacity: 1 } },
} as ViewStyle;

/** The style of an `Animated.View` that swells and fades while something is loading. */
export const useShimmer = () => style;
