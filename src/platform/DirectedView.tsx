import { View, type ViewProps } from 'react-native';

import type { Direction } from './direction';
import { readAloud } from './readAloud';

export interface DirectedViewProps extends ViewProps {
  direction: Direction;
}

/** A view that runs in a direction, with all that is inside it. */
export function DirectedView({ direction, style, ...rest }: DirectedViewProps) {
  return <View {...readAloud(rest)} {...rest} style={[{ direction }, style]} />;
}
