import { View, type DimensionValue } from 'react-native';

import { config } from './theme';

interface Props {
  width: DimensionValue;
  height: number;
  radius?: number;
}

/** A grey bar in the place of something that is still loading. */
export function Skeleton({ width, height, radius = 8 }: Props) {
  return (
    <View
      aria-hidden
      style={{ width, height, borderRadius: radius, backgroundColor: config.colors.skeleton }}
    />
  );
}
