import { View } from 'react-native';

import type { DirectedViewProps } from './DirectedView';

/** A view that runs in a direction, with all that is inside it. */
export function DirectedView({ direction, ...rest }: DirectedViewProps) {
  const props = { ...rest, dir: direction };
  return <View {...props} />;
}
