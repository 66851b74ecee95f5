import { createContext, memo, use, type ReactNode } from 'react';
import { View } from 'react-native';

import type { DirectedViewProps } from './DirectedView';

const Content = createContext<ReactNode>(null);

/**
 * A view that runs in a direction, with all that is inside it. A `View` with a `dir` draws all views
 * in it anew whenever it is drawn itself, so it isn't while only its content changes.
 */
export const DirectedView = ({ children, ...frame }: DirectedViewProps) => (
  <Content value={children}>
    <Frame {...frame} />
  </Content>
);

const Frame = memo(function Frame({ direction, ...rest }: DirectedViewProps) {
  const props = { ...rest, dir: direction };
  return (
    <View {...props}>
      <Slot />
    </View>
  );
});

const Slot = () => use(Content);
