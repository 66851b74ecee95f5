import { Animated, type DimensionValue } from 'react-native';

import { useShimmer } from '@/platform/shimmer';

import { config } from './theme';

interface Props {
  width: DimensionValue;
  height: DimensionValue;
  radius?: number;
  /** For one on a ground in a colour of its own. */
  color?: string;
}

/** A grey, gently pulsing block in the place of something that is still loading. */
export function Skeleton({ width, height, radius = 8, color = config.colors.skeleton }: Props) {
  const shimmer = useShimmer();
  return (
    <Animated.View
      aria-hidden
      style={[{ width, height, borderRadius: radius, backgroundColor: color }, shimmer]}
    />
  );
}
